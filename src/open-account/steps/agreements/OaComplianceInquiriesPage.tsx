import { t } from '../../../strings/text.ts';
import { afterPaint } from '../../../ui/after-paint.ts';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import { confirm, freeText, subtitle, title } from '../../form/builders.ts';
import type { FormItemPicker, FormItemRadioGroup } from '../../form/items.ts';
import { showSinglePickerDialog } from '../../form/pickers/single-choice.tsx';
import { shown } from '../../form/shown.ts';
import {
  ComplianceInquiry,
  type ComplianceInquiryReason,
  getReason,
  REASONS,
} from '../../model/compliance-inquiry.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { type FormDataString, option } from '../../model/option-values.ts';
import { plainNumber } from '../../model/without-blanks.ts';

const inquiry = () => getFormField('compliance_inquiry') ?? ComplianceInquiry({});
const save = (answers: Partial<ComplianceInquiry>) =>
  saveFormField('compliance_inquiry', { ...inquiry(), ...answers });

/** Questions to applicants of QVNZ whose phone number is from the United States. */
export default formStep({
  section: '更多信息',

  prepare: () => save({}),
  form: step => ({
    title: title(t('moreDetails')),
    main: [subtitle(t('residingUsCurrentAddress')), address(), sameAddress(step)],
    items: shown(
      [true, () => reason(step)],
      [inquiry().phone_number_reason === 'otherReasonSpecify', otherReason],
      [true, () => longStay()],
      [true, () => taxResidence(step)],
      [inquiry().is_us_tax, taxNumber],
    ),
  }),

  wrongEvent: '点击下一步',
  next: step => step.next(),
});

/** Saves answers that other questions depend on. */
function follow(step: FormStepEntry, answers: Partial<ComplianceInquiry>) {
  save(answers);
  step.state.form.refresh();
}

function address() {
  const { residential_address, same_with_id } = inquiry();
  return freeText(t('oaOverseaAddress'), {
    name: 'residential_address',
    value: residential_address,
    enabled: !same_with_id,
    required: !same_with_id,
    // the box below clears it
    resetIfNeedWhenUpdate: true,
    onChanged: residential_address => save({ residential_address }),
  });
}

const sameAddress = (step: FormStepEntry) =>
  confirm(undefined, t('sameAddressIdCard'), {
    name: 'same_with_id',
    value: inquiry().same_with_id,
    onChanged: same_with_id => follow(step, { same_with_id, residential_address: null }),
  });

const reasonOption = (reason: ComplianceInquiryReason) => option(getReason(reason), reason);

const reason = (step: FormStepEntry): FormItemPicker<FormDataString> => ({
  kind: 'picker',
  name: 'phone_number_reason',
  title: t('currentlyChinaReasonUsNumber'),
  value: reasonOption(inquiry().phone_number_reason),
  onPick: current =>
    showSinglePickerDialog(t('plsSelectReason'), REASONS.map(reasonOption), current),
  onChanged({ server }) {
    const phone_number_reason = server as ComplianceInquiryReason;
    const isOther = phone_number_reason === 'otherReasonSpecify';
    follow(step, { phone_number_reason, ...(!isOther && { other_phone_number_reason: null }) });
  },
});

const otherReason = () =>
  freeText(t('oaNoTaxReason2'), {
    name: 'other_phone_number_reason',
    value: inquiry().other_phone_number_reason,
    required: t('oaNoTaxReason2'),
    onChanged: other_phone_number_reason => save({ other_phone_number_reason }),
  });

/** Unlike in `yesNo` the "No" comes first. */
const noYes = (
  name: string,
  question: string,
  value: boolean,
  onChanged: (answer: boolean) => void,
): FormItemRadioGroup => ({
  kind: 'radioGroup',
  name,
  title: question,
  firstOption: t('oaNo'),
  secondOption: t('oaYes'),
  value: value ? 1 : 0,
  onChanged: choice => onChanged(choice === 1),
});

const longStay = () =>
  noYes('over180_day', t('currentlyUsSpent180Days'), inquiry().over180_day, over180_day =>
    save({ over180_day }),
  );

const taxResidence = (step: FormStepEntry) =>
  noYes('is_us_tax', t('currentlyUsTaxNumber'), inquiry().is_us_tax, is_us_tax => {
    follow(step, { is_us_tax, ...(!is_us_tax && { tax_number: null }) });
    if (is_us_tax) afterPaint(step.state.form.scrollToBottom);
  });

const taxNumber = () =>
  freeText(t('plsFillTaxNumber'), {
    name: 'tax_number',
    value: inquiry().tax_number,
    required: t('plsFillTaxNumber'),
    inputFormatters: [plainNumber],
    onChanged: tax_number => save({ tax_number }),
  });
