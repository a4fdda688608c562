import { isHavePhoneInfo } from '../model/user-info-model.ts';
import type { StackEntry } from './stack.ts';
import { submitApplication } from './submit.ts';

/** The data are complete: whoever can be reached by phone submits, others give a number first. */
export const finishApplication = (step: StackEntry) =>
  isHavePhoneInfo() ? submitApplication(step) : step.push('OaVerifyPhonePage');
