/*
 * Asks for four countries and turns them into the account types and license that the rest of the
 * flow works with. Opening the step loads what is missing, then either resumes earlier pages or
 * skips ahead when the host has fixed the country. On "Next" the countries go to the service, and
 * the reply is stored in the session before the next step is chosen. Form answers, session and
 * license are shared with later steps, so they are written before each move on.
 */
import { configuration, isCorvanTradeLite } from '../../../common/common-model.ts';
import { t } from '../../../strings/text.ts';
import { afterPaint } from '../../../ui/after-paint.ts';
import { showBaseExplainDialog } from '../../../ui/dialog.tsx';
import { showToast } from '../../../ui/toast.ts';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import { showOpenAccountDialog } from '../../flow/opening-notice.tsx';
import { resumedPages } from '../../flow/resume.ts';
import { loadStepParts } from '../../flow/step-parts.ts';
import { picker, textItem, title } from '../../form/builders.ts';
import type { FormItemPicker } from '../../form/items.ts';
import { showCountryPickerDialog } from '../../form/pickers/country.tsx';
import { valid } from '../../form/validators.ts';
import { hasAccountChoice } from '../../model/account-type.ts';
import type { KeyOf } from '../../model/answers.ts';
import { chosenCountries, codeOf, isLocationChecked } from '../../model/country-rules.ts';
import { updateLicense } from '../../model/license.ts';
import { getDefaultCountry, isCountryListReady } from '../../model/loaded/country-model.ts';
import { userInfo } from '../../model/loaded/user-info-model.ts';
import { getFormField, presume, saveFormField } from '../../model/oa-model.ts';
import { accountKind, type CountryInfo, type OpenAccountType } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import { trackEvent } from '../../model/track.ts';
import {
  getCountryList,
  getOpenAccountTypes,
  getUserInfo,
} from '../../service/start-operations.ts';

const SECTION = '选择国家';
/**
 * All four are filled with a default when empty. The explanation dialog and the limited country
 * treat only some of them.
 */
const COUNTRIES = ['country', 'born_country', 'live_country', 'tax_country'] as const;
type Step = FormStepEntry;

/** The applicant's countries. They decide which entity may hold the account. */
export default formStep({
  section: SECTION,
  canPop: () => false,
  customerService: false,
  tracksBack: true,

  async loads(step) {
    const { load } = step;
    // Not awaited, so the requests below run while the notice is open.
    showOpenAccountDialog();
    // Both requests run side by side. One whose data is already there becomes a plain false, which
    // `Promise.all` lets through.
    await Promise.all([
      !userInfo.isRequest && load(getUserInfo, 'retry'),
      !isCountryListReady() && load(getCountryList, 'retry'),
    ]);
    // loads what later steps need while this one is answered
    afterPaint(() => loadStepParts().catch(() => {}));
    // Resuming goes before the fixed country: with pages to resume, `openLimitedCountry` isn't
    // called.
    const pages = session.mayResume ? resumedPages() : [];
    // Cleared before the pages are pushed, so that a later opening of this step doesn't resume
    // them again.
    session.mayResume = false;
    if (pages.length) await step.pushAll(...pages);
    else if (session.noSelectCountryPage) await openLimitedCountry(step);
  },

  prepare() {
    const { region, location } = configuration.peek() ?? {};
    // Only gaps are filled, so the applicant's earlier choices survive.
    for (const key of COUNTRIES)
      if (!getFormField(key)) saveFormField(key, getDefaultCountry(region, location));
    // An explanation stored for another residence must not outlive its question.
    if (!needsPhoneExplanation()) saveFormField('tel_code_explain', null);
  },

  // The lower part holds a single question that comes and goes with the residence, which is why
  // `live_country` is among the keys that refresh the form.
  form: () => ({
    title: title(t('oaSelectCountry'), { showLocation: false, onClickFormField: explainCountries }),
    main: [
      country('country', t('oaCountry'), '国籍'),
      country('born_country', t('oaBornCountry'), '出生国', { autoValidate: false }),
      country('live_country', t('oaLiveCountry'), '长期居住国'),
      country('tax_country', t('oaTaxCountry'), '纳税居住地', { validators: [taxWhereLiving()] }),
    ],
    items: needsPhoneExplanation()
      ? [
          textItem('tel_code_explain', t('oaTelCodeExplainTitle'), {
            alwaysShowTitle: true,
            hintText: t('oaTelCodeExplainErrorMessage'),
            required: t('oaTelCodeExplainErrorMessage'),
            max: 100,
          }),
        ]
      : [],
  }),
  refreshOn: ['country', 'live_country', 'tax_country'],

  async next(step) {
    // Turned down before any request is made.
    if (codeOf('live_country') === 'HKG' && isCorvanTradeLite.value) return refuse();
    if (isLocationChecked()) {
      updateLicense('');
      // No types are requested on this path, so the session gets a list with this one entry in
      // place of a reply.
      const type = { name: '', value: 'bs', license: 'QVNZ', allow_singpass: false };
      session.openAccountTypes = [type];
      return step.next();
    }
    // A successful reply without data counts as an empty list and ends in a refusal. After a
    // failed request the applicant stays here.
    const reply = await step.load(() => getOpenAccountTypes(...chosenCountries()), 'toast');
    if (reply.isSuccess) await chooseAccountType(reply.data ?? [], step);
  },
});

