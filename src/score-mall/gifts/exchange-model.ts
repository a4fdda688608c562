import { signal } from '@preact/signals';
import { escapeHtml } from '../../common/escape-html.ts';
import { t } from '../../strings/text.ts';
import { showDialog, showNewDialog } from '../../ui/dialog.tsx';
import { currentPrice, type ShoppingItem, type ShoppingType } from '../data/gift.ts';
import * as service from '../data/service.ts';
import { setScore } from '../score-observer.ts';
import { addStat } from '../statistics.ts';

/** What was wanted is no longer to be had as it was shown. */
const CHANGED = 500107000;
/** No answer, or none that can be read. */
const UNKNOWN = -1;

/** The gifts and the coins of one open exchange page. */
export function createExchange() {
  const shoppingTypes = signal<readonly ShoppingType[]>([]);
  const state = signal<'loading' | 'failed' | 'idle'>('loading');
  /** Below 0 until it is known. */
  const balance = signal(-1);
  /** One gift at a time, whatever becomes of its sheet meanwhile. */
  const redeeming = signal(false);
  /** A gift whose redemption was never answered, and the balance before it. */
  let unsure: { gift: ShoppingItem; before: number } | null = null;

  async function refreshShoppingList() {
    state.value = 'loading';
    const { isSuccess, data } = await service.getShoppingTypeList();
    state.value = isSuccess ? 'idle' : 'failed';
    if (isSuccess) shoppingTypes.value = data ?? [];
  }

  async function refreshUserScore(): Promise<boolean> {
    const { data } = await service.getUserSignInfo();
    if (!data) return false;
    balance.value = data.userScore;
    setScore(data.userScore);
    return true;
  }

  function refresh() {
    refreshShoppingList();
    refreshUserScore();
  }

  async function redeem(gift: ShoppingItem, closeSheet: () => void) {
    const name = gift.name ?? '';
    addStat('兑换商品页', '点击立即兑换', name);
    if ((unsure || balance.value < 0) && !(await settle(closeSheet))) return;
    const title = t('scoreMallExchangeDialogTitle', currentPrice(gift), name);
    const sure = await showNewDialog(title, {
      content: t('scoreMallExchangeTip'),
      negativeText: t('cancel'),
    });
    if (!sure || redeeming.value) return;
    addStat('兑换商品页', '点击确认兑换', name);

    const before = balance.value;
    redeeming.value = true;
    const { isSuccess, code, data } = await service.postShoppingExchange(gift.goodID);
    redeeming.value = false;
    if (isSuccess) return finish(gift, data?.isAvatar === true, closeSheet);
    if (code === CHANGED) {
      closeSheet();
      refresh();
    } else if (code === UNKNOWN) {
      unsure = { gift, before };
      settle(closeSheet);
    }
  }

  /**
   * Learns the balance, and from it what became of a redemption without an answer. True when the next one
   * may begin.
   */
  async function settle(closeSheet: () => void): Promise<boolean> {
    redeeming.value = true;
    const known = await refreshUserScore();
    redeeming.value = false;
    if (!known) return false;
    const last = unsure;
    unsure = null;
    if (!last || balance.value >= last.before) return true;
    finish(last.gift, false, closeSheet);
    return false;
  }

  function finish(gift: ShoppingItem, isAvatar: boolean, closeSheet: () => void) {
    closeSheet();
    refresh();
    const title = t('scoreMallExchangeSuccess');
    if (isAvatar)
      showDialog(t('scoreMallDressAndSelection'), { title, positiveText: t('confirm') });
    else showDialog(t('scoreMallGoToRewardCenter', escapeHtml(gift.name ?? '')), { title });
  }

  refresh();
  return { shoppingTypes, state, balance, redeeming, refresh, redeem };
}
export type Exchange = ReturnType<typeof createExchange>;
