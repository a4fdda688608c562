import { isQVHK } from '../model/license.ts';
import { getFormField } from '../model/oa-model.ts';
import { lastPageKey } from './leave.ts';
import { pageNamesFromStartToPage } from './ways.ts';

/** A submitted application; else the steps of a Hong Kong one, up to the one on which it was closed. */
export function resumedPages(): string[] {
  // the launch has not heard of it: the saved application came late
  if (getFormField('customer_id')) return ['InitCustomerInfoPage'];
  const last = getFormField(lastPageKey());
  if (!isQVHK() || !last || last === 'OaSelectCountryPage') return [];
  if (last === 'OaHKDocumentOCRPage') return [last];
  const isBefore = last === 'OaHKTravelDocumentPage';
  return ['OaHKDocumentOCRPage', ...(isBefore ? [last] : pagesUpTo(last))];
}

function pagesUpTo(last: string): string[] {
  if (last === 'OaVerifyPhonePage') return pageNamesFromStartToPage('OaHKAgreementPage');
  const pages = pageNamesFromStartToPage(last);
  return pages.at(-1) === last ? pages : ['OaHKBasicInfoPage'];
}
