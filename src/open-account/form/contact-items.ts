import { t } from '../../strings/text.ts';
import { showBaseExplainDialog } from '../../ui/dialog.tsx';
import { showToast } from '../../ui/toast.ts';
import type { AnswerKey } from '../model/answers.ts';
import { isHaveEmailInfo, isHavePhoneInfo, userInfo } from '../model/loaded/user-info-model.ts';
import { type FormItemTextField, FormPadding } from './items.ts';
import { getMediumTextStyle, getRegularTextStyle } from './text-styles.ts';
import { required, type Validator } from './validators.ts';

/** The login's phone number and e-mail address, which can't be changed here. */
export function contactInfoItems(): FormItemTextField[] {
  const fixed = { kind: 'textField', enabled: false, padding: FormPadding.noTop } as const;
  const items: FormItemTextField[] = [];
  if (isHavePhoneInfo()) {
    items.push({
      ...fixed,
      name: 'base_info_phone',
      label: t('oaUserPhone'),
      value: userInfo.phone,
      hasQuestionMark: true,
      onClickFormField: () =>
        void showBaseExplainDialog({
          content: t('oaBaseInfoPhoneTips'),
          buttonText: t('oaIKnow'),
        }),
    });
  }
  if (isHaveEmailInfo()) {
    items.push({
      ...fixed,
      name: 'base_info_email',
      label: t('oaUserEmail'),
      value: userInfo.email,
    });
  }
  return items;
}

interface NoEditable {
  /** The message for an empty value; none by default. */
  message?: string | null;
  validators?: readonly Validator<string | null>[];
}

/** A locked text that was read from a document. A tap explains how to edit it. */
export const noEditableTextItem = (
  key: AnswerKey,
  label: string,
  value: string | null,
  { message, validators = [] }: NoEditable = {},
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