/**
 * `extra` is spread last, so a question can override the defaults, as the country of birth does
 * with `autoValidate`.
 */
const country = (
  key: KeyOf<CountryInfo>,
  label: string,
  event: string,
  extra?: Partial<FormItemPicker<CountryInfo>>,
) =>
  picker(
    key,
    label,
    current => {
      // Counts the opening of the picker, whether or not a country is chosen afterwards.
      trackEvent(SECTION, event);
      return showCountryPickerDialog(current);
    },
    { autoValidate: true, trackKey: SECTION, ...extra },
  );

/** The phone's country has to match the residence. Singapore and Malaysia count as one. */
function needsPhoneExplanation(): boolean {
  const { telCode } = userInfo;
  const lives = getFormField('live_country');
  // Without a phone code or a residence there is nothing to compare, so no explanation is asked
  // for.
  if (!telCode || !lives) return false;
  // With residence SGP a phone code of '60' fits as well as '65'. With a residence whose code is
  // '1', '65' doesn't fit and the question appears.
  const fitting = ['MYS', 'SGP'].includes(lives.country_code ?? '')
    ? ['65', '60']
    : [lives.tel_code];
  return !fitting.includes(telCode);
}

/**
 * Passes while no residence is chosen. After that the two codes must be equal: living in NZL with
 * taxes in CHN gives the message. The residence is read at each validation, so a later change
 * counts.
 */
const taxWhereLiving = () =>
  valid<CountryInfo | null>(
    tax => !codeOf('live_country') || tax?.country_code === codeOf('live_country'),
    t('oaTaxCountryMustSameLive'),
  );

function explainCountries() {
  // The country of birth has no entry here.
  const terms = [
    ['oaCountry', 'oaCountryDescription'],
    ['oaLiveCountry', 'oaLiveCountryDescription'],
    ['oaTaxCountry', 'oaTaxCountryDescription'],
  ] as const;
  showBaseExplainDialog({
    title: t('oaSelectCountryDescription'),
    buttonText: t('oaIKnow'),
    textAlign: 'start',
    content: terms.map(([term, description]) => (
      <p key={term} style={{ fontSize: '13px' }}>
        <b style={{ color: 'var(--b1)', fontWeight: 700 }}>{t(term)}</b>
        {t(description).trim()}
      </p>
    )),
  });
  trackEvent(SECTION, '国家信息问号');
}

/** The host has fixed the country: this step only leads on. */
function openLimitedCountry(step: Step) {
  const code = getFormField('limited_country_code');
  const country = getDefaultCountry(code, code);
  // CHN overwrites all four countries, even those already answered. Any other code fills just
  // three, only where they are empty, and leaves the country of birth alone.
  if (code === 'CHN') {
    for (const key of COUNTRIES) saveFormField(key, country);
  } else {
    presume(() => {
      for (const key of ['country', 'live_country', 'tax_country'] as const)
        if (!getFormField(key)) saveFormField(key, country);
    });
  }
  return step.next();
}

/** In the light edition suggests the full one. */
const refuse = () =>
  showToast(t(isCorvanTradeLite.value ? 'hkAccountOpenBlock' : 'accountOpenBlock'));

/** Leads to the choice of an account, or takes the only one. MyInfo comes first among several. */
function chooseAccountType(types: OpenAccountType[], step: Step) {
  const [only] = types;
  // An empty list means that no entity takes the applicant.
  if (!only) return refuse();
  // Stored before the next line, which asks about a choice without passing the list. The account
  // page draws its cards from it too.
  session.openAccountTypes = types;
  if (hasAccountChoice()) {
    // The license of the first type holds while the kind is still to be chosen.
    updateLicense(only.license);
    return step.next();
  }
  const withMyInfo = types.find(type => type.allow_singpass);
  // Several types that are no choice for the applicant need one with MyInfo to decide between
  // them. A single type is taken with or without it.
  if (!withMyInfo && types.length > 1) return refuse();
  const type = withMyInfo ?? only;
  // Stores the kind and not the raw value, because the account page compares the answer with
  // kinds.
  saveFormField('open_account_type', accountKind(type.value));
  updateLicense(type.license);
  // 1 stands for answering by hand. The MyInfo page stores 0 if the applicant picks that way.
  saveFormField('use_my_info', 1);
  return step.next();
}
