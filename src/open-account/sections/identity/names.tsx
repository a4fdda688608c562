/*
 * Builds the name questions in two sets: names for Latin letters, chineseNames for the characters
 * with their Latin spelling. The stored name_type decides whether names gives one field or three.
 * prepareNames can preset that type, so it has to run before the items are built for the preset to
 * count. The picker for the type sits on the first field of either layout.
 */
import type { ComponentChildren } from 'preact';
import { t } from '../../../strings/text.ts';
import { textItem, warning } from '../../form/builders.ts';
import { lettersOnly } from '../../form/fields/typing.ts';
import type { FormItem, FormItemNameTypeField } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { CommonMessageTip } from '../../form/tips.tsx';
import { codeOf } from '../../model/country-rules.ts';
import { isLocked, nameTypes } from '../../model/identity-rules.ts';
import { isQVAU, isTUVO } from '../../model/license.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { sameOption } from '../../model/option-values.ts';
import type { SectionStep } from '../section-step.ts';
import { recognisedText } from './recognised.ts';

/**
 * Only the number 1 counts; an unset type gives the name in parts.
 */
const isFullName = () => getFormField('name_type')?.server === 1;

/**
 * Nothing is preset for country 'CHN', and a type that is already stored is kept.
 */
export function prepareNames() {
  if (codeOf('country') !== 'CHN' && !getFormField('name_type'))
    saveFormField('name_type', nameTypes()[0]);
}

/** The name in Latin letters: in one piece or in parts, as the applicant prefers. */
export function names(step: SectionStep): FormItem[] {
  const withTips = isQVAU() || isTUVO();
  // Gives false when there are no tips, and spreading false into the options adds nothing.
  const tip = (message: string) =>
    withTips && {
      builder: (field: ComponentChildren) => (
        <CommonMessageTip message={message}>{field}</CommonMessageTip>
      ),
    };
  // The two conditions are opposites, so just one layout is built. recognisedText is spread last,
  // so its onChanged and onBeforeEdit win over earlier options of the same name.
  return shown(
    [
      isFullName(),
      () =>
        withNameType(
          textItem('chinese_name', t('oaUserFullName'), {
            required: true,
            ...recognisedText('real_name', t('oaUserFullName'), step),
          }),
        ),
    ],
    [
      !isFullName(),
      () => [
        withNameType(
          textItem('oversea1_first_name', t('oaFirstName'), {
            required: true,
            trackKey: '基本信息',
            ...tip(t('idFirstName')),
            ...recognisedText('first_name', t('oaFirstName'), step),
          }),
        ),
        middleName(withTips ? t('middleName') : t('oaMiddleNameIfApplicable'), step),
        textItem('oversea1_last_name', t('oaGivenName'), {
          required: t('oaPleaseInputGivenName'),
          ...tip(t('idLastName')),
          ...recognisedText('last_name', t('oaGivenName'), step),
        }),
      ],
    ],
  );
}

/**
 * Not marked as required, unlike the names on either side of it, since an applicant may have no
 * middle name.
 */
const middleName = (label: string, step: SectionStep) =>
  textItem('oversea1_middle_name', label, {
    autoValidate: false,
    ...recognisedText('middle_initial', label, step),
  });

function withNameType(textField: FormItemNameTypeField['textField']): FormItemNameTypeField {
  const types = nameTypes();
  // Looked up in the list just built, so the picker gets one of its own entries; a stored type
  // that isn't in the list gives null.
  const value = types.find(type => sameOption(type, getFormField('name_type'))) ?? null;
  return {
    kind: 'nameTypeField',
    name: 'FormItemNameTypeField',
    textField,
    picker: { kind: 'nameTypePicker', key: 'name_type', nameTypes: types, value },
  };
}

type ChineseName = 'chinese_name' | 'chinese_first_name' | 'chinese_last_name';
/**
 * The caller works out `fit`. When it is false, chineseNames adds a warning below the fields but
 * no validator.
 */
interface ChineseNames {
  /** The Latin letters match the characters. */
  fit: boolean;
  /** Runs when the focus leaves a name. */
  typed(): void;
}
/** The name in Chinese characters, and surname and given name in Latin letters. */
export function chineseNames({ fit, typed }: ChineseNames): FormItem[] {
  // `extra` comes last and can override the shared options. Each name is locked by its own key,
  // while all three report to the same `typed` callback.
  const name = (key: ChineseName, label: string, extra: Parameters<typeof textItem>[2]) =>
    textItem(key, label, { required: true, enabled: !isLocked(key), lostFocus: typed, ...extra });
  const inLetters = { inputFormatters: [lettersOnly], upperCase: true };
  return [
    name('chinese_name', t('oaUserChineseName'), { trackKey: '基本信息' }),
    name('chinese_first_name', t('oaUserChineseFirstName'), {
      ...inLetters,
      keyboardType: 'name',
    }),
    name('chinese_last_name', t('oaUserChineseSecondName'), {
      ...inLetters,
      keyboardType: 'visiblePassword',
    }),
    ...(fit ? [] : [warning(t('oaUserChineseCheckNameTips'))]),
  ];
}
