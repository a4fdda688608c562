import { signal } from '@preact/signals';
import { createRef } from 'preact';
import { getMaterials, reportError } from '../../platform/corvan-trade-plugin.ts';
import * as db from '../../platform/db-plugin.ts';
import type { StreamPopupMaterial } from '../../platform/materials.ts';
import { t } from '../../strings/text.ts';
import { uncovered } from '../../ui/navigator.ts';
import { showToast } from '../../ui/toast.ts';
import {
  noSignInfo,
  type ScoreExpire,
  type ScoreSignIn,
  showSignIn,
  type UserSignInfo,
} from '../data/balance.ts';
import * as service from '../data/service.ts';
import type { Task, TaskCombo } from '../data/task.ts';
import { onScore } from '../score-observer.ts';
import { showCheckInDialog } from './check-in-dialog.tsx';

const DIALOG_DELAY_MS = 50;
const CLAIMED_DELAY_MS = 3000;
const BANNERS = 'corvanCoins';

const dismissedKey = ({ userUUID }: ScoreExpire) => `score_mall_cancel_expire_tip_${userUUID}`;

/** What one open home shows and does; `entryId` is its place in the navigator's list. */
export function createHome(entryId: number) {
  const userSignInfo = signal<UserSignInfo>(noSignInfo);
  const scoreSignIn = signal<ScoreSignIn | null>(null);
  const taskCombos = signal<readonly TaskCombo[]>([]);
  const banners = signal<readonly StreamPopupMaterial[]>([]);
  /** The coins that the user has still to be told about. */
  const scoreExpire = signal<ScoreExpire | null>(null);
  /** The balance from which the header counts up, null while it stands still. */
  const countFrom = signal<number | null>(null);
  /** Where the balance is drawn, for the coins to fly to. */
  const balance = createRef<HTMLDivElement>();
  let ruleUrl: string | null = null;
  /** The balance after the check-in, held back until the coins have flown. */
  let pending: UserSignInfo | null = null;
  /** Until the next list shows them as claimed, a second tap claims nothing. */
  const claimed = new WeakSet<Task>();

  let dialogTimer: ReturnType<typeof setTimeout> | undefined;
  let left = false;

  async function checkScoreExpireTip() {
    const { data } = await service.getScoreBriefInfo();
    ruleUrl = data?.rule_url ?? null;
    if (!data?.show_toast || data.will_expire_score <= 0) return;
    if ((await db.getInt(dismissedKey(data))) !== data.expire_ts) scoreExpire.value = data;
  }

  function hideScoreExpireTip() {
    const notice = scoreExpire.value;
    if (!notice) return;
    db.setInt(dismissedKey(notice), notice.expire_ts).catch(reportError);
    scoreExpire.value = null;
  }

  async function refreshTaskCombos() {
    const { data } = await service.getTaskCombos();
    if (data) taskCombos.value = data;
  }

  async function loadBanners() {
    banners.value = (await getMaterials(BANNERS).catch(() => null)) ?? [];
  }

  async function refreshUserScore() {
    const { data } = await service.getUserSignInfo();
    if (data) userSignInfo.value = data;
  }

  /** Every visit asks for the day's check-in; only the first of a day has something to celebrate. */
  async function checkIn() {
    await refreshUserScore();
    const { data } = await service.signIn();
    if (!data) return;
    scoreSignIn.value = data;
    if (!showSignIn(data) || data.before_has_sign_in !== false) return;
    openCheckIn(true);
    pending = (await service.getUserSignInfo()).data;
  }

  /** Waits while something lies over the home: the dialog's coins fly to the home's balance. */
  function openCheckIn(animated = false) {
    clearTimeout(dialogTimer);
    dialogTimer = setTimeout(async () => {
      if (!(await uncovered(entryId))) return;
      const answer = scoreSignIn.value;
      if (answer && (await showCheckInDialog(answer, animated, balance))) applyCheckIn();
    }, DIALOG_DELAY_MS);
  }

  function applyCheckIn() {
    if (!pending) return;
    const before = userSignInfo.value.userScore;
    if (scoreSignIn.value) scoreSignIn.value = { ...scoreSignIn.value, before_has_sign_in: true };
    if (before < pending.userScore) countFrom.value = before;
    userSignInfo.value = pending;
    pending = null;
  }

  async function claim(task: Task) {
    if (!task.campaign_number || claimed.has(task)) return;
    claimed.add(task);
    const { code } = await service.postTaskEntry(task);
    if (code !== 0) {
      claimed.delete(task);
      return;
    }
    showToast(t('taskClaimToast'));
    setTimeout(() => {
      if (!left) refreshTaskCombos();
    }, CLAIMED_DELAY_MS);
  }

  checkScoreExpireTip().catch(reportError);
  refreshTaskCombos();
  loadBanners();
  const stopListening = onScore(userScore => {
    if (userScore !== userSignInfo.value.userScore)
      userSignInfo.value = { ...userSignInfo.value, userScore };
  });
  checkIn();

  return {
    userSignInfo,
    scoreSignIn,
    taskCombos,
    banners,
    scoreExpire,
    countFrom,
    balance,
    ruleUrl: () => ruleUrl,
    openCheckIn,
    hideScoreExpireTip,
    claim,
    loadBanners,
    /** What was done outside the module may have changed both. */
    refresh() {
      refreshUserScore();
      refreshTaskCombos();
    },
    leave() {
      left = true;
      stopListening();
    },
  };
}
export type Home = ReturnType<typeof createHome>;
