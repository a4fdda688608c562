import type { Progress } from '../form/form-view.tsx';
import { hasAccountChoice, isIbAccount, mayTradeOptions } from '../model/account-type.ts';
import type { AnswerKey } from '../model/answers.ts';
import {
  codeOf,
  isCountryChinaLiveCanada,
  isFourCountryChina,
  isLocationChecked,
  isQVNZCountryChina,
} from '../model/country-rules.ts';
import {
  isResidencePermit,
  needUploadIdDocumentAfterSubmit,
  needUploadTravelDocumentAfterSubmit,
  offsetStepAfterSubmit,
} from '../model/hk-documents.ts';
import { isFromMyInfo } from '../model/identity-rules.ts';
import { type Entity, isQVHK, ofEntity } from '../model/license.ts';
import { customerInfo } from '../model/loaded/customer-info-model.ts';
import { getFormField } from '../model/oa-model.ts';
import { isAsked } from '../model/questions.ts';
import { session } from '../model/session.ts';
import { verifiedBy } from '../model/verification.ts';

interface Page {
  page: string;
  /** Its number in the progress bar; without one there is no bar. */
  step?: number | (() => number);
  /** "Next" passes the page over while this is false. */
  depends?: () => boolean;
  /** Pages that it opens by name. "Next" leads on from them as from the page itself. */
  forks?: readonly string[];
  /** The answer that marks what the page collects as missing. The page clears it. */
  collects?: AnswerKey;
}

/**
 * What the applicants of each entity go through, from the choice of countries to the page that sends the
 * application. A login without a phone number gets one there, on "OaVerifyPhonePage". QVAU and QVTUVO then
 * end with "OaCompletePage"; the others go on with `afterSubmission`.
 */
const ways: Record<Entity, readonly Page[]> = {
  QVNZ: [
    { page: 'OaLocationPage', depends: isLocationChecked },
    { page: 'OaSelectAccountPage', depends: hasAccountChoice },
    { page: 'OaUploadPicMethodPage', step: 2, depends: showsCard, forks: ['OaUploadPicPage'] },
    { page: 'OaBaseInfoPage', step: 3 },
    { page: 'OaOverseaAddressPage', step: 3, depends: isAddressAsked },
    { page: 'OaOccupationPage', step: 4 },
    { page: 'OaInvestmentPage', step: 5 },
    { page: 'OaAssetInfoPage', step: 6, forks: ['OaComplianceInquiriesPage'] },
    { page: 'OaAgreementPage', step: 7 },
  ],
  QVTUVO: [
    { page: 'OaSelectAccountPage', depends: hasAccountChoice },
    { page: 'OaBaseInfoPage', step: 1 },
    { page: 'OaOverseaAddressPage', step: 2 },
    { page: 'OaInvestmentPage', step: 3 },
    { page: 'OaOptionsTradingPage', depends: mayTradeOptions },
    { page: 'OaAssetInfoPage', step: 4 },
    { page: 'OaTaxInfoPage', step: 5, forks: ['OaAgreementPage'] },
  ],
  QVAU: [
    { page: 'OaSelectAccountPage', depends: hasAccountChoice },
    { page: 'OaBaseInfoPage', step: 1 },
    { page: 'OaOverseaAddressPage', step: 2 },
    { page: 'OaBackgroundInformationPage', step: 3 },
    { page: 'OaAgreementPage', step: 4 },
  ],
  QVSG: [
    { page: 'OaSelectAccountPage', depends: hasAccountChoice },
    { page: 'OaSelectMyInfoPage', step: 2, depends: offersMyInfo },
    { page: 'OaSGUploadDocumentPage', step: 2, depends: showsDocument },
    { page: 'OaBaseInfoPage', step: 3, forks: ['OaBaseInfoOcrPage'] },
    { page: 'OaOverseaAddressPage', step: 3, depends: isAddressAsked },
    { page: 'OaOccupationPage', step: 4 },
    { page: 'OaInvestmentPage', step: 5 },
    { page: 'OaAssetInfoPage', step: 6 },
    { page: 'OaSGCARPage', step: 7 },
    { page: 'OaAgreementPage', step: 7 },
  ],
  QVLX: [
    { page: 'OaSelectAccountPage', depends: hasAccountChoice },
    { page: 'OaSelectMyInfoPage', depends: offersMyInfo },
    { page: 'OaSGUploadDocumentPage', depends: showsDocument },
    { page: 'OaBaseInfoPage', step: 1, forks: ['OaBaseInfoOcrPage'] },
    { page: 'OaOverseaAddressPage', step: 2 },
    { page: 'OaOccupationPage', step: 3 },
    { page: 'OaLxInvestmentAndAssetInformationPage', step: 4 },
  ],
  QVHK: [
    { page: 'OaSelectAccountPage', depends: hasAccountChoice },
    { page: 'OaHKDocumentOCRPage' },
    { page: 'OaHKTravelDocumentPage', depends: showsTravelDocument },
    { page: 'OaHKBasicInfoPage', step: 1 },
    { page: 'OaHKAddressInfoPage', step: 2, depends: livesInHongKong },
    { page: 'OaHKJobInfoPage', step: 3, depends: livesInHongKong },
    { page: 'OaHKInvestmentInfoPage', step: 4, depends: livesInHongKong },
    { page: 'OaHKAssetInfoPage', step: 5, depends: livesInHongKong },
    { page: 'OaHKCompliancePage', step: 6, depends: livesInHongKong },
    { page: 'OaHKRiskDisclosurePage', step: 7, depends: livesInHongKong },
    { page: 'OaHKAgreementPage', step: 8, depends: livesInHongKong },
    { page: 'OaOverseaAddressPage', depends: livesAbroad },
    { page: 'OaOccupationPage', depends: livesAbroad },
    { page: 'OaInvestmentPage', depends: livesAbroad },
    { page: 'OaAssetInfoPage', depends: livesAbroad },
    { page: 'OaAgreementPage', depends: livesAbroad },
  ],
};

