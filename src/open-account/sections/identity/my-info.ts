/*
 * Lays out the MyInfo data as form items and opens or closes each by session flags or stored
 * answers. Text items are closed through `enabled`, pickers through picked, which drops their
 * onPick. The address is an exception: it is also open whenever session.isEpMyInfo is set. Issuer
 * and document type are asked only while no MyInfo document type is stored.
 */
import { t } from '../../../strings/text.ts';
import { choice, date, textItem, warning } from '../../form/builders.ts';
import type { FormItem, FormItemPicker } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { genders } from '../../model/identity-rules.ts';
import { getFormField } from '../../model/oa-model.ts';
import { type FormDataString, option } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import { postcode } from '../address/plain.ts';
import { issueCountry } from './issuer.ts';
import { numberItem } from './number.ts';

/** The MyInfo data, to be confirmed. Only what is missing can be filled in. */
export const myInfoItems = (): FormItem[] =>
  shown(
    [
      true,
      () =>
        textItem('my_info_name', t('oaName'), {
          required: t('oaPleaseInputName'),
          enabled: session.isNullMyInfoName,
        }),
    ],
    [
      true,
      () =>
        numberItem('my_info_id_card', t('oaIdNumber'), {
          required: t('oaPleaseInputDocumentNumber'),
          autoValidate: true,
          enabled: session.isNullMyInfoNumber,
        }),
    ],
    [session.isEpMyInfo, passExpiry],
    [
      true,
      () =>
        textItem('my_info_detail', t('oaLiveAddress'), {
          required: t('oaPleaseInputDetailAddress'),
          enabled: session.isNullMyInfoAddress || session.isEpMyInfo,
        }),
    ],
    [session.isNullMyInfoAddress, () => warning(t('oaMyInfoAddressNullTips'))],
    [
      !getFormField('my_info_id_type'),
      () => ({
        kind: 'twinsField',
        name: 'FormItemTwinsField4',
        first: issueCountry(),
        second: documentTypePicker(),
      }),
    ],
    [
      true,
      () => ({
        kind: 'twinsField',
        name: 'FormItemTwinsField5',
        first: birthday(),
        second: gender(),
      }),
    ],
    [true, () => postcode('my_info_zip_code', { enabled: session.isNullMyInfoPostal })],
  );

/**
 * The session flag decides whether the picker opens, not the field's current value, so a date that
 * the applicant picked can still be changed while the flag is set.
 */
const passExpiry = () =>
  picked(
    date('my_info_expiry_date', t('oaIdValidDate'), { minDate: new Date() }),
    session.isNullMyInfoExpiryDate,
  );

/** A picker without `onPick` is read-only. */
const picked = <I extends FormItemPicker<FormDataString>>(
  { onPick, ...item }: I,
  canOpen: boolean,
) => (canOpen && onPick ? { ...item, onPick } : item);

/**
 * Writes the same answer as the type choice in issuer.ts, from the same session.idTypes.
 */
const documentTypePicker = () =>
  choice('oversea1_id_type_model', t('oaIdTypes'), session.idTypes, {
    dialogTitle: t('oaIdTypes'),
  });

/**
 * A told '1990-05-17' is shown as '1990/05/17' and keeps the dashed form as its server value. A
 * missing or empty one sets no value here and leaves the picker open.
 */
function birthday() {
  const told = getFormField('my_info_birthday');
  return picked(
    date('oversea1_birthday', t('oaBirthday'), {
      ...(told && { value: option(told.replaceAll('-', '/'), told) }),
    }),
    !told,
  );
}

/**
 * Null alone means missing: 0 is a real answer, so a plain truth test would reopen the question. 0
 * takes the text of the first option, any other number that of the second, and the told number
 * replaces the option's own server value. This relies on genders() returning the male option
 * first, then the female one.
 */
function gender() {
  const told = getFormField('my_info_gender');
  const [male, female] = genders();
  return picked(
    choice('oversea1_gender', t('oaGender'), genders(), {
      dialogTitle: t('oaGender'),
      ...(told !== null && { value: { ...(told === 0 ? male! : female!), server: told } }),
    }),
    told === null,
  );
}
