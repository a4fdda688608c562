import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { message } from '../../ui/toast.ts';
import { resetForTests } from '../model/oa-model.ts';
import { type AuthResponse, failure } from '../service/auth-response.ts';
import { pushPages, resetStack, stack, topStep } from './stack.ts';
import type { Step } from './step.ts';

const entered: string[] = [];
const stepOf = async (page: string): Promise<Step<never>> => ({
  enter: () => void entered.push(page),
  View: () => null,
});
const pages = () => stack.value.map(entry => entry.page);
const good: AuthResponse<string> = { isSuccess: true, data: 'good', tag: '' };
const bad: AuthResponse<string> = { isSuccess: false, tag: '', ...failure('server says no') };

beforeEach(async () => {
  vi.useFakeTimers();
  entered.length = 0;
  resetForTests();
  resetStack(stepOf);
  await pushPages([['A']]);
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
  await topStep()!.pushAll([['C'], ['D']]);
  topStep()!.pop(2);
  expect(pages()).toEqual(['A', 'B']);
  expect(entered).toEqual(['A', 'B', 'D', 'B']);
});

test('a chain of calls keeps one loading view, which ends on every outcome', async () => {
  const step = topStep()!;
  const seen: number[] = [];
  const chain = (async () => {
    await step.load(async () => good, 'toast');
    seen.push(step.loading.value);
    await step.load(async () => bad, 'toast', 'Check: ');
    await step.load(() => Promise.reject(new Error('a bug')), 'silent');
  })();
  await chain;
  expect(seen[0]).toBeGreaterThan(0);
  await vi.advanceTimersByTimeAsync(0);
  expect(step.loading.value).toBe(0);
  expect(message.value?.text).toBe('Check: server says no');
});

test('retry repeats exactly the call that failed', async () => {
  const step = topStep()!;
  const call = vi.fn<() => Promise<AuthResponse<string>>>().mockResolvedValueOnce(bad);
  call.mockResolvedValue(good);
  const loaded = step.load(call, 'retry');
  await vi.advanceTimersByTimeAsync(0);
  expect([step.loading.value, step.failed.value.length, message.value]).toEqual([0, 1, null]);
  for (const run of step.failed.value) run();
  expect(await loaded).toBe(good);
  expect(step.failed.value).toEqual([]);
  expect(call).toHaveBeenCalledTimes(2);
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
  expect(topStep()!.loading.value).toBe(0);
});
