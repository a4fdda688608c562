import type { ComponentChildren, CSSProperties } from 'preact';
import type { Capability } from '../model/account-capability.ts';
import type { AnswerKey } from '../model/answers.ts';
import type { FormDataString, IncomeSource, Option } from '../model/option-values.ts';
import type { Validator } from './validators.ts';

/** Paddings of items; "10px 20px" by default. */
export const FormPadding = {
  noPadding: '0',
  cardItem: '10px 15px',
  noTop: '0 20px 10px',
  noBottom: '10px 20px 0',
  noTopAndBottom: '0 20px',
  formTitle: '30px 20px 20px',
};

/** A piece of a text; with `onTap` it is a link. */
export interface RichTextSpan {
  text: string;
  style?: CSSProperties;
  onTap?(): void;
}

interface Item {
  /** Identifies an item without a key among those of its kind. */
  name?: string;
  title?: string;
  padding?: string;
}

interface Input<V> extends Item {
  /** Where the answer is stored; without it nothing is. */
  key?: AnswerKey;
  /** The stored answer, or the one that is presumed. */
  value?: V | null;
  validators?: readonly Validator<V | null>[];
  /** Checks after every change, not only with the whole form. False by default. */
  autoValidate?: boolean;
  onChanged?(value: V): void;
}

/** Runs before an edit, which starts when it calls `proceed`. */
type BeforeEdit = (proceed: () => void) => void;

export interface FormItemPrimaryTitle extends Item {
  kind: 'primaryTitle';
  subtitle?: string | null;
  textStyle?: CSSProperties;
  /** Breaks a long title earlier, into two lines. False by default. */
  narrow?: boolean;
  /** False hides the applicant's location below the title. True by default. */
  showLocation?: boolean;
  onClickFormField?(): void;
  /** Adds a button with a camera. */
  onClickFormField2?(): void;
}

export interface FormItemPrimaryTitleFoldable extends Item {
  kind: 'foldableTitle';
  folded: boolean;
  onFold(): void;
}

export interface FormItemHint extends Item {
  kind: 'hint';
  /** Shown instead of the title. */
  richTextSpans?: readonly RichTextSpan[];
  titleStyle?: CSSProperties;
  highlight?: boolean;
}

export interface FormItemText extends Item {
  kind: 'text';
  textStyle?: CSSProperties;
  /** The SVG text of a file in `ui/pictures/`. */
  icon?: string;
  onClick?(): void;
}

/** A heading with a link at its end. */
export interface FormItemTextDesc extends Item {
  kind: 'textDesc';
  desc?: string;
  titleStyle?: CSSProperties;
  marginTop?: number;
  onClickDesc?(): void;
}

export interface FormItemCustomContent extends Item {
  kind: 'customContent';
  content: ComponentChildren;
}

export type KeyboardType =
  'multiline' | 'text' | 'name' | 'email' | 'number' | 'phone' | 'visiblePassword';

export interface FormItemTextField extends Input<string> {
  kind: 'textField';
  label?: string;
  hintText?: string;
  labelStyle?: CSSProperties;
  inputStyle?: CSSProperties;
  keyboardType?: KeyboardType;
  /** Filter what is typed. While an input method composes, they change the answer, but not the input's text. */
  inputFormatters?: readonly ((text: string) => string)[];
  maxLength?: number;
  /** True by default. */
  enabled?: boolean;
  showDisableDivider?: boolean;
  alwaysShowTitle?: boolean;
  /** New items always replace what was typed with `value`. False by default. */
  resetIfNeedWhenUpdate?: boolean;
  suggestionType?: 'email' | 'address';
  /** The section in the tracking event of an edit; none is sent by default. */
  trackKey?: string;
  hasQuestionMark?: boolean;
  /** Runs on a tap on the question mark, or with the value of a picked suggestion. */
  onClickFormField?(value?: string): void;
  onClickWholePage?(): void;
  onBeforeEdit?: BeforeEdit;
  lostFocus?(): void;
  /** Wraps the field, for instance in a tip. */
  builder?(field: ComponentChildren): ComponentChildren;
}

export interface FormItemPicker<T extends Option = Option> extends Input<T> {
  kind: 'picker';
  /** Opens the picker; undefined keeps the value. Without it the row is read-only. */
  onPick?(current: T | null): Promise<T | null | undefined>;
  /** For screen readers: what the question is about, where only its position shows that. */
  subject?: string;
  textStyle?: CSSProperties;
  /** Where a heading says the same. */
  hidesTitle?: boolean;
  arrowRight?: boolean;
  onBeforeEdit?: BeforeEdit;
  trackKey?: string;
}

