/*
 * Asks a series of yes-or-no disclosures, opens further fields where an answer needs details, and
 * wants a consent letter from those who answer yes about their employer. `loads` puts the keywords
 * for financial companies into the step's own state, `prepare` uses them to presume answers, and
 * `form` uses them again to warn when the employer question is denied. Changing a disclosure
 * rebuilds the form. `next` delivers the letter and holds back applicants who declare the tie with
 * the United States.
 */
import { signal } from '@preact/signals';
import { openInBrowser } from '../../../platform/corvan-trade-plugin.ts';
import { mediaSite } from '../../../platform/settings.ts';
import { type TextKey, t } from '../../../strings/text.ts';
import { showBaseExplainDialog } from '../../../ui/dialog.tsx';
import uploadPicture from '../../../ui/pictures/ic_oa_upload_picture.svg?raw';
import { showToast } from '../../../ui/toast.ts';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import type { StackEntry } from '../../flow/stack.ts';
import { checkBoxes, textItem, title, warning } from '../../form/builders.ts';
import { type FormItem, FormPadding } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { getRegularTextStyle } from '../../form/text-styles.ts';
import { RichText } from '../../form/titles/rich-text.tsx';
import { isMargin } from '../../model/account-capability.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { type Disclosure, disclosures } from '../../model/options/disclosures.ts';
import { getAnswer } from '../../model/questions.ts';
import { pictureItem } from '../../pictures/picture-tile.tsx';
import { deliverPictures, pictureSlot } from '../../pictures/slot.ts';
import { numberItem } from '../../sections/identity/number.ts';
import { uploadPicWithData } from '../../service/application-operations.ts';
import { getFinancialKeywords } from '../../service/reference-operations.ts';

/**
 * The entry's `signal` is renamed to `end`, because `signal` here is already the function that
 * makes reactive values.
 */
const own = ({ signal: end }: Pick<StackEntry, 'signal'>) => ({
  /** Words in the names of financial companies. */
  keywords: signal<readonly string[]>([]),
  letter: pictureSlot({
    key: 'HK_COMPLIANCE_DISCLOSURE2_CONSENT_LETTER_URL',
    signal: end,
    send: uploadPicWithData,
    allowsPdf: true,
    title: () => t('oaOcrButtonUpload'),
    hint: () => uploadPicture,
    missing: () => t('oaPleaseUpload', t('oaHkComplianceDisclosureConsentLetter')),
  }),
});
type Step = FormStepEntry<ReturnType<typeof own>>;

/**
 * The first two disclosures are told apart by position alone, so a new order in the list would
 * give the main card and the letter to other questions.
 */
const [ownerQuestion, employerQuestion, ...otherQuestions] = disclosures as [
  Disclosure,
  Disclosure,
  ...Disclosure[],
];
const US_PERSON = 'HK_COMPLIANCE_DISCLOSURE7';

/** The applicant's ties with the markets, the broker and the United States. */
export default formStep({
  section: '合规信息披露',
  own,

  // loaded before `prepare`, which presumes a "yes" of applicants who work in finance
  async loads({ load, state }: Step) {
    const { data } = await load(getFinancialKeywords, 'silent');
    // Empty keywords must go: a company name of whatever kind includes the empty string, so one
    // would count everybody as working in finance. If the request yields no data, the list is
    // empty and only the industry code counts.
    state.own.keywords.value = data?.filter(Boolean) ?? [];
  },

  prepare(step) {
    for (const { field, detailsWhen } of disclosures) {
      const isUsual = field === employerQuestion.field && worksInFinance(step);
      // The usual answer is the one that needs no details: yes where a no must be explained,
      // otherwise no. Working in finance turns the employer question to yes regardless.
      const usual = isUsual || detailsWhen === 'NO' ? YES : NO;
      // An answer given before is kept; a missing or emptied one is filled in.
      if (!getFormField(field)?.length) saveFormField(field, [usual]);
    }
  },

  form: step => ({
    title: title(t('oaHkComplianceDisclosure')),
    main: [
      ...questionItems(ownerQuestion, FormPadding.cardItem),
      ...questionItems(employerQuestion, FormPadding.cardItem),
      ...shown(
        [isYes(employerQuestion.field), () => letterItems(step)],
        [!isYes(employerQuestion.field) && worksInFinance(step), letterHint],
      ),
    ],
    items: otherQuestions
      .filter(({ marginOnly }) => !marginOnly || isMargin())
      .flatMap(question => questionItems(question)),
  }),
  refreshOn: disclosures.map(({ field }) => field),

  async next(step) {
    // The letter matters only with a yes to the employer question, and a failed delivery keeps the
    // applicant on this step.
    if (isYes(employerQuestion.field) && !(await deliverPictures([step.state.own.letter]))) return;
    if (isYes(US_PERSON)) return showToast(t('oaHkComplianceDisclosure7YesToast'));
    await step.next();
  },
});

