import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { failure, type Result, success } from '../../common/result.ts';
import { isFloating } from '../../ui/navigator.ts';
import { openSheet } from '../../ui/sheet.tsx';
import { message, showCountdown } from '../../ui/toast.ts';
import { forgetForm } from '../model/oa-model.ts';
import { pushPages, resetStack, stack, topStep } from './stack.ts';
import type { StepDefinition } from './step.ts';

const entered: string[] = [];
const stepOf = vi.fn(
  async (page: string): Promise<StepDefinition<never>> => ({
    enter: () => void entered.push(page),
    View: () => null,
  }),
);
const pages = () => stack.value.map(entry => entry.page);
const bad: Result<string> = failure('server says no');

beforeEach(async () => {
  vi.useFakeTimers();
  entered.length = 0;
  forgetForm();
  resetStack(stepOf);
  await pushPages(['A']);
});
afterEach(() => {
  message.value = null;
  vi.useRealTimers();
});

test('a step starts whenever it comes to the top, and opens the next one once', async () => {
  const a = topStep()!;
  await Promise.all([a.push('B', 1), a.push('B', 1)]);
  await a.push('C');
  expect(pages()).toEqual(['A', 'B']);
  await topStep()!.pushAll('C', 'D');
  topStep()!.pop(2);
  expect(pages()).toEqual(['A', 'B']);
  expect(entered).toEqual(['A', 'B', 'D', 'B']);
});

test('a page that ends without notice has saved where the applicant was', async () => {
  const saved = async () => {
    await vi.advanceTimersByTimeAsync(0);
    return JSON.parse(localStorage.getItem('KEY_OA_FORM_MAP') ?? '{}').LAST_PAGE_NAME;
  };
  await topStep()!.pushAll('B', 'C');
  expect(await saved()).toBe('C');
  topStep()!.pop();
  expect(await saved()).toBe('B');
});

test('what a step has started ends with it', async () => {
  await topStep()!.push('B');
  const b = topStep()!;
  const followed = vi.fn();
  b.load(() => new Promise<Result<null>>(resolve => setTimeout(resolve, 100, bad)), 'toast').then(
    followed,
  );
  b.load(
    () => new Promise<Result<null>>(resolve => setTimeout(resolve, 100, success())),
    'toast',
  ).then(followed);
  openSheet(() => 'a picker');
  showCountdown('Reading', 10);
  b.pop();
  expect([b.signal.aborted, isFloating(), message.value]).toEqual([true, false, null]);
  await vi.advanceTimersByTimeAsync(100);
  await b.push('C');
  expect(followed).not.toHaveBeenCalled();
  expect(pages()).toEqual(['A']);
  expect(message.value).toBeNull();
  expect(topStep()!.cover.value).toBeNull();
});

test('a clean-up runs as soon as the step is covered, also when its loads end later', async () => {
  const stop = vi.fn();
  const enter = () => new Promise<typeof stop>(resolve => setTimeout(resolve, 100, stop));
  stepOf.mockResolvedValueOnce({ enter, View: () => null });
  await topStep()!.push('B');
  await vi.advanceTimersByTimeAsync(100);
  expect(stop).not.toHaveBeenCalled();
  await topStep()!.push('C');
  expect(stop).toHaveBeenCalledOnce();
  topStep()!.pop();
  topStep()!.pop();
  await vi.advanceTimersByTimeAsync(100);
  expect(stop).toHaveBeenCalledTimes(2);
});

test('a step whose code comes late or not at all', async () => {
  const a = topStep()!;
  stepOf.mockRejectedValueOnce(new TypeError('no connection'));
  a.push('B');
  await vi.advanceTimersByTimeAsync(0);
  expect(a.cover.value).toBe('retry');
  a.retry();
  await vi.advanceTimersByTimeAsync(0);
  expect(pages()).toEqual(['A', 'B']);

  topStep()!.push('C');
  topStep()!.pop();
  await vi.advanceTimersByTimeAsync(0);
  expect(pages()).toEqual(['A']);
});
