import { render } from 'preact';
import { act } from 'preact/test-utils';
import { expect, test, vi } from 'vitest';
import { Wheel } from './wheel.tsx';

const root = document.createElement('div');
const turn = vi.fn();
const show = (last: number, value: number) =>
  act(() =>
    render(
      <Wheel label="" first={1} last={last} value={value} textOf={String} turn={turn} />,
      root,
    ),
  );

test('a wheel that is on its way to a day comes to rest at the last one of a shorter month', async () => {
  vi.useFakeTimers();
  await show(31, 1);
  const wheel = root.firstElementChild!;
  let aim = 0;
  wheel.scrollTo = (({ top }: { top: number }) => {
    aim = top;
  }) as typeof wheel.scrollTo;
  wheel.querySelector<HTMLElement>('[data-value="31"]')!.click();
  await show(31, 31);
  // just as it passes the 28th
  wheel.scrollTop = 27 * 44;
  await show(28, 28);
  expect(aim).toBe(27 * 44);
  turn.mockClear();
  vi.advanceTimersByTime(100);
  expect(turn.mock.calls).toEqual([[28, true]]);
  vi.useRealTimers();
});

test('a wheel keeps the focus when a shorter month has no such day', async () => {
  document.body.append(root);
  await show(31, 31);
  root.querySelector<HTMLElement>('[data-value="31"]')!.focus();
  await show(28, 28);
  expect(document.activeElement?.textContent).toBe('28');
});

test('the space bar chooses the row with the focus, and turns the wheel no further', async () => {
  await show(31, 1);
  const press = new KeyboardEvent('keydown', { key: ' ', bubbles: true, cancelable: true });
  root.querySelector('[data-value="2"]')!.dispatchEvent(press);
  expect(press.defaultPrevented).toBe(true);
  expect(turn).toHaveBeenLastCalledWith(2, true);
});
