import { render } from 'preact';
import { act } from 'preact/test-utils';
import { expect, test } from 'vitest';
import { type Loaded, useLoaded } from './use-loaded.ts';

test('the latest call counts, also when an earlier one answers last', async () => {
  const answers: ((text: string) => void)[] = [];
  const call = () => new Promise<string>(resolve => answers.push(resolve));
  let loaded!: Loaded<string>;
  const View = () => {
    loaded = useLoaded(call);
    return null;
  };
  const root = document.createElement('div');
  await act(() => render(<View />, root));
  await act(() => void loaded.reload());
  await act(async () => answers[1]!('new'));
  await act(async () => answers[0]!('old'));
  expect(loaded).toMatchObject({ value: 'new', loading: false, failed: false });
});
