import { formatDateMs } from '../../../common/time.ts';
import { type TextKey, t } from '../../../strings/text.ts';
import { freeText } from '../../form/builders.ts';
import type { FormItem, RichTextSpan } from '../../form/items.ts';
import { getMediumTextStyle } from '../../form/text-styles.ts';
import { sameAs } from '../../form/validators.ts';

/** The text styles of the tax forms: what is certified stands out from what is explained. */
export const explained = getMediumTextStyle('B3', 12);
export const certified = getMediumTextStyle('B1', 14);
export const written = (style: typeof explained, ...keys: TextKey[]): RichTextSpan[] =>
  keys.map(key => ({ text: t(key), style }));

/** The name of the signer, and today's date. */
export const signatureLines = (name: string): RichTextSpan[] => [
  { text: `${t('oaName')}:${name}\n`, style: certified },
  { text: `${t('oaDate')}:${formatDateMs(Date.now())}`, style: certified },
];

/** The signature is the name, typed exactly. */
export const signatureItem = (name: string): FormItem =>
  freeText(t('oaSignName'), {
    name: '填写签名',
    value: name,
    autoValidate: false,
    required: t('oaPleaseInputSignName'),
    validators: [sameAs(name, t('oaPleaseInputSignNameTips'))],
  });
