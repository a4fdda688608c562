import { codeOf } from '../model/country-rules.ts';
import { isQVHK } from '../model/license.ts';
import { getFormField } from '../model/oa-model.ts';
import { session } from '../model/session.ts';
import { lastPageKey } from './leave.ts';
import { pageNamesFromStartToPage } from './ways.ts';

const DOCUMENTS = 'OaHKDocumentOCRPage';

/**
 * The pages to reopen: those of a submitted application, or a Hong Kong applicant's up to the last one
 * visited.
 */
export function resumedPages(): string[] {
  // the saved application was read only after the launch
  if (getFormField('customer_id')) return ['InitCustomerInfoPage'];
  const last = getFormField(lastPageKey());
  if (!isQVHK() || !last || last === 'OaSelectCountryPage') return [];
  return last === DOCUMENTS ? [last] : [DOCUMENTS, ...pagesUpTo(last)];
}

/**
 * The pages of a submitted application up to the one on which it was being corrected: the corrections are
 * sent at their end. Empty if none wait.
 */
export function correctedPages(): string[] {
  if (!session.hasCorrections || codeOf('live_country') !== 'HKG') return [];
  const pages = pageNamesFromStartToPage('OaHKAgreementPage');
  const last = pages.indexOf(getFormField(lastPageKey()) ?? '');
  return last < 0 ? pages : pages.slice(0, last + 1);
}

/** The pages after the documents, up to the last one visited. */
function pagesUpTo(last: string): string[] {
  if (last === 'OaHKTravelDocumentPage') return [last];
  if (last === 'OaVerifyPhonePage') return pageNamesFromStartToPage('OaHKAgreementPage');
  const pages = pageNamesFromStartToPage(last);
  return pages.at(-1) === last ? pages : ['OaHKBasicInfoPage'];
}
