/*
 * Defines the step that asks for employment, the source of wealth where it applies, and regulatory
 * declarations. Industries are loaded first, then the preparation fills in defaults, and the form
 * is built from the stored answers. A change of status adjusts the source of wealth before the
 * form is refreshed, and changes to the status or the followed answers also record unticked
 * declarations. When session.isOCR is set, the step also loads the user and may have to bind an
 * e-mail before moving on.
 */
import { t } from '../../../strings/text.ts';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import { otherText } from '../../form/asked.ts';
import { checkBoxes, hint, linkRow, title } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { getBoldTextStyle } from '../../form/text-styles.ts';
import { required } from '../../form/validators.ts';
import { bindTypedEmail } from '../../identity/bind-email.ts';
import type { AnswerKey } from '../../model/answers.ts';
import { isQVNZCountryChina } from '../../model/country-rules.ts';
import { isNeedEmail } from '../../model/loaded/user-info-model.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { hasJob, isPioneer, isStudent, noJob } from '../../model/option-values.ts';
import {
  EMPLOYMENT_INCOME,
  getSourceOfWealth,
  OTHER_SOURCE_OF_WEALTH,
} from '../../model/options/asset-options.ts';
import { regulatoryKeys } from '../../model/options/regulatory-declarations.ts';
import { isAsked } from '../../model/questions.ts';
import { session } from '../../model/session.ts';
import { trackEvent } from '../../model/track.ts';
import { emailItems } from '../../sections/contact.ts';
import {
  employmentItems,
  loadIndustries,
  prepareEmployment,
  statusItem,
} from '../../sections/finance/employment.ts';
import { regulatoryItems, trackUntickedBoxes } from '../../sections/finance/regulatory.ts';
import { getUserInfo } from '../../service/start-operations.ts';

const SECTION = '职业信息';
/**
 * A function, so that each use sees the status as it is now, including one just stored by the
 * preparation.
 */
const status = () => getFormField('employment_status');

/** Further answers that the questions depend on. */
const followed: AnswerKey[] = [
  'employment_business',
  'employment_career',
  'employment_wealth_source',
  ...regulatoryKeys,
];

/** Employment, income, and ties with the markets. */
export default formStep({
  section: SECTION,
  tracksBack: true,
  customerService: { section: SECTION, event: `${SECTION}-`, source: 'job_information' },

  // The user is needed only when the e-mail may be asked for. Boxes that are already unticked are
  // recorded once on opening, before any change.
  async loads(step) {
    if (session.isOCR) await step.load(getUserInfo, 'retry');
    await loadIndustries(step);
    trackUntickedBoxes();
  },

  prepare() {
    // Has to come first: it stores a default status when there is none, and the next line reads
    // that status.
    prepareEmployment();
    if (isAsked('employment_wealth_source') && hasJob(status())) tickEmploymentIncome();
  },

  form: step => ({
    title: title(t('oaJobInfo'), { narrow: true }),
    main: [statusItem()],
    items: [
      ...employmentItems({ section: SECTION }),
      ...shown([isAsked('employment_wealth_source'), wealthItems]),
      ...regulatoryItems(),
      ...shown(
        [session.isOCR, emailItems],
        [true, () => nonProfessionalRow(step)],
        [
          !isStudent(status()),
          () => hint(t(isQVNZCountryChina() ? 'oaOccupationTipsCn' : 'oaOccupationTips')),
        ],
      ),
    ],
  }),
  refreshOn: followed,
  // The status is not in refreshOn, so it is refreshed by hand here, after followStatus() has
  // corrected the sources, and the rebuilt form shows the new ticks. The keys in followed are
  // refreshed by the form and only need recording.
  onChange(key, step) {
    const isStatus = key === 'employment_status';
    if (isStatus) {
      if (isAsked('employment_wealth_source')) followStatus();
      step.state.form.refresh();
    }
    if (isStatus || (key && followed.includes(key))) trackUntickedBoxes();
  },

  async next(step) {
    // If the e-mail could not be bound, the user stays on this step.
    if (session.isOCR && isNeedEmail() && !(await bindTypedEmail(step))) return;
    await step.next();
  },
});

const wealthSources = () => getFormField('employment_wealth_source') ?? [];

/**
 * Adds the code to the other sources only when it is missing, so preparing the step again makes no
 * duplicate: [5] becomes [5, 1], and [1, 5] stays as it is.
 */
function tickEmploymentIncome() {
  const sources = wealthSources();
  if (!sources.includes(EMPLOYMENT_INCOME))
    saveFormField('employment_wealth_source', [...sources, EMPLOYMENT_INCOME]);
}

/** Ticks income from work for entrepreneurs, and unticks it for those without a job. */
function followStatus() {
  // Other statuses leave the list alone, so somebody who becomes employed keeps the earlier ticks.
  // For those without a job [1, 5] becomes [5].
  if (isPioneer(status())) tickEmploymentIncome();
  else if (noJob(status()) || isStudent(status()))
    saveFormField(
      'employment_wealth_source',
      wealthSources().filter(source => source !== EMPLOYMENT_INCOME),
    );
}

/**
 * The line under the boxes is left out while the "other" source is ticked. The sources are among
 * the followed keys, so ticking one rebuilds these items and decides this again.
 */
function wealthItems(): FormItem[] {
  const details = t('oaAssetInfoSourceWealthDetailTips');
  return [
    checkBoxes('employment_wealth_source', t('oaAssetInfoSourceWealth'), getSourceOfWealth(), {
      titleStyle: getBoldTextStyle(15),
      optional: true,
      validators: [required(t('oaAssetInfoSourceWealthTips'))],
      isShowLine: !wealthSources().includes(OTHER_SOURCE_OF_WEALTH),
    }),
    otherText('employment_wealth_source_other', details, {
      required: details,
    }),
  ];
}

/**
 * The questionnaire opens on top of this step and pops itself when done, so the user comes back
 * here.
 */
const nonProfessionalRow = (step: FormStepEntry) =>
  linkRow(t('oaNonProfessionalForm'), () => {
    step.push('OaNonProSelfCertificationPage');
    trackEvent(SECTION, '非专业用户自我身份确认问卷表');
  });
