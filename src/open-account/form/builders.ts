import type { CSSProperties } from 'preact';
import { wordConnector } from '../../strings/language.ts';
import { t } from '../../strings/text.ts';
import type { Answer, KeyOf } from '../model/answers.ts';
import { getFormField } from '../model/oa-model.ts';
import {
  asListed,
  type CountryInfo,
  type FormDataString,
  type Option,
  option,
} from '../model/option-values.ts';
import { upperCase } from './fields/typing.ts';
import type {
  FormItemCheckBox,
  FormItemChoiceList,
  FormItemConfirmField,
  FormItemHint,
  FormItemPicker,
  FormItemPrimaryTitle,
  FormItemRadioGroup,
  FormItemSingleCheckBox,
  FormItemTextField,
  RichTextSpan,
} from './items.ts';
import { later } from './later.ts';
import { showCountryPickerDialog } from './pickers/country.tsx';
import type { DateOptions } from './pickers/date.tsx';
import { showSinglePickerDialog } from './pickers/single-choice.tsx';
import {
  colorOf,
  getMediumTextStyle,
  getRegularTextStyle,
  subtitleTextStyle,
} from './text-styles.ts';
import { genuine, lengthRange, required, type Validator } from './validators.ts';

/**
 * Makers of form items. Each reads its value from the store under its key. `extra` overrides any other
 * property of the item; its `validators` are added to the maker's own.
 */
type Extra<I> = Partial<Omit<I, 'kind' | 'key'>>;

export const title = (
  text: string,
  extra: Extra<FormItemPrimaryTitle> = {},
): FormItemPrimaryTitle => ({
  kind: 'primaryTitle',
  name: text,
  title: text,
  ...extra,
});

/** The title of a part of the page. */
export const subtitle = (text: string, extra: Extra<FormItemPrimaryTitle> = {}) =>
  title(text, { textStyle: subtitleTextStyle, ...extra });

export const hint = (text: string, extra: Extra<FormItemHint> = {}): FormItemHint => ({
  kind: 'hint',
  name: text,
  title: text,
  ...extra,
});

/** A highlighted hint in the warning colour. */
export const warning = (text: string) =>
  hint(text, { highlight: true, titleStyle: getMediumTextStyle('warning', 13) });