/** What the server may still need of a submitted application, then how the applicant is verified. */
const afterSubmission: readonly Page[] = [
  { page: 'OaUploadRecordsPage', collects: 'missing_entry_exit' },
  { page: 'OaUploadIdCardPage', step: lastStep, collects: 'MISSING_PICTURE_ID' },
  { page: 'OaUploadCredentialPage', step: lastStep, collects: 'upload_pic_address_key' },
  { page: 'HandSignaturePage', collects: 'upload_pic_signature_key' },
  {
    page: 'OaVerifyCustomerPhonePage',
    depends: () => verifiedBy() === 'phone',
    forks: ['OaVerifyBankCardPage'],
  },
  { page: 'OaCompletePage' },
];

/** The same in Hong Kong, where documents can be put off until now. */
const afterHkSubmission: readonly Page[] = [
  { page: 'HandSignaturePage', step: 8, collects: 'upload_pic_signature_key' },
  { page: 'OaCompletePage', depends: isIbAccount },
  {
    page: 'OaHKDocumentOCRPage',
    step: documentStep,
    depends: isDocumentDue,
    collects: 'MISSING_PICTURE_ID',
  },
  {
    page: 'OaHKTravelDocumentPage',
    step: travelDocumentStep,
    depends: isTravelDocumentDue,
    collects: 'MISSING_PICTURE_ID2',
  },
  {
    page: 'OaHKResidencePage',
    step: () => offsetStepAfterSubmit() + 9,
    collects: 'upload_pic_address_key',
  },
  { page: 'OaHKCompletePage', step: () => offsetStepAfterSubmit() + 10 },
];

const waysAfterSubmission: Record<Entity, readonly Page[]> = {
  QVNZ: afterSubmission,
  QVTUVO: afterSubmission,
  QVAU: afterSubmission,
  QVSG: afterSubmission,
  QVLX: afterSubmission,
  QVHK: afterHkSubmission,
};

// -- when a page is passed over; functions, since the tables above need them

/** Who has chosen between two kinds of account skips these pages. */
function offersMyInfo() {
  return !hasAccountChoice() && session.openAccountTypes.some(type => type.allow_singpass);
}
function showsDocument() {
  return isAsked('SG_SKIP_UPLOAD_DOCUMENT');
}

function showsCard() {
  return isQVNZCountryChina() && getFormField('skip_ocr') !== true;
}

/** QVNZ asks Chinese who live in China or Canada for their address on the page of their identity card. */
function isAddressAsked() {
  const isTold = isFourCountryChina() || isCountryChinaLiveCanada();
  return !isFromMyInfo() && !(isQVNZCountryChina() && isTold);
}

function livesInHongKong() {
  return codeOf('live_country') === 'HKG';
}
function livesAbroad() {
  return !livesInHongKong();
}

/** The travel document goes with a residence permit, unless the applicant has put off the documents. */
function showsTravelDocument() {
  const type = getFormField('oversea1_id_type_model');
  return isResidencePermit(type?.id_type) && !needUploadIdDocumentAfterSubmit();
}

function isDocumentDue() {
  return !session.isFirstTimeEntry || needUploadIdDocumentAfterSubmit();
}
function isTravelDocumentDue() {
  const idType = getFormField('oversea1_id_type_model')?.id_type ?? customerInfo.idType;
  return isResidencePermit(idType) && (isDocumentDue() || needUploadTravelDocumentAfterSubmit());
}

