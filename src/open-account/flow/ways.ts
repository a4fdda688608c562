import type { Progress } from '../form/form-view.tsx';
import type { AnswerKey } from '../model/answers.ts';
import {
  codeOf,
  isCountryChinaLiveCanada,
  isFourCountryChina,
  isQVNZCountryChina,
} from '../model/country-rules.ts';
import { customerInfo } from '../model/customer-info-model.ts';
import { deferred, isResidencePermit, offsetStepAfterSubmit } from '../model/hk-model.ts';
import { isFromMyInfo } from '../model/identity-rules.ts';
import {
  type Entity,
  getEntity,
  isQVAU,
  isQVHK,
  isQVLX,
  isQVNZ,
  isTUVO,
} from '../model/license.ts';
import { getFormField } from '../model/oa-model.ts';
import { session } from '../model/session.ts';
import { isIbAccount } from '../model/store-rules.ts';

interface Page {
  page: string;
  /** Its number in the progress bar; 0 shows none. */
  step: number | (() => number);
  /** "Next" passes the page over while this is false. */
  depends?: () => boolean;
  /** The mark of what the server lacks; the page collects it and clears the mark. */
  collects?: AnswerKey;
}

/** Opened by its name alone, from the page before; "next" goes on behind it. */
const byName = () => false;

const showsCard = () => isQVNZCountryChina() && getFormField('skip_ocr') !== true;
const isAddressAsked = () => !isQVNZCountryChina() && !isFromMyInfo();
const offersMyInfo = () => session.openAccountTypes.some(type => type.allow_singpass);
const answersByHand = () => !isFromMyInfo();
/** Years of experience that make somebody ready for options. */
const mayTradeOptions = () => [11, 12].includes(Number(getFormField('stk_trade_year')?.server));
const livesInHongKong = () => codeOf('live_country') === 'HKG';
const livesAbroad = () => !livesInHongKong();

/** Holders of a residence permit show a travel document, too, unless they put off the documents. */
const showsTravelDocument = () =>
  isResidencePermit(getFormField('oversea1_id_type_model')?.id_type) &&
  !deferred.needUploadIdDocumentAfterSubmit;

/**
 * The way of each entity's applicants: its pages in their order, from the first one after the choice of
 * countries to the one that ends the application.
 */
