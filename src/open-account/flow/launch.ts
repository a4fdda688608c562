import { isCorvanTradeLite } from '../../common/common-model.ts';
import { isObject } from '../../platform/record.ts';
import { deferred, pageNamesFromStartToPage } from '../model/hk-model.ts';
import { isQVHK } from '../model/license.ts';
import { handleMissingData } from '../model/missing-items.ts';
import { getFormField, isFormMapReady, restoreForm, saveFormField } from '../model/oa-model.ts';
import { session } from '../model/session.ts';
import { updateLicense } from '../model/store-rules.ts';
import { lastPageKey } from './leave.ts';
import { type PageAndArgument, pushPages } from './stack.ts';

/** Launches for one country: its entity, the steps of the progress bar, and whether it is the short way. */
const limitedCountries: Record<string, { license: string; steps: number; isShort?: boolean }> = {
  AUS: { license: 'QVAU', steps: 4, isShort: true },
  NZL: { license: 'QVTUVO', steps: 5, isShort: true },
  HKG: { license: 'QVHK', steps: 11 },
  CHN: { license: 'QVNZ', steps: 11 },
};

/** Opens the flow as the host asks: where an application stands, for one country, or from the start. */
export async function launch(params: Record<string, unknown> | null) {
  if (params && 'customer_id' in params) {
    saveFormField('customer_id', params.customer_id);
    if (typeof params.license === 'string') updateLicense(params.license);
    if (Array.isArray(params.missing)) handleMissingData(params.missing.filter(isObject));
    return pushPages([['InitCustomerInfoPage']]);
  }
  const isNew = !isFormMapReady();
  const code = String(params?.limited_country ?? '');
  const limited = code === 'HKG' && isCorvanTradeLite.value ? undefined : limitedCountries[code];
  if (limited) {
    const { license, steps, isShort } = limited;
    if (isShort) session.barTitle = 'oaNavTitleNew';
    session.totalStep = steps;
    session.noSelectCountryPage = true;
    session.openAccountTypes = [{ name: '', value: 'bs', license, allow_singpass: false }];
    saveFormField('limited_country_code', code);
    saveFormField('open_account_type', 'bs');
    updateLicense(license);
    saveFormField('use_my_info', 1);
  }
  await pushPages([['OaSelectCountryPage']]);
  if (!isNew || limited) return;
  await restoreForm();
  const pages = resumedPages();
  if (pages.length) await pushPages(pages);
}

/** The steps of a Hong Kong application, up to the one on which it was closed. */
function resumedPages(): PageAndArgument[] {
  const last = getFormField<string>(lastPageKey());
  if (!isQVHK(getFormField('license')) || !last || last === 'OaSelectCountryPage') return [];
  // The server has it already: sending it a second time must not be possible.
  if (getFormField('customer_id')) return [['InitCustomerInfoPage']];

  const later = (key: string) => getFormField(key) === true;
  deferred.needUploadIdDocumentAfterSubmit = later('HK_SKIP_UPLOAD_ID_DOCUMENT');
  deferred.needUploadTravelDocumentAfterSubmit = later('HK_SKIP_UPLOAD_TRAVEL_DOCUMENT');
  const documents: PageAndArgument[] = [['OaHKDocumentOCRPage']];
  if (last === 'OaHKDocumentOCRPage') return documents;
  if (last === 'OaHKTravelDocumentPage') return [...documents, [last]];
  return [...documents, ...pagesUpTo(last).map((page): PageAndArgument => [page])];
}

function pagesUpTo(last: string): string[] {
  if (last === 'OaVerifyPhonePage') return pageNamesFromStartToPage('OaHKAgreementPage');
  const pages = pageNamesFromStartToPage(last);
  return pages.at(-1) === last ? pages : ['OaHKBasicInfoPage'];
}
