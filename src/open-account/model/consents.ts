import type { KeyOf } from './answers.ts';
import { getFormField, saveFormField } from './oa-model.ts';

/**
 * Whether the applicant has ticked a box for the content that it has now. `covered` identifies the content, such as
 * the ids of the agreements: a tick that was given for other content doesn't count.
 */
export const isAccepted = (box: KeyOf<boolean>, covered: string) =>
  getFormField(box) === true && getFormField('accepted')?.[box] === covered;

/** Settings of the form item that shows the box: its tick, and storing what a new tick covers. */
export const consentTo = (box: KeyOf<boolean>, covered: string) => ({
  value: isAccepted(box, covered),
  onChanged: () => saveFormField('accepted', { ...getFormField('accepted'), [box]: covered }),
});
