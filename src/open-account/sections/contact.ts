import { t } from '../../strings/text.ts';
import { textItem } from '../form/builders.ts';
import type { FormItem, FormItemTextField } from '../form/items.ts';
import { isNeedEmail } from '../model/loaded/user-info-model.ts';

/** Asked for only if the login has no e-mail address. */
export const emailItems = (extra?: Pick<FormItemTextField, 'onSizeChanged'>): FormItem[] =>
  isNeedEmail()
    ? [
        textItem('email', t('oaUserEmail'), {
          keyboardType: 'email',
          suggestionType: 'email',
          required: t('oaPleaseInputEmail'),
          ...extra,
        }),
      ]
    : [];
