/*
 * Checks how the two envelopes tell success from failure.
 */
import { expect, test } from 'vitest';
import { communityResponse, mallResponse } from './service.ts';

// A status outranks the code: 200 succeeds despite code 5, 500 fails despite code 0. Only -1
// leaves the decision to the code.
test.each([
  [{ code: 0, data: 7 }, true],
  [{ code: 5, message: 'No' }, false],
  [{ status: 200, code: 5 }, true],
  [{ status: 500, code: 0 }, false],
  [{ status: -1, code: 0 }, true],
])('the mall’s answer %j', (answer, isSuccess) => {
  expect(mallResponse(answer).isSuccess).toBe(isSuccess);
});

test('the community’s status is a text', () => {
  const isSuccess = (status?: unknown) => communityResponse({ status }).isSuccess;
  expect(['200', '201', '0', undefined].map(isSuccess)).toEqual([true, false, false, false]);
  expect(() => communityResponse('<html>')).toThrow();
});