// -- numbers in the progress bar

const numberOf = ({ step = 0 }: Page) => (typeof step === 'function' ? step() : step);
const highestIn = (way: readonly Page[]) => Math.max(...way.map(numberOf));

/** The number of the page that sends the application. */
function lastStep() {
  return highestIn(ofEntity(ways));
}

/** The documents are counted only once the application was submitted. */
function documentStep() {
  return session.isFirstTimeEntry ? 0 : 9;
}
function travelDocumentStep() {
  if (!session.isFirstTimeEntry) return 10;
  if (!session.isContinueStatus) return 0;
  return needUploadIdDocumentAfterSubmit() ? 10 : 9;
}

// -- the way of the current applicant

const pagesAfterSubmission = () => ofEntity(waysAfterSubmission);

/** Only residents of Hong Kong can correct what was sent, and only if the server sends its record. */
export const canCorrect = () => isQVHK() && customerInfo.liveCountry === 'HKG';

/** Hong Kong's steps stay open after the submission, for corrections. */
function correctablePages(): readonly Page[] {
  const names = ways.QVHK.map(each => each.page);
  return ways.QVHK.slice(
    names.indexOf('OaHKBasicInfoPage'),
    names.indexOf('OaHKAgreementPage') + 1,
  );
}

const placeOf = (page: string, way: readonly Page[]) =>
  way.findIndex(each => each.page === page || each.forks?.includes(page));

function wayWith(page: string): readonly Page[] {
  if (isQVHK() && session.isContinueStatus) return [...correctablePages(), ...afterHkSubmission];
  const [way, later] = [ofEntity(ways), pagesAfterSubmission()];
  return placeOf(page, way) < 0 && placeOf(page, later) >= 0 ? later : way;
}

const isMissing = ({ collects }: Page) => !!collects && getFormField(collects) !== null;

/**
 * The page that "next" opens. A page outside the way leads to its first one, and a page that has collected a
 * missing item to the next missing one.
 */
export function nextPage(page: string): string {
  const way = wayWith(page);
  const place = placeOf(page, way);
  const later = way.slice(place + 1);
  const next =
    (way[place]?.collects && later.find(isMissing)) ??
    later.find(({ depends }) => depends?.() ?? true);
  if (!next) throw new Error(`${page} ends the application`);
  return next.page;
}

/** The page that collects the next missing item. Without one it is Hong Kong's last page, else empty. */
export const nextPageNameAfterOpen = (): string =>
  pagesAfterSubmission().find(isMissing)?.page ?? (isQVHK() ? 'OaHKCompletePage' : '');

/** The pages that reopen a submitted application: the next missing item, or the checks that may be due. */
export function reopenedPages(): string[] {
  const next = nextPageNameAfterOpen();
  if (!isQVHK()) return [next || 'OaVerifyCustomerPhonePage'];
  const pages = pageNamesFromStartToPage(next);
  return canCorrect() ? pages : pages.slice(-1);
}

/** The page's number in the progress bar; 0 without one. */
export function getCurrentStep(page: string): number {
  const pages = [...pagesAfterSubmission(), ...wayWith(page)];
  const found = pages[placeOf(page, pages)];
  return found ? numberOf(found) : 0;
}

/** The steps of the entity's way. Kinds of account differ in them: who can choose one sees no bar. */
const countSteps = (more = 0) => (session.openAccountTypes.length === 1 ? lastStep() + more : 0);

function countForChinese() {
  // their bar ends one step after the last page
  if (isCountryChinaLiveCanada()) return countSteps(1);
  return isFourCountryChina() ? countSteps() : 0;
}

interface ProgressBar {
  /** How many steps it counts; 0 hides it. */
  total: () => number;
  hasNumbers: boolean;
}
const progressBars: Record<Entity, ProgressBar> = {
  QVNZ: { total: countForChinese, hasNumbers: false },
  QVTUVO: { total: countSteps, hasNumbers: true },
  QVAU: { total: countSteps, hasNumbers: true },
  QVSG: { total: () => 0, hasNumbers: false },
  QVLX: { total: () => 0, hasNumbers: true },
  // here, too, the bar ends one step after the last page
  QVHK: { total: () => highestIn(afterHkSubmission) + 1, hasNumbers: true },
};

export const getTotalStep = () => ofEntity(progressBars).total();

export const progressOf = (page: string): Progress => ({
  step: getCurrentStep(page),
  total: getTotalStep(),
  hasNumbers: ofEntity(progressBars).hasNumbers,
});

/**
 * The Hong Kong pages up to the named one, which are stacked again when an application is reopened. All of
 * them if there is no such page.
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