const ways: Record<Entity, readonly Page[]> = {
  QVNZ: [
    { page: 'OaLocationPage', step: 0, depends: byName },
    { page: 'OaSelectAccountPage', step: 0, depends: byName },
    { page: 'OaUploadPicMethodPage', step: 2, depends: showsCard },
    { page: 'OaUploadPicPage', step: 2, depends: byName },
    { page: 'OaBaseInfoPage', step: 3 },
    { page: 'OaOverseaAddressPage', step: 3, depends: isAddressAsked },
    { page: 'OaOccupationPage', step: 4 },
    { page: 'OaInvestmentPage', step: 5 },
    { page: 'OaAssetInfoPage', step: 6 },
    { page: 'OaComplianceInquiriesPage', step: 6, depends: byName },
    { page: 'OaAgreementPage', step: 7 },
  ],
  QVTUVO: [
    { page: 'OaSelectAccountPage', step: 0, depends: byName },
    { page: 'OaBaseInfoPage', step: 1 },
    { page: 'OaOverseaAddressPage', step: 2 },
    { page: 'OaInvestmentPage', step: 3 },
    { page: 'OaOptionsTradingPage', step: 0, depends: mayTradeOptions },
    { page: 'OaAssetInfoPage', step: 4 },
    { page: 'OaTaxInfoPage', step: 5 },
    { page: 'OaAgreementPage', step: 5, depends: byName },
  ],
  QVAU: [
    { page: 'OaSelectAccountPage', step: 0, depends: byName },
    { page: 'OaBaseInfoPage', step: 1 },
    { page: 'OaOverseaAddressPage', step: 2 },
    { page: 'OaBackgroundInformationPage', step: 3 },
    { page: 'OaAgreementPage', step: 4 },
  ],
  QVSG: [
    { page: 'OaSelectMyInfoPage', step: 2, depends: offersMyInfo },
    { page: 'OaSGUploadDocumentPage', step: 2, depends: answersByHand },
    { page: 'OaSelectAccountPage', step: 0, depends: byName },
    { page: 'OaBaseInfoPage', step: 3 },
    { page: 'OaBaseInfoOcrPage', step: 3, depends: byName },
    { page: 'OaOverseaAddressPage', step: 3, depends: isAddressAsked },
    { page: 'OaOccupationPage', step: 4 },
    { page: 'OaInvestmentPage', step: 5 },
    { page: 'OaAssetInfoPage', step: 6 },
    { page: 'OaSGCARPage', step: 7 },
    { page: 'OaAgreementPage', step: 7 },
  ],
  QVLX: [
    { page: 'OaSelectMyInfoPage', step: 0, depends: offersMyInfo },
    { page: 'OaSGUploadDocumentPage', step: 0 },
    { page: 'OaSelectAccountPage', step: 0, depends: byName },
    { page: 'OaBaseInfoPage', step: 1 },
    { page: 'OaBaseInfoOcrPage', step: 1, depends: byName },
    { page: 'OaOverseaAddressPage', step: 2 },
    { page: 'OaOccupationPage', step: 3 },
    { page: 'OaLxInvestmentAndAssetInformationPage', step: 4 },
  ],
  QVHK: [
    { page: 'OaSelectAccountPage', step: 0, depends: byName },
    { page: 'OaHKDocumentOCRPage', step: 0 },
    { page: 'OaHKTravelDocumentPage', step: 0, depends: showsTravelDocument },
    { page: 'OaHKBasicInfoPage', step: 1 },
    { page: 'OaHKAddressInfoPage', step: 2, depends: livesInHongKong },
    { page: 'OaHKJobInfoPage', step: 3, depends: livesInHongKong },
    { page: 'OaHKInvestmentInfoPage', step: 4, depends: livesInHongKong },
    { page: 'OaHKAssetInfoPage', step: 5, depends: livesInHongKong },
    { page: 'OaHKCompliancePage', step: 6, depends: livesInHongKong },
    { page: 'OaHKRiskDisclosurePage', step: 7, depends: livesInHongKong },
    { page: 'OaHKAgreementPage', step: 8, depends: livesInHongKong },
    { page: 'OaOverseaAddressPage', step: 0, depends: livesAbroad },
    { page: 'OaOccupationPage', step: 0, depends: livesAbroad },
    { page: 'OaInvestmentPage', step: 0, depends: livesAbroad },
    { page: 'OaAssetInfoPage', step: 0, depends: livesAbroad },
    { page: 'OaAgreementPage', step: 0, depends: livesAbroad },
  ],
};

/** The documents are counted only once the application is with the server. */
const documentStep = () => (session.isFirstTimeEntry ? 0 : 9);
function travelDocumentStep() {
  if (!session.isFirstTimeEntry) return 10;
  if (!session.isContinueStatus) return 0;
  return deferred.needUploadIdDocumentAfterSubmit ? 10 : 9;
}

/** What the server may still need of a submitted application, in the order in which it is collected. */
const afterSubmission: readonly Page[] = [
  { page: 'OaUploadRecordsPage', step: 0, collects: 'missing_entry_exit' },
  { page: 'OaUploadIdCardPage', step: pictureStep, collects: 'MISSING_PICTURE_ID' },
  { page: 'OaUploadCredentialPage', step: pictureStep, collects: 'upload_pic_address_key' },
  { page: 'HandSignaturePage', step: 0, collects: 'upload_pic_signature_key' },
];
const asksDocument = () => !session.isFirstTimeEntry || deferred.needUploadIdDocumentAfterSubmit;
const asksTravelDocument = () =>
  isResidencePermit(getFormField('oversea1_id_type_model')?.id_type ?? customerInfo.idType) &&
  (asksDocument() || deferred.needUploadTravelDocumentAfterSubmit);
