import { t } from '../../../strings/text.ts';
import { showToast } from '../../../ui/toast.ts';
import type { FormItemTextField, InputItem } from '../../form/items.ts';
import { messageOf, required, type Validator } from '../../form/validators.ts';
import type { AnswerKey, KeyOf } from '../../model/answers.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import type { SectionStep } from '../section-step.ts';
import { fillAddress } from './find-parts.ts';
import { addressText } from './plain.ts';

/**
 * An address that is looked up in one line and sent in parts. What is typed stays in the line until its parts
 * are found or filled in. From then on it shows what they say.
 */
export interface AddressInParts {
  /** Null before anything is typed, empty once the line follows its parts. */
  line: KeyOf<string>;
  parts: () => InputItem[];
  inOneLine: () => string;
}
type Address = AddressInParts | undefined;

const isValid = ({ validators, value = null }: InputItem) =>
  !messageOf(validators as readonly Validator<unknown>[], value);

export function prepareWholeLine(address: Address) {
  if (address?.parts().every(isValid)) saveFormField(address.line, '');
}

/** The whole address. A picked suggestion fills in its parts. */
export function wholeLine(
  { line, inOneLine }: AddressInParts,
  step: SectionStep,
  extra?: Partial<FormItemTextField>,
) {
  const isFirst = getFormField(line) === null;
  return addressText([line, 'oaOverseaAddress'], {
    value: getFormField(line) || inOneLine(),
    // the parts are required as soon as there are any
    validators: isFirst ? [required(t('oaPleaseInputDetailAddress'))] : [],
    // a refresh fills an empty line with the old address, in front of what is typed next
    onChanged: text => void (isFirst && text && step.state.form.refresh()),
    suggestionType: 'address',
    onClickFormField: id => void (id && fillAddress(id, line, step)),
    ...extra,
  });
}

/** For a step's `onChange`. */
export function followParts(address: Address, changed: AnswerKey | undefined, step: SectionStep) {
  if (address && changed !== address.line) step.state.form.refresh();
}

/** For a step's `check`: a line that was changed by hand shows its parts again, which are what is sent. */
export function checkWholeLine(address: Address, step: SectionStep) {
  const typed = address && getFormField(address.line);
  if (!typed || typed === address.inOneLine()) return true;
  step.state.form.refresh();
  showToast(t('oaAddressIsInParts'));
  return false;
}
