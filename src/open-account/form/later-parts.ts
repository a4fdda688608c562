import { FormAccountTypePicker } from './fields/account-type-picker.tsx';
import { FormCheckBox, FormChoiceList } from './fields/check-boxes.tsx';
import { FormConfirmField } from './fields/confirm-field.tsx';
import { FormIncomeSource } from './fields/income-sources.tsx';
import { FormNameTypeField, FormNameTypePicker, FormTwinsField } from './fields/pairs.tsx';
import { FormRadioGroup } from './fields/radio-group.tsx';
import { FormSingleCheckBox } from './fields/single-check-box.tsx';
import { FormRadioField } from './fields/switch.tsx';
import type { LaterDrawings } from './form-item.tsx';

export { showDatePickerDialog } from './pickers/date.tsx';
export { Suggestions } from './suggestions/suggestions.tsx';

export const drawings: LaterDrawings = {
  twinsField: FormTwinsField,
  nameTypeField: FormNameTypeField,
  nameTypePicker: FormNameTypePicker,
  accountTypePicker: FormAccountTypePicker,
  switch: FormRadioField,
  radioGroup: FormRadioGroup,
  checkBox: FormCheckBox,
  choiceList: FormChoiceList,
  singleCheckBox: FormSingleCheckBox,
  confirmField: FormConfirmField,
  incomeSourceField: FormIncomeSource,
};