const afterHkSubmission: readonly Page[] = [
  { page: 'HandSignaturePage', step: 8, collects: 'upload_pic_signature_key' },
  { page: 'OaCompletePage', step: 0, depends: isIbAccount },
  {
    page: 'OaHKDocumentOCRPage',
    step: documentStep,
    depends: asksDocument,
    collects: 'MISSING_PICTURE_ID',
  },
  {
    page: 'OaHKTravelDocumentPage',
    step: travelDocumentStep,
    depends: asksTravelDocument,
    collects: 'MISSING_PICTURE_ID2',
  },
  {
    page: 'OaHKResidencePage',
    step: () => offsetStepAfterSubmit() + 9,
    collects: 'upload_pic_address_key',
  },
  { page: 'OaHKCompletePage', step: () => offsetStepAfterSubmit() + 10 },
];
function pictureStep() {
  return isQVLX() ? 5 : 7;
}

const pagesAfterSubmission = () => (isQVHK() ? afterHkSubmission : afterSubmission);

/** Hong Kong's steps stay open once the application is sent, to correct it. */
function correctablePages(): readonly Page[] {
  const names = ways.QVHK.map(each => each.page);
  return ways.QVHK.slice(
    names.indexOf('OaHKBasicInfoPage'),
    names.indexOf('OaHKAgreementPage') + 1,
  );
}

const wayOfEntity = () =>
  isQVHK() && session.isContinueStatus
    ? [...correctablePages(), ...afterHkSubmission]
    : ways[getEntity() ?? 'QVNZ'];

const isMissing = ({ collects }: Page) => !!collects && getFormField(collects) !== null;

/**
 * Where "next" leads; from a page outside the way it is the way's first page. After a page that has collected
 * something comes what else is missing, then what is asked in any case.
 */
export function nextPage(page: string): string {
  const way = wayOfEntity();
  const place = way.findIndex(each => each.page === page);
  const later = way.slice(place + 1);
  const next =
    (way[place]?.collects && later.find(isMissing)) ??
    later.find(({ depends }) => depends?.() ?? true);
  if (!next) throw new Error(`${page} ends the application`);
  return next.page;
}

/** The page that collects the next missing item; without one the last page of Hong Kong, else none. */
export const nextPageNameAfterOpen = (): string =>
  pagesAfterSubmission().find(isMissing)?.page ?? (isQVHK() ? 'OaHKCompletePage' : '');

/** With what a submitted application is opened again: the next missing item, or the checks that may be open. */
export function reopenedPages(): string[] {
  const next = nextPageNameAfterOpen();
  if (!isQVHK()) return [next || 'OaVerifyCustomerPhonePage'];
  const pages = pageNamesFromStartToPage(next);
  // the steps of who lives abroad can only send an application, not correct it
  return livesInHongKong() ? pages : pages.slice(-1);
}

/** The number that the progress bar shows for a page; 0 shows none. */
export function getCurrentStep(page: string): number {
  const found = [...pagesAfterSubmission(), ...wayOfEntity()].find(each => each.page === page);
  const step = found?.step ?? 0;
  return typeof step === 'function' ? step() : step;
}

/** How many steps the progress bar counts; 0 draws none. */
export function getTotalStep(): number {
  if (isQVHK()) return offsetStepAfterSubmit() + 11;
  // several kinds of account have ways of different lengths
  if (session.openAccountTypes.length !== 1) return 0;
  if (isTUVO()) return 5;
  if (isQVAU()) return 4;
  if (!isQVNZ()) return 0;
  return isFourCountryChina() ? 7 : isCountryChinaLiveCanada() ? 8 : 0;
}

/** Whether the progress bar also says its numbers. */
const showStepNumber = () => isTUVO() || isQVAU() || isQVHK() || isQVLX();

/** What the progress bar shows on a page. */
export const progressOf = (page: string): Progress => ({
  step: getCurrentStep(page),
  total: getTotalStep(),
  hasNumbers: showStepNumber(),
});

/**
 * The Hong Kong pages that a held application stacks again, up to and with the named one; all of them when
 * it is none of theirs.
 */
export function pageNamesFromStartToPage(page: string): string[] {
  const holdsPermit = isResidencePermit(customerInfo.idType);
  const pages = [...correctablePages(), ...afterHkSubmission]
    .map(each => each.page)
    .filter(name => !/CompletePage$/.test(name))
    .filter(name => name !== 'OaHKTravelDocumentPage' || name === page || holdsPermit);
  const last = pages.indexOf(page);
  return last < 0 ? pages : pages.slice(0, last + 1);
}
