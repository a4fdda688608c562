import type { ComponentChildren, CSSProperties } from 'preact';
import type { AnswerKey } from '../model/answers.ts';
import type { FormDataString, IncomeSource, Option } from '../model/option-values.ts';
import type { Validator } from './validators.ts';

/** Outer spaces of an item; without one it has 10 above and below and 20 at its sides. */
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
  /** Tells items of one kind apart, where they hold no answer. */
  name?: string;
  title?: string;
  padding?: string;
}

interface Input<V> extends Item {
  /** The answer that it edits; without one nothing is stored. */
  key?: AnswerKey;
  /** What the store holds when the item is made. */
  value?: V | null;
  validators?: readonly Validator<V | null>[];
  /** Checks again after every change, not only with the whole form. */
  autoValidate?: boolean;
  onChanged?(value: V): void;
}

/** Runs before an edit, which goes ahead when it calls `proceed`. */
type BeforeEdit = (proceed: () => void) => void;

export interface FormItemPrimaryTitle extends Item {
  kind: 'primaryTitle';
  subtitle?: string | null;
  textStyle?: CSSProperties;
  /** Stands on two lines rather than one long one. */
  narrow?: boolean;
  /** False keeps the page's own title from saying where the applicant is. */
  showLocation?: boolean;
  onClickFormField?(): void;
  /** Shows a camera at the end. */
  onClickFormField2?(): void;
}

export interface FormItemPrimaryTitleFoldable extends Item {
  kind: 'foldableTitle';
  folded: boolean;
  onFold(): void;
}

export interface FormItemHint extends Item {
  kind: 'hint';
  /** Stand in place of the title. */
  richTextSpans?: readonly RichTextSpan[];
  titleStyle?: CSSProperties;
  highlight?: boolean;
  highlightColor?: string;
}

export interface FormItemText extends Item {
  kind: 'text';
  textStyle?: CSSProperties;
  /** The text of a picture of `ui/pictures/`. */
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
  /** Each gives the text as it may stand; run when a composition has ended, never during it. */
  inputFormatters?: readonly ((text: string) => string)[];
  maxLength?: number;
  /** True by default. */
  enabled?: boolean;
  showDisableDivider?: boolean;
  alwaysShowTitle?: boolean;
  /** Puts `value` back into the input whenever new items come. */
  resetIfNeedWhenUpdate?: boolean;
  suggestionType?: 'email' | 'address';
  /** Names the section in the event that an edit sends. */
  trackKey?: string;
  hasQuestionMark?: boolean;
  /** The question mark was tapped, or a suggestion picked: then with its value. */
  onClickFormField?(value?: string): void;
  onClickWholePage?(): void;
  onBeforeEdit?: BeforeEdit;
  gainFocus?(): void;
  lostFocus?(): void;
  /** The list of suggestions below the input has grown. */
  onSizeChanged?(): void;
  /** Wraps the field, for instance in a tip. */
  builder?(field: ComponentChildren): ComponentChildren;
}

export interface FormItemPicker<T extends Option = Option> extends Input<T> {
  kind: 'picker';
  /** Asks for the choice; without an answer the value stays. */
  onPick?(current: T | null): Promise<T | null | undefined>;
  /** What the question is about, where only its place shows that: said to who can't see it. */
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

export type Capability = 'CASH' | 'MARGIN';

export interface FormItemAccountTypePicker extends Input<string> {
  kind: 'accountTypePicker';
  /** In their order; a single one is always ticked. */
  accounts: readonly Capability[];
  /** True by default. */
  enabled?: boolean;
  /** Explains the accounts; without it they explain themselves, the ticked one in detail. */
  onExplain?(): void;
}

/** A switch. */
export interface FormItemRadioField extends Input<boolean> {
  kind: 'radioField';
  /** True by default. */
  enabled?: boolean;
  textStyle?: CSSProperties;
  /** At the end the switch stands first and the title flows beside it. */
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
  /** A tap on the chosen answer takes it back. */
  enableCancel?: boolean;
}

export interface FormItemCheckBox extends Input<readonly number[]> {
  kind: 'checkBox';
  /** Texts are valued by their position, options by their server's code. */
  options: readonly (string | Option)[];
  disableValue?: readonly number[];
  /** What stands under each option. */
  itemDetails?: readonly ComponentChildren[];
  /** False: a tick takes the place of the one before. */
  isMultiple?: boolean;
  titleStyle?: CSSProperties;
  itemTextStyle?: CSSProperties;
  isShowLine?: boolean;
  itemHasLine?: boolean;
  imageAtRight?: boolean;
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

/** A percent of null was emptied, one of -1 never entered; both read 0. */
export type IncomeSourceRow = Omit<IncomeSource, 'percent'> & { percent: number | null };

export interface FormItemIncomeSourceField extends Input<readonly IncomeSourceRow[]> {
  kind: 'incomeSourceField';
  key: 'employment_income_source';
  onPick?(current: IncomeSourceRow): Promise<IncomeSourceRow | null | undefined>;
  hasProportion: boolean;
  /** Below 1 there is no limit. */
  maxCount: number;
}

/** A question that is not asked now: nothing is shown, and an earlier answer is taken back. */
export interface FormItemUnasked extends Item {
  kind: 'unasked';
  key?: AnswerKey;
}

/** What tells an item apart from the others of its kind. */
export const nameOf = (item: { key?: AnswerKey; name?: string }) => item.key ?? item.name ?? '';

/** What the applicant answers; its life is told in `field.ts`. */
export type InputItem =
  | FormItemTextField
  | FormItemPicker
  | FormItemNameTypePicker
  | FormItemAccountTypePicker
  | FormItemRadioField
  | FormItemRadioGroup
  | FormItemCheckBox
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