/** Two pickers side by side. */
export interface FormItemTwinsField extends Item {
  kind: 'twinsField';
  first: FormItemPicker;
  second: FormItemPicker;
}

export interface FormItemNameTypePicker extends Input<FormDataString> {
  kind: 'nameTypePicker';
  nameTypes: readonly FormDataString[];
}

/** A text field with the kind of name in its corner. */
export interface FormItemNameTypeField extends Item {
  kind: 'nameTypeField';
  textField: FormItemTextField;
  picker: FormItemNameTypePicker;
}

export interface FormItemAccountTypePicker extends Input<string> {
  kind: 'accountTypePicker';
  /** Shown in this order. A single one is always ticked. */
  accounts: readonly Capability[];
  /** True by default. */
  enabled?: boolean;
  /** Explains the accounts. Without it the ticked one shows its details. */
  onExplain?(): void;
}

/** A switch. */
export interface FormItemRadioField extends Input<boolean> {
  kind: 'switch';
  /** True by default. */
  enabled?: boolean;
  textStyle?: CSSProperties;
  /** "end" puts the switch before the title. "start" by default. */
  mainAxisAlignment?: 'start' | 'end';
  onClickFormField?(): void;
}

/** Two answers side by side: 0 and 1, and -1 for neither. */
export interface FormItemRadioGroup extends Input<number> {
  kind: 'radioGroup';
  /** True by default. */
  enabled?: boolean;
  titleStyle?: CSSProperties;
  firstOption: string;
  secondOption: string;
  /** A second tap clears the answer. False by default. */
  enableCancel?: boolean;
}

export interface FormItemCheckBox extends Input<readonly number[]> {
  kind: 'checkBox';
  /** A text's value is its position, an option's its server code. */
  options: readonly (string | Option)[];
  disableValue?: readonly number[];
  /** Shown under each option. */
  itemDetails?: readonly ComponentChildren[];
  /** False allows one tick only. True by default. */
  isMultiple?: boolean;
  titleStyle?: CSSProperties;
  itemTextStyle?: CSSProperties;
  isShowLine?: boolean;
}

/** Options of which one is chosen, in a list on the page. */
export interface FormItemChoiceList<T extends Option = Option> extends Input<T> {
  kind: 'choiceList';
  options: readonly T[];
  onBeforeEdit?: BeforeEdit;
}

export interface FormItemSingleCheckBox extends Input<boolean> {
  kind: 'singleCheckBox';
  titleTextStyle?: CSSProperties;
  /** A warning while it is not ticked. */
  hintText?: string;
}

/** An agreement or a declaration to tick. */
export interface FormItemConfirmField extends Input<boolean> {
  kind: 'confirmField';
  textStyle?: CSSProperties;
  richTextSpans?: readonly RichTextSpan[];
  onClickFormField?(): void;
}

export interface FormItemIncomeSourceField extends Input<readonly IncomeSource[]> {
  kind: 'incomeSourceField';
  key: 'employment_income_source';
  onPick?(current: IncomeSource): Promise<IncomeSource | null | undefined>;
  hasProportion: boolean;
  /** The most rows; 0 for any number. */
  maxCount: number;
}

/** A question that isn't asked now: draws nothing and clears its stored answer. */
interface FormItemUnasked extends Item {
  kind: 'unasked';
  key?: AnswerKey;
}

/** Identifies an item among those of its kind. */
export const nameOf = (item: { key?: AnswerKey; name?: string }) => item.key ?? item.name ?? '';

/** Items that take an answer; see `field.ts`. */
export type InputItem =
  | FormItemTextField
  | FormItemPicker
  | FormItemNameTypePicker
  | FormItemAccountTypePicker
  | FormItemRadioField
  | FormItemRadioGroup
  | FormItemCheckBox
  | FormItemChoiceList
  | FormItemSingleCheckBox
  | FormItemConfirmField
  | FormItemIncomeSourceField;

export type FormItem =
  | InputItem
  | FormItemPrimaryTitle
  | FormItemPrimaryTitleFoldable
  | FormItemHint
  | FormItemText
  | FormItemTextDesc
  | FormItemCustomContent
  | FormItemUnasked
  | FormItemTwinsField
  | FormItemNameTypeField;
