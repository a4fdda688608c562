/*
 * Plays through repeated failures of the document scan on a stack of three pages and checks when
 * the scan page closes. Dialog, file picking, upload and recognition are mocked, so that only the
 * counting, the timer and the stack are under test.
 */
import { h, render } from 'preact';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { failure } from '../../../common/result.ts';
import { showBaseDialog } from '../../../ui/dialog.tsx';
import { pushPages, resetStack, stack, topStep } from '../../flow/stack.ts';
import { defineStep, type StepDefinition } from '../../flow/step.ts';
import OaAutomaticFillingPage from './OaAutomaticFillingPage.tsx';

// False is the answer for trying again, so the page stays open after each dialog.
vi.mock('../../../ui/dialog.tsx', () => ({ showBaseDialog: vi.fn(async () => false) }));
vi.mock('../../pictures/pick-file.ts', () => ({ pickFile: async () => Uint8Array.of(1) }));
vi.mock('../../pictures/redraw.ts', () => ({ redrawn: async (picture: unknown) => picture }));
vi.mock('../../service/application-operations.ts', () => ({
  uploadPicWithData: async () => ({ isSuccess: true, data: { url: '/1' } }),
}));
vi.mock('../../service/identity-operations.ts', () => ({
  getOCRResult: async () => failure('Unreadable', 14101),
}));

// The page leaves after a delay of five seconds, which the test steps through by hand.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('five unreadable pictures lead back to the form, and never further', async () => {
  // An empty page stands in for the steps below the scan.
  const other = defineStep({ View: () => null }) as StepDefinition<never>;
  const steps: Record<string, unknown> = { OaAutomaticFillingPage };
  resetStack(async page => (steps[page] ?? other) as StepDefinition<never>);
  await pushPages(['country', 'form', 'OaAutomaticFillingPage']);
  const step = topStep()!;
  const root = document.createElement('div');
  render(h(step.definition.View, { step }), root);
  // The first button is the camera's. The short advance lets the chain of picking, upload and
  // recognition finish.
  const fail = async () => {
    root.querySelector('button')!.click();
    await vi.advanceTimersByTimeAsync(10);
  };

  for (let failures = 0; failures < 5; failures++) await fail();
  // Failures one to four ask by dialog; the fifth shows a toast and starts the timer.
  expect(showBaseDialog).toHaveBeenCalledTimes(4);
  await vi.advanceTimersByTimeAsync(4000);
  // another attempt starts the time until then anew
  await fail();
  // Eight seconds after the fifth failure but only four after the sixth: the first timer must have
  // been cancelled.
  await vi.advanceTimersByTimeAsync(4000);
  expect(topStep()).toBe(step);
  await vi.advanceTimersByTimeAsync(1000);
  const pages = () => stack.value.map(({ page }) => page);
  expect(pages()).toEqual(['country', 'form']);
  // A leftover timer would take the form off the stack as well.
  await vi.advanceTimersByTimeAsync(10_000);
  expect(pages()).toEqual(['country', 'form']);
});
