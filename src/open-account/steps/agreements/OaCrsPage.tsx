import { openWeb } from '../../../common/open-web.ts';
import { taxPages } from '../../../platform/settings.ts';
import { t } from '../../../strings/text.ts';
import { formStep } from '../../flow/form-step.tsx';
import { hint, line, sentence, title } from '../../form/builders.ts';
import type { FormItem, RichTextSpan } from '../../form/items.ts';
import { getMediumTextStyle, getRegularTextStyle } from '../../form/text-styles.ts';
import { getChineseOrOverseaBirthday } from '../../model/birthday.ts';
import { isQVAU, isQVSG, isTUVO } from '../../model/license.ts';
import { getFormField } from '../../model/oa-model.ts';
import { display, serverOf } from '../../model/option-values.ts';
import { taxAnswer } from '../../model/tax-answer.ts';
import { addressLines, applicantName, nameItems } from '../../sections/tax/applicant-summary.ts';
import {
  certified,
  explained,
  signatureItem,
  signatureLines,
  written,
} from '../../sections/tax/signed-form.ts';
import { homeAddress } from '../../submission/home-address.ts';
import { idNumber } from '../../submission/identity.ts';

/** The self-certification of the tax residence. Opens over the step that asks for it. */
export default formStep({
  title: 'oaCrsForm',
  nextText: () => t('oaAgreeBack'),
  next: step => step.pop(),

  form() {
    const name = applicantName();
    return {
      items: [
        title(t('oaCrsForm'), { textStyle: getMediumTextStyle('B1', 24) }),
        hint(t('oaOecdRules'), { richTextSpans: rules() }),
        ...nameItems(name),
        ...residenceItems(),
        hint('', { richTextSpans: [...declarations(), ...signatureLines(name.full)] }),
        signatureItem(name.full),
      ],
    };
  },
});

const link = (address: string, lines = 0): RichTextSpan => ({
  text: address + '\n'.repeat(lines),
  style: getRegularTextStyle('B5', 12),
  onTap: () => openWeb(address),
});

function rules(): RichTextSpan[] {
  if (isQVSG())
    return [
      ...written(explained, 'oaCrsSgpNote'),
      link(taxPages.crs, 2),
      link(taxPages.singaporeCrs, 1),
    ];
  const isAustralian = isQVAU();
  return [
    ...sentence(
      ...written(explained, isAustralian ? 'oaCrsRule1Au' : 'oaCrsRule1'),
      link(taxPages.taxResidency),
    ),
    ...(isAustralian
      ? written(explained, 'oaCrsRule2Au', 'oaCrsRule3Au')
      : written(explained, 'oaCrsRule2', 'oaCrsRule3')),
  ];
}

function residenceItems(): FormItem[] {
  return [
    ...(isQVSG() ? singaporeItems() : []),
    line(t('oaBirthday'), getChineseOrOverseaBirthday()),
    ...addressLines(),
    line(t('oaTaxAddress'), getFormField('tax_country')?.country ?? ''),
    line(t('oaTaxNumber'), taxNumber()),
  ];
}

const singaporeItems = (): FormItem[] => [
  line(t('oaCrsSgpId'), idNumber() ?? ''),
  line(t('oaCrsSgpPlaceBirth'), getFormField('born_country')?.country ?? ''),
  line(t('oaCrsSgpPostalCode'), `${homeAddress().home_postal ?? ''}`),
];

/** The tax number, or why there is none. */
function taxNumber(): string {
  const { hasNumber, number, reason, description } = taxAnswer();
  if (hasNumber) return number ?? t(isTUVO() ? 'oaNoTaxReasonTuvo' : 'oaNoNeedToFill');
  return (serverOf(reason) === 'other' ? description : display(reason)) || t('oaNoNeedToFill');
}

const declarations = () =>
  isQVSG()
    ? written(explained, 'oaCrsSgpDeclarationSign')
    : [
        ...written(explained, 'oaCrsAgree1', 'oaCrsAgree2', 'oaCrsAgree3'),
        ...written(explained, 'oaCrsAgree4', 'oaCrsAgree5'),
        ...written(certified, 'oaCrsAgree6', 'oaCrsAgree7'),
      ];
