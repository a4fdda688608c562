import { t } from '../../../strings/text.ts';
import { showBaseExplainDialog } from '../../../ui/dialog.tsx';
import type { Capability, FormItemAccountTypePicker } from '../../form/items.ts';
import { isOpenMarginable } from '../../model/account-type.ts';
import { type Entity, getEntity, isQVAU, isQVHK, isQVLX, isTUVO } from '../../model/license.ts';
import { getFormField } from '../../model/oa-model.ts';
import { trackEvent } from '../../model/track.ts';

const offered: Partial<Record<Entity, readonly Capability[]>> = {
  QVTUVO: ['CASH', 'MARGIN'],
  QVAU: ['CASH'],
  QVLX: ['MARGIN'],
};

/** Cash or margin, as the entity offers them. */
export const accountTypeItem = (padding?: string): FormItemAccountTypePicker => ({
  kind: 'accountTypePicker',
  key: 'account_capability',
  value: getFormField('account_capability'),
  accounts: offered[getEntity() ?? 'QVNZ'] ?? ['MARGIN', 'CASH'],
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
