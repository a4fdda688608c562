import { type TextKey, t } from '../../../strings/text.ts';
import { showBaseExplainDialog } from '../../../ui/dialog.tsx';
import type { FormItemAccountTypePicker } from '../../form/items.ts';
import {
  accountCapability,
  isOpenMarginable,
  offeredAccounts,
} from '../../model/account-capability.ts';
import { type Entity, ofEntity } from '../../model/license.ts';
import { trackEvent } from '../../model/track.ts';

/** Explains the kinds of account; null: needs no explanation. */
const explanations: Record<Entity, TextKey | null> = {
  QVNZ: 'oaTradeTypesTips',
  QVTUVO: null,
  QVAU: 'oaTradeTypesTipsAus',
  QVSG: 'oaTradeTypesTips',
  QVLX: 'oaTradeTypesTipsMargin',
  QVHK: 'oaTradeTypesTipsHk',
};

/** Cash or margin, as the entity offers them. */
export function accountTypeItem(padding?: string): FormItemAccountTypePicker {
  const explanation = ofEntity(explanations);
  return {
    kind: 'accountTypePicker',
    key: 'account_capability',
    value: accountCapability(),
    accounts: offeredAccounts(),
    enabled: isOpenMarginable(),
    ...(explanation && { onExplain: () => explain(explanation) }),
    ...(padding && { padding }),
  };
}

function explain(explanation: TextKey) {
  trackEvent('投资信息', '账号类型问号');
  showBaseExplainDialog({
    title: t('oaSelectOpenAccountType'),
    content: t(explanation),
    buttonText: t('oaIKnow'),
    textAlign: 'start',
  });
}
