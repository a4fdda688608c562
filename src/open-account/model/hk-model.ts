import { customerInfo } from './customer-info-model.ts';
import { getFormField } from './oa-model.ts';
import { session } from './session.ts';
import { sharedState } from './shared-state.ts';

/** What the applicant chose to upload only after the submission. */
export const deferred = sharedState(() => ({
  needUploadIdDocumentAfterSubmit: false,
  needUploadTravelDocumentAfterSubmit: false,
}));

const isResidencePermit = (idType: string | null | undefined) => idType === 'residence_permit_ids';

/** The Hong Kong pages in the order in which a held application stacks them again. */
export const hkPages = () => [
  'OaHKBasicInfoPage',
  'OaHKAddressInfoPage',
  'OaHKJobInfoPage',
  'OaHKInvestmentInfoPage',
  'OaHKAssetInfoPage',
  'OaHKCompliancePage',
  'OaHKRiskDisclosurePage',
  'OaHKAgreementPage',
  'HandSignaturePage',
  'OaHKDocumentOCRPage',
  ...(isResidencePermit(customerInfo.idType) ? ['OaHKTravelDocumentPage'] : []),
  'OaHKResidencePage',
];

/** The pages up to and with the named one, all of them when it is none of theirs. */
export function pageNamesFromStartToPage(pageName: string): string[] {
  const pages = hkPages();
  const last = pages.indexOf(pageName);
  return last < 0 ? pages : pages.slice(0, last + 1);
}

/** How many documents are asked after the submission. */
export function offsetStepAfterSubmit(): number {
  const idType = getFormField('oversea1_id_type_model')?.id_type;
  if (!session.isFirstTimeEntry) return isResidencePermit(idType ?? customerInfo.idType) ? 2 : 1;
  const { needUploadIdDocumentAfterSubmit, needUploadTravelDocumentAfterSubmit } = deferred;
  const travel = isResidencePermit(idType) && needUploadTravelDocumentAfterSubmit;
  return Number(needUploadIdDocumentAfterSubmit) + Number(travel);
}

export const getTotalStep = () => offsetStepAfterSubmit() + 11;
