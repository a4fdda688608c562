import { render } from 'preact';
import { expect, test, vi } from 'vitest';
import { Button } from './button.tsx';

test('a button that waits takes no second tap', () => {
  const onTap = vi.fn();
  const root = document.createElement('div');
  for (const loading of [false, true]) {
    render(
      <Button loading={loading} onTap={onTap}>
        Send
      </Button>,
      root,
    );
    root.querySelector('button')!.click();
  }
  expect(onTap).toHaveBeenCalledTimes(1);
});
