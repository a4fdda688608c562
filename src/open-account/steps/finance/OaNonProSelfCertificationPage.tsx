/*
 * Shows a questionnaire in which 0 stands for the first option, "yes", and 1 for the second, "no".
 * The answers live in the form fields, and each change rebuilds the form so that the resulting
 * kind of user is worked out again. Leaving stores the answers and pops the step, which returns to
 * the one beneath it.
 */
import { numberedText, t } from '../../../strings/text.ts';
import { formStep } from '../../flow/form-step.tsx';
import { hint, title, yesNo } from '../../form/builders.ts';
import { FormPadding } from '../../form/items.ts';
import { getMediumTextStyle } from '../../form/text-styles.ts';
import { valid } from '../../form/validators.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { questions } from '../../model/options/questionnaire.ts';
import { certified, explained, written } from '../../sections/tax/signed-form.ts';

/** A single "yes" makes a professional user. */
const isProfessional = () => questions.some(question => getFormField(question) === 0);

const heading = { textStyle: getMediumTextStyle('B1', 24) };

/**
 * The questionnaire that identifies professional users of market data. Opens over the step that asks for
 * it.
 */
export default formStep({
  title: 'oaQuestionnaire',

  // The questions without an answer are shown as "no". The result row is disabled because it is
  // derived: one question answered 0 turns its value from 0, the non-professional user, to 1, the
  // professional one. The agreement starts at 0, and its validator rejects any other value.
  form: () => ({
    items: [
      title(t('oaNoneProQuestionnaire'), { ...heading, padding: FormPadding.formTitle }),
      hint(t('oaNoneProQuestionnaireSubtitle'), { titleStyle: explained }),
      title(t('oaNoneProUserDef'), heading),
      hint(t('oaNoneProQuestionnaireSubtitle1'), { richTextSpans: definition() }),
      ...questions.map((question, index) =>
        yesNo(question, numberedText('oaNoneProQuestionnaireQuestion', index + 1), {
          value: getFormField(question) ?? 1,
        }),
      ),
      hint(t('oaNoneProQuestionnaireAgree1'), { titleStyle: certified }),
      yesNo('non_pro_self_cerf', t('oaNoneProQuestionnaireAgree2'), {
        firstOption: t('oaNoneProUser'),
        secondOption: t('oaProUser'),
        value: isProfessional() ? 1 : 0,
        enabled: false,
      }),
      yesNo('non pro self certification question 9', t('oaNoneProQuestionnaireAgree3'), {
        firstOption: t('oaAgree'),
        secondOption: t('oaNotAgree'),
        value: 0,
        validators: [valid(answer => answer === 0, t('oaPleaseSelectAgree'))],
      }),
    ],
  }),
  refreshOn: questions,

  nextText: () => t('oaBackContinue'),
  // The ?? matters here, because || would turn a stored 0, a "yes", into a "no".
  next(step) {
    // stores an untouched "no", too: a later launch finds only stored answers
    for (const question of questions) saveFormField(question, getFormField(question) ?? 1);
    step.pop();
  },
});

/**
 * A function rather than a constant, so that the texts are looked up whenever the form is built
 * and not when the module loads.
 */
const definition = () => [
  ...written(explained, 'oaNoneProQuestionnaireSubtitle1', 'oaNoneProQuestionnaireSubtitle2'),
  ...written(explained, 'oaNoneProQuestionnaireSubtitle3', 'oaNoneProQuestionnaireSubtitle4'),
  ...written(certified, 'oaNoneProQuestionnaireSubtitle5'),
];
