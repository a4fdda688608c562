import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { failure, type Result, success } from '../../common/result.ts';
import { showToast } from '../../ui/toast.ts';
import { createLoads } from './loads.ts';

vi.mock('../../ui/toast.ts');
const bad: Result<null> = failure('server says no');

beforeEach(() => {
  vi.useFakeTimers();
  vi.mocked(showToast).mockReset();
});
afterEach(() => void vi.useRealTimers());
const settled = () => vi.advanceTimersByTimeAsync(0);

test('a chain of calls keeps one loading view, which ends on every outcome', async () => {
  const { load, cover } = createLoads(() => true);
  await load(async () => success(), 'toast');
  expect(cover.value).toBe('loading');
  await load(async () => bad, 'toast');
  await load(() => Promise.reject(new Error('a bug')), 'silent');
  await settled();
  expect(cover.value).toBeNull();
  expect(vi.mocked(showToast).mock.calls).toEqual([['server says no']]);
});

test('retry repeats exactly the calls that failed, whatever ran meanwhile', async () => {
  const { load, cover, reason, retry } = createLoads(() => true);
  const failing = vi.fn(async () => success()).mockResolvedValueOnce(bad as never);
  const working = vi.fn(async () => success());
  const loaded = load(failing, 'retry');
  await settled();
  await load(working, 'retry');
  await settled();
  expect([cover.value, reason.value]).toEqual(['retry', 'server says no']);
  retry();
  expect((await loaded).isSuccess).toBe(true);
  await settled();
  expect(cover.value).toBeNull();
  expect([failing, working].map(call => call.mock.calls.length)).toEqual([2, 1]);
  expect(showToast).not.toHaveBeenCalled();
});
