/*
 * Builds the form step where the applicant enters names, nationality and the document that proves
 * identity. Loading settles the variant first: in OCR mode the user info is fetched and the step
 * may hand over to the short OCR page, otherwise MyInfo or the document types are loaded for the
 * full form. While the form is open, a new nationality or issuing country loads the document types
 * again, and name checks keep their verdict in the step's own namesFit signal, which the form
 * reads when it is rebuilt. Going on depends on checkIdentity accepting the answers.
 */
import { signal } from '@preact/signals';
import { acceptRefusal } from '../../../common/result.ts';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import { initIssueCountry, loadDocumentTypes } from '../../identity/document-types.ts';
import { checkIdentity } from '../../identity/identity-check.ts';
import { loadMyInfo } from '../../identity/load-my-info.ts';
import { checkNames } from '../../identity/name-check.ts';
import { codeOf, isFourCountryChina, isQVNZCountryChina } from '../../model/country-rules.ts';
import { isFromMyInfo, isOCRMode } from '../../model/identity-rules.ts';
import { isQVAU } from '../../model/license.ts';
import { ausStates } from '../../model/loaded/aus-state-model.ts';
import { isNeedEmail } from '../../model/loaded/user-info-model.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { asks, isAsked } from '../../model/questions.ts';
import { session } from '../../model/session.ts';
import { trackEvent, trackWhatsAppShow } from '../../model/track.ts';
import { baseInfo } from '../../sections/identity/base-info.ts';
import { prepareFamily } from '../../sections/identity/family.ts';
import { checkDocumentType } from '../../sections/identity/issuer.ts';
import { prepareNames } from '../../sections/identity/names.tsx';
import { getAccountOpenConfig, getAusStatesList } from '../../service/reference-operations.ts';
import { getUserInfo } from '../../service/start-operations.ts';
import { carryNames } from './nationality.ts';

const SECTION = '基础信息';
/**
 * Starts as true, so the names count as fitting until compareNames gets another verdict.
 */
const own = () => ({ namesFit: signal(true) });
type Step = FormStepEntry<ReturnType<typeof own>>;

/**
 * Answers that back takes as a sign of typing: one non-empty value among them keeps skip_ocr as it
 * is.
 */
const fromCard = [
  'chinese_name',
  'id_number',
  'chinese_home_address_detail',
  'chinese_home_address_detail1',
] as const;

/** The applicant's identity, and the document that proves it. */
export default formStep({
  section: SECTION,
  // where the host has fixed the country, only mainland Chinese have a step before this one
  canPop: () => !session.noSelectCountryPage || getFormField('limited_country_code') === 'CHN',
  tracksBack: true,
  customerService: { section: SECTION, event: '基础信息--', source: 'personal_information' },
  own,

  back(step) {
    const isTyped = fromCard.some(key => getFormField(key));
    // with nothing typed, the applicant may still photograph the card
    if (getFormField('skip_ocr') === true && !isTyped) saveFormField('skip_ocr', false);
    step.pop();
  },

  async loads(step) {
    trackWhatsAppShow(SECTION);
    if (getFormField('skip_ocr') === true) session.enableModified = true;
    // Not awaited, so loading goes on while the states are still on their way.
    if (!ausStates.list.length) getAusStatesList();
    initIssueCountry();
    if (session.isOCR) {
      await step.load(getUserInfo, 'retry');
      if (asks('pictures of the document')) {
        // the short page relies on the pictures, which applicants with a choice of accounts don't send
        const isSent = isAsked('SG_SKIP_UPLOAD_DOCUMENT');
        // Returning here ends the load, so no MyInfo or document types are fetched for a step that
        // is being replaced.
        if (isSent && isOCRMode()) return step.replace('OaBaseInfoOcrPage');
        // With the flag off, next leaves it to isNeedEmail alone whether the email is checked.
        session.isOCR = false;
      }
    }
    if (isFromMyInfo() && !(await loadMyInfo(step))) return;
    // MyInfo may lack the type of the document
    if (!isFromMyInfo() || !getFormField('my_info_id_type')) await loadDocuments(step);
  },

  prepare() {
    prepareNames();
    prepareFamily();
  },
  // peek doesn't subscribe to namesFit, so writing the signal redraws nothing by itself;
  // compareNames therefore calls refresh after it.
  form: step =>
    baseInfo({
      ...step,
      namesFit: step.state.own.namesFit.peek(),
      nameTyped: () => compareNames(step, { isTyping: true }),
      async nationalityChanged(before) {
        carryNames(before);
        initIssueCountry();
        // Comes last because it refreshes the form, which then shows the carried names and the
        // issuing country as well.
        await renewDocuments(step);
      },
    }),
  refreshOn: [
    'chinese_home_address_no_same_id_card',
    'oversea1_id_issue_state',
    'oversea1_id_long_time_valid',
    'oversea1_id_type_model',
    'oversea1_gender',
    'name_type',
  ],
  onChange(key, step) {
    if (key === 'oversea1_issue_country') renewDocuments(step);
  },

  check: () => isFromMyInfo() || isQVNZCountryChina() || checkDocumentType(),
  async next(step) {
    if (isFourCountryChina()) trackResidence();
    // Spreading false adds no key, so oldest is passed as 120 under isQVAU() and is absent
    // otherwise.
    const accepted = await checkIdentity(step, {
      withEmail: isNeedEmail() && !session.isOCR,
      ...(isQVAU() && { oldest: 120 }),
    });
    if (!accepted) return;
    return step.next();
  },
});

/** Asks whether Australian driving licences need the number of the card. */
async function loadLicenceRule() {
  const reply = await getAccountOpenConfig();
  // A successful reply without driving_number sets this to false, while a refused one leaves the
  // earlier value alone.
  if (reply.isSuccess) session.showsDrivingNumber = reply.data?.driving_number === true;
  return acceptRefusal(reply);
}

async function loadDocuments(step: Step) {
  const isAustralian = codeOf('oversea1_issue_country') === 'AUS';
  // Both requests run side by side. For an issuer other than AUS the second entry is plain false,
  // which Promise.all takes as already done.
  await Promise.all([loadDocumentTypes(step), isAustralian && step.load(loadLicenceRule, 'retry')]);
  if (codeOf('country') === 'CHN' && !isFromMyInfo()) await compareNames(step);
}

async function renewDocuments(step: Step) {
  await loadDocuments(step);
  step.state.form.refresh();
}

/**
 * Rebuilds the form only when the verdict flips. With namesFit true, a result of null or true
 * returns early, and false is stored and followed by a refresh, so typing a name doesn't rebuild
 * the form at each check.
 */
async function compareNames(step: Step, how?: { isTyping: boolean }) {
  const { form, own } = step.state;
  const fit = await checkNames(step, how);
  if (fit === null || fit === own.namesFit.peek()) return;
  own.namesFit.value = fit;
  form.refresh();
}

function trackResidence() {
  // An unanswered question is not true, so it is tracked as switched off.
  const livesElsewhere = getFormField('chinese_home_address_no_same_id_card') === true;
  trackEvent(SECTION, `地址与身份证上地址不一样${livesElsewhere ? '开启' : '关闭'}`);
}
