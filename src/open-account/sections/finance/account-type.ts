import { t } from '../../../strings/text.ts';
import { showBaseExplainDialog } from '../../../ui/dialog.tsx';
import type { FormItemAccountTypePicker } from '../../form/items.ts';
import {
  accountCapability,
  isOpenMarginable,
  offeredAccounts,
} from '../../model/account-capability.ts';
import { isQVAU, isQVHK, isQVLX, isTUVO } from '../../model/license.ts';
import { trackEvent } from '../../model/track.ts';

/** Cash or margin, as the entity offers them. */
export const accountTypeItem = (padding?: string): FormItemAccountTypePicker => ({
  kind: 'accountTypePicker',
  key: 'account_capability',
  value: accountCapability(),
  accounts: offeredAccounts(),
  enabled: isOpenMarginable(),
  ...(!isTUVO() && { onExplain: explain }),
  ...(padding && { padding }),
});

function explain() {
  trackEvent('投资信息', '账号类型问号');
  showBaseExplainDialog({
    title: t('oaSelectOpenAccountType'),
    content: explanation(),
    buttonText: t('oaIKnow'),
    textAlign: 'start',
  });
}

function explanation(): string {
  if (isQVAU()) return t('oaTradeTypesTipsAus');
  if (isQVHK()) return t('oaTradeTypesTipsHk');
  return t(isQVLX() ? 'oaTradeTypesTipsMargin' : 'oaTradeTypesTips');
}
