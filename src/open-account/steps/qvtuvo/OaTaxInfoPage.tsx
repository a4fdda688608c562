/*
 * Builds a form of tax answer, regulatory declarations and a box for the terms, and guards the
 * submission behind it. The box and the check in `next` use the same key and the same stored
 * agreement ids, so a consent given for other ids doesn't count. Changes to the answers go through
 * `followTax`. On "Next" the consent is tested first, then the tax number is checked remotely, and
 * only then is the application finished.
 */
import { t } from '../../../strings/text.ts';
import { showToast } from '../../../ui/toast.ts';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import { confirm, hint, line, linkRow, subtitle, title, withLink } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { getMediumTextStyle } from '../../form/text-styles.ts';
import { consentTo, isAccepted } from '../../model/consents.ts';
import { codeOf } from '../../model/country-rules.ts';
import { getFormField } from '../../model/oa-model.ts';
import { display } from '../../model/option-values.ts';
import { regulatoryKeys } from '../../model/options/regulatory-declarations.ts';
import { session } from '../../model/session.ts';
import { isTaxAnswered, taxAnswer } from '../../model/tax-answer.ts';
import { loadAgreements } from '../../sections/agreements.ts';
import { regulatoryItems } from '../../sections/finance/regulatory.ts';
import { followTax, taxAnswerItems, taxFormRow, taxSwitch } from '../../sections/tax/tax-number.ts';
import { finishApplication } from '../../sending/submit.ts';
import { checkTaxNumber } from '../../service/identity-operations.ts';

const ACCEPTED = 'OA_FORM_REGULATORY_NZ_CHECKED';
/**
 * Read anew on each call, so the box and `next` compare the consent with the ids stored at that
 * moment.
 */
const shownTerms = () => getFormField('agreement_ids') ?? '';

/** Taxes, declarations and terms. "Next" submits the application. */
export default formStep({
  section: '税务规管信息',

  // loads the terms that the box accepts, once: no page that opens over this one changes them
  loads: step => (step.state.isReady.peek() ? undefined : loadAgreements(step)),

  // The tax country row depends on the session flag for a skipped country page. The number is
  // optional here, so having none doesn't by itself stop the form.
  form: step => ({
    title: title(t('oaTaxInformationTitle'), { subtitle: t('taxResifencyInformation') }),
    main: [
      ...shown([session.noSelectCountryPage, taxCountry]),
      hint(t('irdNumberFaster')),
      taxSwitch(t('irdNumber')),
      ...taxAnswerItems({
        label: t('irdNumber'),
        number: { required: false },
        section: '资产信息',
      }),
    ],
    items: [
      taxForm('W-8BEN', step),
      taxForm('CRS', step),
      subtitle(t('regulatoryInformation'), { textStyle: getMediumTextStyle('B1', 18) }),
      ...regulatoryItems(),
      hint(t('tuvoInvestmentExperience12')),
      terms(step),
      linkRow(t('oaNonProfessionalForm'), () => step.push('OaNonProSelfCertificationPage')),
      hint(t('oaOccupationTips')),
    ],
  }),
  refreshOn: regulatoryKeys,
  onChange: (key, step) => followTax(key, step.state.form),

  nextText: () => t('oaAgreementButtonTextTuvo'),
  async next(step) {
    // Comes before the tax check, so a missing consent costs no request. The box is near the end
    // of the form, hence the scroll down before the message.
    if (!isAccepted(ACCEPTED, shownTerms())) {
      step.state.form.scrollToBottom();
      return showToast(t('checkRelevantTerms'));
    }
    // One after the other: the submission must not start until the check has answered, and a false
    // answer leaves the applicant on this page.
    if (await isNumberRight(step)) await finishApplication(step);
  },
});

const taxCountry = () =>
  line(t('oaTaxCountry'), display(getFormField('tax_country')), { name: 'tax_country' });

/** The forms open without a tax number, but not without a reason for having none. */
const taxForm = (form: 'W-8BEN' | 'CRS', { push }: FormStepEntry) =>
  taxFormRow(
    form,
    () => taxAnswer().hasNumber || isTaxAnswered(),
    () => push(form === 'CRS' ? 'OaCrsPage' : 'OaW8Page'),
    'oaPleaseInputTaxNumberTuvo',
  );

/**
 * The consent is tied to the ids shown now. The link inside the label opens the agreements without
 * leaving this step.
 */
const terms = ({ push }: FormStepEntry): FormItem =>
  confirm(ACCEPTED, t('taxDisclosuresTerms'), {
    ...consentTo(ACCEPTED, shownTerms()),
    richTextSpans: withLink(t('taxDisclosuresTerms'), t('taxDisclosuresTermsConditionsLink'), () =>
      push('OaAgreementPage'),
    ),
  });

/** Shorter numbers aren't checked. */
const LEAST_CHECKED = 6;

/**
 * Tells whether the application may go on, which also holds for a number that wasn't checked.
 */
async function isNumberRight({ load }: FormStepEntry): Promise<boolean> {
  const { number } = taxAnswer();
  // '12345' has five characters and passes unchecked, while '123456' goes to the service.
  if (!number || number.length < LEAST_CHECKED) return true;
  const reply = await load(
    () => checkTaxNumber(codeOf('tax_country'), number, getFormField('license')),
    'toast',
  );
  // This message is only for a number that was answered and turned down. A failed request is left
  // to the 'toast' mode of `load`.
  if (reply.isSuccess && !reply.data?.passed) showToast(t('oaTaxInformationCheckWrong'));
  // Only an explicit true passes, so a failed request or a reply without data stops the submission
  // too.
  return reply.data?.passed === true;
}
