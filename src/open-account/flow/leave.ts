import { closeFlutterPage, reportError } from '../../platform/corvan-trade-plugin.ts';
import { ofSubmission } from '../model/answers.ts';
import { getFormField } from '../model/oa-model.ts';
import {
  lastPageKey,
  saveAt,
  saveFormMapToFile,
  saveNoLonger,
  untilSaved,
} from '../model/saved-application.ts';
import { session } from '../model/session.ts';
import { stack, topStep } from './stack.ts';
import { trackWithTime } from './track-with-time.ts';

const application = () => ({
  customerId: getFormField('customer_id'),
  license: getFormField('license'),
});

/**
 * Closes the flow and tells the host which application it was, unless other values are given. What is being saved comes
 * first: a host may end the page at once.
 */
export async function leaveFlow(
  values: Parameters<typeof closeFlutterPage>[0] = application(),
): Promise<void> {
  await untilSaved();
  await closeFlutterPage(values).catch(reportError);
}

/** For a submitted application that lacks nothing: forgets it, so that the next launch starts a new one. */
export const settleApplication = () => saveNoLonger([...ofSubmission, lastPageKey()]);

/** Closes the flow of a refused applicant: the host opens the page that tells what to do. */
export function leaveRefused(jumpUrl: string) {
  settleApplication();
  leaveFlow({ ...application(), jumpUrl });
}

/**
 * Saves the application and the page to resume it from. While the flow is still opening, the page that was
 * saved before stays.
 */
export function rememberPage() {
  const here = topStep();
  if (here && !session.mayResume) saveAt(here.page);
  else saveFormMapToFile({ inPassing: true });
}

/** The close button. */
export function closeAndRemember() {
  rememberPage();
  leaveFlow();
}

/** Goes back a step, or leaves the flow. The bar's arrow is also tracked; the system's gesture saves the application. */
export function goBack(by: 'arrow' | 'gesture') {
  const step = topStep();
  if (!step) return leaveFlow();
  const { section, tracksBack, canPop, back } = step.definition;
  if (by === 'gesture') saveFormMapToFile({ inPassing: true });
  else if (tracksBack && section) trackWithTime(section, '返回上一步点击');
  if (stack.value.length < 2 || canPop?.() === false) leaveFlow();
  else if (back) back(step);
  else step.pop();
}
