import { escapeHtml } from '../../common/escape-html.ts';
import { t } from '../../strings/text.ts';
import { showMessageDialog } from '../../ui/dialog.tsx';
import { entries } from '../../ui/navigator.ts';
import { showToast } from '../../ui/toast.ts';
import { forgetRedemption, type Redemption } from './redemption.ts';

/** The navigator's id of the last dialog. */
let dialog = 0;

/**
 * Tells how a redemption ended: a refusal in a toast if the member is waiting for the answer, all else in a dialog,
 * which stays until it has been read.
 */
export async function tellOutcome(redemption: Redemption, isAwaited = false) {
  const { name, answer } = redemption;
  if (!answer || entries.value.some(({ id }) => id === dialog)) return;
  const { isSuccess, message, data } = answer;
  const refusal = t('scoreMallNotRedeemed', name);
  if (!isSuccess && isAwaited) showToast(message || refusal);
  else {
    const made = data?.isAvatar
      ? t('scoreMallDressAndSelection')
      : t('scoreMallGoToRewardCenter', escapeHtml(name));
    const isRead = isSuccess
      ? showMessageDialog(made, { title: t('scoreMallExchangeSuccess') })
      : showMessageDialog(escapeHtml(message ?? ''), { title: refusal });
    dialog = entries.value.at(-1)!.id;
    await isRead;
  }
  forgetRedemption(redemption);
}
