import { configuration } from '../../common/common-model.ts';
import { closeFlutterPage, reportError } from '../../platform/corvan-trade-plugin.ts';
import { SECOND_TAP_MS } from '../../ui/backdrop.tsx';
import { madeKey, ofSubmission } from '../model/answers.ts';
import { getFormField, saveFormField, saveFormMapToFile, saveNoLonger } from '../model/oa-model.ts';
import { session } from '../model/session.ts';
import { stack, topStep } from './stack.ts';
import { trackWithTime } from './track-with-time.ts';

/** Returns to the host, which learns which application it was. */
export const leaveFlow = () =>
  closeFlutterPage({
    customerId: getFormField('customer_id'),
    license: getFormField('license'),
  }).catch(reportError);

/** Where the applicant closed the flow; it depends on who that is. */
export const lastPageKey = () => madeKey('LAST_PAGE_NAME', configuration.peek()?.uuid ?? '');

/** Nothing is left to do for the submitted application: the next launch begins another one. */
export const settleApplication = () => saveNoLonger([...ofSubmission, lastPageKey()]);

/** The application can go on from here another day. */
export function rememberPage() {
  saveFormField(lastPageKey(), topStep()?.page);
  saveFormMapToFile();
}

/** The close button. */
export function closeAndRemember() {
  rememberPage();
  leaveFlow();
}

/**
 * The bar's arrow records the step back, the system's gesture saves the application. The second of two quick
 * taps on the arrow was meant for the step before.
 */
export function goBack(by: 'arrow' | 'gesture') {
  const step = topStep();
  if (!step) return leaveFlow();
  if (by === 'arrow' && Date.now() - session.pageStartTime < SECOND_TAP_MS) return;
  const { section, tracksBack, canPop, back } = step.definition;
  if (by === 'gesture') saveFormMapToFile();
  else if (tracksBack && section) trackWithTime(section, '返回上一步点击');
  if (!(canPop?.() ?? stack.value.length > 1)) leaveFlow();
  else if (back) back(step);
  else step.pop();
}
