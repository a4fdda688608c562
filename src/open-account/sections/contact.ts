import { t } from '../../strings/text.ts';
import { showBaseExplainDialog } from '../../ui/dialog.tsx';
import { textItem } from '../form/builders.ts';
import { type FormItem, type FormItemTextField, FormPadding } from '../form/items.ts';
import {
  isHaveEmailInfo,
  isHavePhoneInfo,
  isNeedEmail,
  userInfo,
} from '../model/loaded/user-info-model.ts';
import { withoutBlanks } from '../model/without-blanks.ts';

/** Asked for only if the login has no e-mail address. */
export const emailItems = (): FormItem[] =>
  isNeedEmail()
    ? [
        textItem('email', t('oaUserEmail'), {
          keyboardType: 'email',
          suggestionType: 'email',
          // keyboards add a space after a word that they suggest
          inputFormatters: [withoutBlanks],
          required: t('oaPleaseInputEmail'),
        }),
      ]
    : [];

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
