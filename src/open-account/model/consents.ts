import type { KeyOf } from './answers.ts';
import { getFormField, saveFormField } from './oa-model.ts';

/**
 * Whether a box is ticked for what stands beside it now. `covered` names that: when it is no longer what was there
 * when the box was ticked, the applicant is asked again.
 */
export const isAccepted = (box: KeyOf<boolean>, covered: string) =>
  getFormField(box) === true && getFormField('accepted')?.[box] === covered;

/** For the item of such a box. */
export const consentTo = (box: KeyOf<boolean>, covered: string) => ({
  value: isAccepted(box, covered),
  onChanged: () => saveFormField('accepted', { ...getFormField('accepted'), [box]: covered }),
});
