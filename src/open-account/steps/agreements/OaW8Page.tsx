import { openWeb } from '../../../common/open-web.ts';
import { openPdf } from '../../../platform/corvan-trade-plugin.ts';
import { mediaSite, taxPages } from '../../../platform/settings.ts';
import { isChinese } from '../../../strings/language.ts';
import { t } from '../../../strings/text.ts';
import { showBaseExplainDialog } from '../../../ui/dialog.tsx';
import { formStep } from '../../flow/form-step.tsx';
import { hint, line, singleCheckBox, title } from '../../form/builders.ts';
import type { FormItem, RichTextSpan } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { getMediumTextStyle, getRegularTextStyle } from '../../form/text-styles.ts';
import { required, valid } from '../../form/validators.ts';
import { getChineseOrOverseaBirthday } from '../../model/birthday.ts';
import { isTUVO } from '../../model/license.ts';
import { getFormField } from '../../model/oa-model.ts';
import { serverOf } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import { taxAnswer } from '../../model/tax-answer.ts';
import { addressLines, applicantName, nameItems } from '../../sections/tax/applicant-summary.ts';
import {
  certified,
  explained,
  signatureItem,
  signatureLines,
  written,
} from '../../sections/tax/signed-form.ts';

const heading = getMediumTextStyle('B1', 24);
const link = getRegularTextStyle('B5', 12);

/** The US tax form for people who are no US persons. Opens over the step that asks for it. */
export default formStep({
  title: 'oaW8BarTitle',
  closeButton: false,
  nextText: () => t('oaAgreeBack'),
  next: step => step.pop(),

  form() {
    const name = applicantName();
    return {
      items: [
        title(t('oaW8Title'), { textStyle: heading }),
        hint(t('oaW8Form'), { richTextSpans: purpose() }),
        title(t('oaW8Part1'), { textStyle: heading }),
        ...nameItems(name),
        ...identityItems(),
        notUsTaxResident(),
        ...(taxAnswer().hasNumber ? [line(t('oaOverseaTaxId'), taxNumber())] : noTaxNumberItems()),
        line(t('oaW8RefCode'), t('oaNoNeedToFill')),
        title(t('oaW8Part2'), { textStyle: heading }),
        hint(t('oaW8Confirm'), { richTextSpans: treaty() }),
        title(t('oaW8Part3'), { textStyle: heading }),
        hint(t('oaW8Confirm1'), { richTextSpans: certification() }),
        electronicForms(),
        capacityToSign(),
        hint(t('oaW8Agree6'), {
          richTextSpans: [...written(certified, 'oaW8Agree6'), ...signatureLines(name.full)],
        }),
        signatureItem(name.full),
        hint(t('oaSignedByAccountHolder')),
      ],
    };
  },
});

/** Says who needs this form, and who another one. */
function purpose(): RichTextSpan[] {
  const pdf = `${mediaSite}/media/portal-open/W-8BEN-E.pdf`;
  return [
    ...written(explained, 'oaW8Subtitle1'),
    { text: ' W-8BEN-E\n', style: link, onTap: () => openPdf(pdf) },
    ...(isChinese.value ? written(explained, 'oaForm') : []),
    ...written(explained, 'oaW8Subtitle2'),
    { text: t('oaW8FormWebsite'), style: link, onTap: () => openWeb(taxPages.w8ben) },
    ...written(explained, 'oaW8Subtitle3', 'oaW8Subtitle4'),
    ...written(explained, 'oaW8Tips1', 'oaW8Tips2', 'oaW8Tips3', 'oaW8Tips4', 'oaW8Tips5'),
  ];
}

function identityItems(): FormItem[] {
  return [
    line(t('oaW8CountryRegion'), getFormField('country')?.country ?? ''),
    line(t('oaW8DateOfBirth'), getChineseOrOverseaBirthday()),
    ...addressLines(),
    line(t('oaPostAddress'), t('oaNoNeedToFill')),
    line(t('oaUsTaxNo'), t('oaNoNeedToFill')),
  ];
}

const notUsTaxResident = (): FormItem => ({
  kind: 'switch',
  key: '我不是美国的收入税务居民',
  title: t('oaW8NotUsTax'),
  value: true,
  mainAxisAlignment: 'end',
  autoValidate: true,
  validators: [required(t('oaW8ErrorTips'))],
});

const taxNumber = () =>
  taxAnswer().number ?? t(isTUVO() ? 'oaNotLegallyRequired' : 'oaNoNeedToFill');

function noTaxNumberItems(): FormItem[] {
  const { reason, description } = taxAnswer();
  return [
    hint(t('oaOverseaTaxId'), { titleStyle: getMediumTextStyle('B3', 11) }),
    title(t('oaNotLegallyRequired'), {
      textStyle: getMediumTextStyle('B1', 16),
      padding: '0 20px 10px 30px',
      onClickFormField: () =>
        showBaseExplainDialog({ content: t('oaNotLegallyRequiredExplain'), textAlign: 'start' }),
    }),
    ...shown([
      serverOf(reason) === 'other',
      () => hint(description ?? t('oaNoNeedToFill'), { titleStyle: getMediumTextStyle('B3', 16) }),
    ]),
  ];
}

const treaty = (): RichTextSpan[] => [
  ...written(explained, 'oaW8Confirm'),
  {
    text: ` ${getFormField('live_country')?.country ?? ''} `,
    style: getRegularTextStyle('B1', 20),
  },
  ...written(explained, 'oaW8ResidenceDef'),
];

const certification = () => [
  ...written(certified, 'oaW8Confirm1'),
  ...written(explained, 'oaW8Confirm2', 'oaW8Confirm3', 'oaW8Confirm4'),
  ...written(explained, 'oaW8ConfirmA', 'oaW8ConfirmB', 'oaW8ConfirmC'),
  ...written(explained, 'oaW8Agree1', 'oaW8Agree2'),
];

const electronicForms = (): FormItem => ({
  kind: 'radioGroup',
  key: '本人同意所有税务表格均用过电子形式而非纸质形式收集和发送',
  title: t('oaW8Agree4'),
  firstOption: t('oaW8IAgree'),
  secondOption: t('oaW8INotAgree'),
  value: 0,
  validators: [valid(answer => answer === 0, t('oaPleaseSelectAgree'))],
});

/** Stays ticked until the page is reloaded. */
const capacityToSign = () =>
  singleCheckBox('capacityToSign', t('capacityToSign'), {
    value: session.capacityToSignChecked,
    titleTextStyle: getMediumTextStyle('B2', 14),
    onChanged: checked => {
      session.capacityToSignChecked = checked;
    },
    validators: [required(t('agreeContiuneOepnAccount'))],
  });
