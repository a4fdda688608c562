import { t } from '../../strings/text.ts';
import { textItem } from '../form/builders.ts';
import type { FormItem, FormItemTextField } from '../form/items.ts';
import { isNeedEmail } from '../model/user-info-model.ts';

/** Asked only of a user whose login has no e-mail. */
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
