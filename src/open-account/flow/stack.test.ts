import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { message } from '../../ui/toast.ts';
import { resetForTests } from '../model/oa-model.ts';
import { type AuthResponse, failure } from '../service/auth-response.ts';
import { pushPages, resetStack, stack, topStep } from './stack.ts';
import type { Step } from './step.ts';

const entered: string[] = [];
const stepOf = vi.fn(
  async (page: string): Promise<Step<never>> => ({
    enter: () => void entered.push(page),
    View: () => null,
  }),
);
const pages = () => stack.value.map(entry => entry.page);
const bad: AuthResponse<string> = { isSuccess: false, ...failure('server says no') };

beforeEach(async () => {
  vi.useFakeTimers();
  entered.length = 0;
  resetForTests();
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
  await topStep()!.pushAll(['C', 'D']);
  topStep()!.pop(2);
  expect(pages()).toEqual(['A', 'B']);
  expect(entered).toEqual(['A', 'B', 'D', 'B']);
});

test('a late answer for a step that has been left changes nothing on screen', async () => {
  await topStep()!.push('B');
  const b = topStep()!;
  const late = b.load(() => new Promise(resolve => setTimeout(resolve, 100, bad)), 'toast');
  b.pop();
  await vi.advanceTimersByTimeAsync(100);
  await late;
  await b.push('C');
  expect(pages()).toEqual(['A']);
  expect(message.value).toBeNull();
  expect(topStep()!.cover.value).toBeNull();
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

  const late = topStep()!.push('C');
  topStep()!.pop();
  await late;
  expect(pages()).toEqual(['A']);
});