/**
 * Positions of the options that `questionItems` lists as yes, then no; the saved answer is an
 * array such as [0].
 */
const YES = 0;
const NO = 1;
const isYes = (field: Disclosure['field']) => getFormField(field)?.includes(YES) ?? false;

/** The codes of financial industries. */
const FINANCE = [3, 31];

function worksInFinance({ state }: Step): boolean {
  if (FINANCE.includes(getAnswer('employment_business')?.code ?? 0)) return true;
  // An unanswered name becomes an empty text, which contains none of the keywords, so the result
  // is false.
  const company = getAnswer('employment_cpy_name')?.toLowerCase() ?? '';
  return state.own.keywords.value.some(keyword => company.includes(keyword));
}

const text = getRegularTextStyle('B1', 14);

function questionItems(disclosure: Disclosure, padding?: string): FormItem[] {
  const { field, question, detailsWhen, details } = disclosure;
  const answer = isYes(field) ? 'YES' : 'NO';
  const spaced = padding ? { padding } : {};
  return [
    checkBoxes(field, t(question), [t('oaYes'), t('oaNo')], {
      isMultiple: false,
      titleStyle: text,
      itemTextStyle: text,
      ...spaced,
    }),
    ...(answer === detailsWhen ? details : []).flatMap(({ field, label }) => {
      // The inner `field` is that of the detail and hides the question's. A detail without a label
      // adds no item.
      const item = field === 'HK_COMPLIANCE_DISCLOSURE1_ID_NO' ? numberItem : textItem;
      return label ? item(field, t(label), { required: true, ...spaced }) : [];
    }),
  ];
}

const letterItems = ({ state }: Step): FormItem[] => [
  title(t('oaPleaseUpload', t('oaHkComplianceDisclosureConsentLetter')), {
    textStyle: text,
    padding: FormPadding.cardItem,
    onClickFormField: explainLetter,
  }),
  pictureItem(state.own.letter, {
    size: 'tile',
    canDelete: true,
    padding: FormPadding.cardItem,
  }),
];

/** For applicants who deny working in finance, though their answers say so. */
const letterHint = () => ({
  ...warning(t('employerConsentLetterNeed')),
  padding: FormPadding.cardItem,
});

/**
 * The dialog shows these texts in this order, one to a line, above the links to the two files.
 */
const contentsOfLetter: TextKey[] = [
  'consentLetterTips1',
  'employerConsentLetterForm',
  'aPersonalInformation',
  'bCompanyInformation',
  'cDecisionAccountOpened',
  'dCompanySealLetterhead',
  'eDate',
  'authorisingEmployerObtainStatements',
];

function explainLetter() {
  const file = (label: TextKey, name: string) => ({
    text: `${t(label)}\n`,
    style: getRegularTextStyle('B5', 13),
    onTap: () => openInBrowser(`${mediaSite}/media/portal-open/HKG/Compliance-Info/${name}`),
  });
  const contents = contentsOfLetter.map(key => `${t(key)}\n`).join('');
  const spans = [
    { text: contents, style: getRegularTextStyle('B1', 13) },
    file('oaViewExample', 'Consent-Letter-Demo.pdf'),
    file('downloadTemplate', 'Consent-Letter-Template.docx'),
  ];
  showBaseExplainDialog({ content: <RichText spans={spans} />, textAlign: 'start' });
}
