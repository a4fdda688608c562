import { t } from '../../strings/text.ts';
import { showToast } from '../../ui/toast.ts';
import type { FormItemTextField } from '../form/items.ts';
import { getMediumTextStyle, getRegularTextStyle } from '../form/text-styles.ts';
import { required, type Validator } from '../form/validators.ts';
import type { AnswerKey } from '../model/answers.ts';

interface LockedText {
  /** The message for an empty value; none by default. */
  message?: string | null;
  validators?: readonly Validator<string | null>[];
}

/** A locked text that was read from a document. A tap explains how to edit it. */
export const lockedText = (
  key: AnswerKey,
  label: string,
  value: string | null,
  { message, validators = [] }: LockedText = {},
): FormItemTextField => ({
  kind: 'textField',
  key,
  label,
  value,
  enabled: false,
  autoValidate: !!message,
  showDisableDivider: true,
  labelStyle: getRegularTextStyle('B3', 14),
  inputStyle: getMediumTextStyle('B2', 14),
  onClickWholePage: () => showToast(t('ocrEditToast')),
  validators: [...(message ? [required(message)] : []), ...validators],
});
