import { deferred, offsetStepAfterSubmit } from './hk-model.ts';
import { isQVAU, isQVHK, isQVLX, isTUVO } from './license.ts';
import { getFormField } from './oa-model.ts';
import { session } from './session.ts';

/** The place of each page in the progress bar: QVLX, QVTUVO, QVAU and the other entities. */
const steps: Record<string, [lx: number, tuvo: number, au: number, others: number]> = {
  OaSelectMyInfoPage: [0, 2, 2, 2],
  OaUploadPicMethodPage: [0, 2, 2, 2],
  OaUploadPicPage: [0, 2, 2, 2],
  OaSGUploadDocumentPage: [0, 2, 2, 2],
  OaBaseInfoPage: [1, 1, 1, 3],
  OaBaseInfoOcrPage: [1, 1, 1, 3],
  OaOverseaAddressPage: [2, 2, 2, 3],
  OaOccupationPage: [3, 4, 4, 4],
  OaInvestmentPage: [5, 3, 5, 5],
  OaAssetInfoPage: [6, 4, 6, 6],
  OaAgreementPage: [7, 5, 4, 7],
  OaUploadIdCardPage: [5, 7, 7, 7],
  OaUploadCredentialPage: [5, 7, 7, 7],
};

const hkSteps: Record<string, number> = {
  OaHKBasicInfoPage: 1,
  OaHKAddressInfoPage: 2,
  OaHKJobInfoPage: 3,
  OaHKInvestmentInfoPage: 4,
  OaHKAssetInfoPage: 5,
  OaHKCompliancePage: 6,
  OaHKRiskDisclosurePage: 7,
  OaHKAgreementPage: 8,
  HandSignaturePage: 8,
};

/** The documents count only once the application is with the server. */
function hkStep(pageName: string): number {
  const { isFirstTimeEntry, isContinueStatus } = session;
  switch (pageName) {
    case 'OaHKDocumentOCRPage':
      return isFirstTimeEntry ? 0 : 9;
    case 'OaHKTravelDocumentPage':
      if (!isFirstTimeEntry) return 10;
      if (!isContinueStatus) return 0;
      return deferred.needUploadIdDocumentAfterSubmit ? 10 : 9;
    case 'OaHKResidencePage':
      return offsetStepAfterSubmit() + 9;
    case 'OaHKCompletePage':
      return offsetStepAfterSubmit() + 10;
    default:
      return hkSteps[pageName] ?? 0;
  }
}

/** The number that the progress bar shows for a page, 0 where it shows none. */
export function getCurrentStep(pageName: string): number {
  const license = getFormField('license');
  if (isQVHK(license)) return hkStep(pageName);
  const entity = [isQVLX, isTUVO, isQVAU].findIndex(is => is(license));
  return steps[pageName]?.at(entity) ?? 0;
}

export const showStepNumber = () =>
  [isTUVO, isQVAU, isQVHK, isQVLX].some(is => is(getFormField('license')));
