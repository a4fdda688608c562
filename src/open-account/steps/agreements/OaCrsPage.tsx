import { openWeb } from '../../../common/open-web.ts';
import { taxPages } from '../../../platform/settings.ts';
import { t } from '../../../strings/text.ts';
import { formStep } from '../../flow/form-step.tsx';
import { hint, line, sentence, title } from '../../form/builders.ts';
import type { FormItem, RichTextSpan } from '../../form/items.ts';
import { getMediumTextStyle, getRegularTextStyle } from '../../form/text-styles.ts';
import { getChineseOrOverseaBirthday } from '../../model/birthday.ts';
import { type Entity, isTUVO, ofEntity } from '../../model/license.ts';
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
import { homeFields } from '../../submission/home-fields.ts';
import { idNumber } from '../../submission/identity.ts';

/** The self-certification of the tax residence. Opens over the step that asks for it. */
export default formStep({
  title: 'oaCrsForm',
  nextText: () => t('oaAgreeBack'),
  next: step => step.pop(),

  form() {
    const name = applicantName();
    const { rules, more, declarations } = ofEntity(forms);
    return {
      items: [
        title(t('oaCrsForm'), { textStyle: getMediumTextStyle('B1', 24) }),
        hint(t('oaOecdRules'), { richTextSpans: rules() }),
        ...nameItems(name),
        ...more(),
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

/** The parts in which the forms of the entities differ. */
interface CrsForm {
  rules: () => RichTextSpan[];
  /** Beside birthday, address and tax residence. */
  more: () => FormItem[];
  declarations: () => RichTextSpan[];
}

const usual: CrsForm = {
  rules: () => [
    ...sentence(...written(explained, 'oaCrsRule1'), link(taxPages.taxResidency)),
    ...written(explained, 'oaCrsRule2', 'oaCrsRule3'),
  ],
  more: () => [],
  declarations: () => [
    ...written(explained, 'oaCrsAgree1', 'oaCrsAgree2', 'oaCrsAgree3'),
    ...written(explained, 'oaCrsAgree4', 'oaCrsAgree5'),
    ...written(certified, 'oaCrsAgree6', 'oaCrsAgree7'),
  ],
};

const australian: CrsForm = {
  ...usual,
  rules: () => [
    ...sentence(...written(explained, 'oaCrsRule1Au'), link(taxPages.taxResidency)),
    ...written(explained, 'oaCrsRule2Au', 'oaCrsRule3Au'),
  ],
};

const singaporean: CrsForm = {
  rules: () => [
    ...written(explained, 'oaCrsSgpNote'),
    link(taxPages.crs, 2),
    link(taxPages.singaporeCrs, 1),
  ],
  more: () => [
    line(t('oaCrsSgpId'), idNumber() ?? ''),
    line(t('oaCrsSgpPlaceBirth'), getFormField('born_country')?.country ?? ''),
    line(t('oaCrsSgpPostalCode'), `${homeFields().home_postal ?? ''}`),
  ],
  declarations: () => written(explained, 'oaCrsSgpDeclarationSign'),
};

const forms: Record<Entity, CrsForm> = {
  QVNZ: usual,
  QVTUVO: usual,
  QVAU: australian,
  QVSG: singaporean,
  // the server writes its form
  QVLX: usual,
  // of those who live abroad
  QVHK: usual,
};

const residenceItems = (): FormItem[] => [
  line(t('oaBirthday'), getChineseOrOverseaBirthday()),
  ...addressLines(),
  line(t('oaTaxAddress'), getFormField('tax_country')?.country ?? ''),
  line(t('oaTaxNumber'), taxNumber()),
];

/** The tax number, or why there is none. */
function taxNumber(): string {
  const { hasNumber, number, reason, description } = taxAnswer();
  if (hasNumber) return number ?? t(isTUVO() ? 'oaNoTaxReasonTuvo' : 'oaNoNeedToFill');
  return (serverOf(reason) === 'other' ? description : display(reason)) || t('oaNoNeedToFill');
}