/** Joins the pieces of a sentence, with blanks where the language has them. */
export const sentence = (...pieces: RichTextSpan[]): RichTextSpan[] =>
  pieces.flatMap((piece, place) => {
    const before = pieces[place - 1]?.text ?? '';
    const isJoined = !before || /[\s("]$/.test(before) || /^[\s,.;:)"]/.test(piece.text);
    return isJoined ? [piece] : [{ text: wordConnector.value }, piece];
  });

/** A text in which a part is a link. */
export function withLink(
  text: string,
  link: string,
  onTap: () => void,
  style: CSSProperties = {},
): RichTextSpan[] {
  const [before = '', after = ''] = text.split(link);
  return [
    { text: before, style },
    { text: link, style: { ...style, color: colorOf('link') }, onTap },
    { text: after, style },
  ];
}

interface TextRules {
  /** The message for an empty text; true makes one with the label. */
  required?: boolean | string;
  /** Refuses filler words like "none". The message names this text, or the label if it is true. */
  genuine?: boolean | string;
  /** The most characters. More can be typed, but are refused. */
  max?: number;
  upperCase?: boolean;
}
type TextExtra = TextRules & Extra<FormItemTextField>;

/** A text, checked when the focus leaves it. */
export const textItem = (
  key: KeyOf<string>,
  label: string,
  extra: TextExtra = {},
): FormItemTextField => ({ key, ...freeText(label, { value: getFormField(key), ...extra }) });

/** A text that is stored by its `onChanged`, or not at all. */
export function freeText(
  label: string,
  { required: needed, genuine: real, max, upperCase: upper, ...extra }: TextExtra = {},
): FormItemTextField {
  const { validators = [], inputFormatters = [] } = extra;
  return {
    kind: 'textField',
    label,
    keyboardType: 'text',
    autoValidate: true,
    ...extra,
    inputFormatters: [...inputFormatters, ...(upper ? [upperCase] : [])],
    validators: [
      ...(needed ? [required(needed === true ? t('oaPleaseInput', label) : needed)] : []),
      ...(real ? [genuine(real === true ? label : real)] : []),
      ...(max ? [lengthRange(0, max, t('oaTooLongTips'))] : []),
      ...validators,
    ],
  };
}

/** A read-only text. */
export const line = (label: string, value: string, extra: Extra<FormItemTextField> = {}) =>
  freeText(label, { name: label, value, enabled: false, ...extra });

/** The keys of answers that are options. */
export type ChoiceKey = KeyOf<Option>;
type PickerExtra<T extends Option> = { optional?: boolean } & Extra<FormItemPicker<T>>;
type Choice<K> = Answer<K> & Option;

const choiceRules = (
  title: string,
  optional: boolean,
  more: readonly Validator<unknown>[] = [],
) => [...(optional ? [] : [required(t('oaPleaseSelect', title))]), ...more];

/** A row that opens a picker. Required unless `optional`. */
export function picker<K extends ChoiceKey>(
  key: K,
  title: string,
  onPick: FormItemPicker<Choice<K>>['onPick'],
  { optional = false, ...extra }: PickerExtra<Choice<K>> = {},
): FormItemPicker<Choice<K>> {
  return {
    kind: 'picker',
    key,
    title,
    value: getFormField(key) as Choice<K> | null,
    ...(onPick && { onPick }),
    ...extra,
    validators: choiceRules(title, optional, extra.validators),
  };
}

/**
 * A picker of one option. A function is called again when the list opens. The answer is shown as the list
 * names it: it may have been given in another language.
 */
export function choice<K extends ChoiceKey>(
  key: K,
  title: string,
  options: readonly Choice<K>[] | (() => readonly Choice<K>[]),
  {
    dialogTitle = t('oaPleaseSelect', title),
    ...extra
  }: { dialogTitle?: string } & PickerExtra<Choice<K>> = {},
): FormItemPicker<Choice<K>> {
  const offered = typeof options === 'function' ? options : () => options;
  const given = getFormField(key) as Choice<K> | null;
  return picker(key, title, current => showSinglePickerDialog(dialogTitle, offered(), current), {
    value: asListed(offered(), given) ?? given,
    ...extra,
  });
}

/** Options of which one is chosen, in a list on the page. Required unless `optional`. */
export const choiceList = <K extends ChoiceKey>(
  key: K,
  title: string,
  options: readonly Choice<K>[],
  {
    optional = false,
    ...extra
  }: { optional?: boolean } & Extra<FormItemChoiceList<Choice<K>>> = {},
): FormItemChoiceList<Choice<K>> => ({
  kind: 'choiceList',
  key,
  title,
  options,
  value: asListed(options, getFormField(key) as Choice<K> | null) ?? null,
  ...extra,
  validators: choiceRules(title, optional, extra.validators),
});

export const country = (
  key: KeyOf<CountryInfo>,
  title: string,
  extra: PickerExtra<CountryInfo> = {},
): FormItemPicker<CountryInfo> =>
  picker(key, title, current => showCountryPickerDialog(current), extra);

/** A date, shown as "yyyy/MM/dd" by default. */
export const date = (
  key: KeyOf<FormDataString>,
  title: string,
  { dateFormat, minDate, ...extra }: DateOptions & PickerExtra<FormDataString> = {},
): FormItemPicker<FormDataString> =>
  picker(
    key,
    title,
    async current => later?.showDatePickerDialog(current, { dateFormat, minDate }),
    extra,
  );

/** A row that leads to another page. Holds no answer. */
export const linkRow = (
  text: string,
  onTap: () => void,
  extra: Extra<FormItemPicker<FormDataString>> = {},
): FormItemPicker<FormDataString> => ({
  kind: 'picker',
  name: text,
  value: option(text),
  hidesTitle: true,
  arrowRight: true,
  textStyle: getRegularTextStyle('B2', 14),
  onPick: async () => onTap() as undefined,
  ...extra,
});

/** Options to tick, at least one unless `optional`. */
export const checkBoxes = (
  key: KeyOf<number[]>,
  title: string,
  options: FormItemCheckBox['options'],
  { optional = false, ...extra }: { optional?: boolean } & Extra<FormItemCheckBox> = {},
): FormItemCheckBox => ({
  kind: 'checkBox',
  key,
  title,
  options,
  value: getFormField(key),
  ...extra,
  validators: choiceRules(title, optional, extra.validators),
});

export const singleCheckBox = (
  key: KeyOf<boolean>,
  title: string,
  extra: Extra<FormItemSingleCheckBox> = {},
): FormItemSingleCheckBox => ({
  kind: 'singleCheckBox',
  key,
  title,
  value: getFormField(key),
  ...extra,
});

/** An agreement to tick. A message makes it required. */
export const confirm = (
  key: KeyOf<boolean> | undefined,
  title: string,
  { message, ...extra }: { message?: string } & Extra<FormItemConfirmField> = {},
): FormItemConfirmField => ({
  kind: 'confirmField',
  ...(key && { key, value: getFormField(key) }),
  title,
  ...extra,
  validators: [...(message ? [required(message)] : []), ...(extra.validators ?? [])],
});

/** Two answers: "Yes" is 0, "No" is 1. */
export const yesNo = (
  key: KeyOf<number>,
  title: string,
  extra: Extra<FormItemRadioGroup> = {},
): FormItemRadioGroup => ({
  kind: 'radioGroup',
  key,
  title,
  firstOption: t('oaYes'),
  secondOption: t('oaNo'),
  value: getFormField(key),
  ...extra,
});
