import { signal } from '@preact/signals';
import { createRef } from 'preact';
import { reasonOf } from '../../common/result.ts';
import { formatDateMs } from '../../common/time.ts';
import { whenUncovered } from '../../ui/navigator.ts';
import { noSignInfo, type ScoreSignIn, showSignIn, type UserSignInfo } from '../data/balance.ts';
import { getUserSignInfo, signIn } from '../data/service.ts';
import { newestAnswer } from '../newest-answer.ts';
import { onScore } from '../score-observer.ts';
import { showCheckInDialog } from './check-in-dialog.tsx';

const DIALOG_DELAY_MS = 50;

/**
 * The balance of one open home and the check-in that adds to it; `entryId` is the home's entry in the navigator.
 * Functions that load return why they failed, or null.
 */
export function createCheckIn(entryId: number) {
  const userSignInfo = signal<UserSignInfo>(noSignInfo);
  const scoreSignIn = signal<ScoreSignIn | null>(null);
  const isCheckInFailed = signal(false);
  /** The balance from which the header counts up; null when it doesn't. */
  const countFrom = signal<number | null>(null);
  /** The element of the balance, to which the coins fly. */
  const balance = createRef<HTMLDivElement>();
  const acceptScore = newestAnswer();
  /** The balance after the check-in, shown once the coins have flown. */
  let afterCheckIn: ReturnType<typeof readSignInfo> | null = null;
  let checkInDay = today();
  let underway: Promise<string | null> | null = null;
  let isWaiting = false;
  let dialogTimer: ReturnType<typeof setTimeout> | undefined;

  async function readSignInfo() {
    const askedAt = performance.now();
    return { askedAt, ...(await getUserSignInfo()) };
  }

  function showSignInfo({ askedAt, data }: Awaited<ReturnType<typeof readSignInfo>>) {
    if (data && acceptScore(askedAt)) userSignInfo.value = data;
  }

  async function refreshUserScore() {
    const answer = await readSignInfo();
    showSignInfo(answer);
    return reasonOf(answer);
  }

  /** The phone's date and the server's: either may change first. */
  function today() {
    return { phone: formatDateMs(Date.now()), server: userSignInfo.value.today };
  }

  function isDue() {
    const { phone, server } = today();
    const isServerDayNew = checkInDay.server !== noSignInfo.today && checkInDay.server !== server;
    return !scoreSignIn.value || checkInDay.phone !== phone || isServerDayNew;
  }

  /** Every visit checks in; only the first of a day brings coins. */
  function checkIn() {
    underway ??= sendCheckIn().finally(() => {
      underway = null;
    });
    return underway;
  }

  async function sendCheckIn() {
    const day = today();
    const answer = await signIn();
    const { data } = answer;
    isCheckInFailed.value = !data;
    // also after a failure: yesterday's check-in must not be shown for today
    scoreSignIn.value = data;
    if (!data) return reasonOf(answer);
    checkInDay = day;
    if (showSignIn(data) && data.before_has_sign_in === false) {
      afterCheckIn = readSignInfo();
      openCheckIn(true);
    }
    return null;
  }

  /** Checks in again after a failure or on another day, once nothing covers the home. */
  async function checkInWhenDue() {
    if (isWaiting || !isDue()) return null;
    isWaiting = true;
    await underway;
    const isThere = await whenUncovered(entryId);
    isWaiting = false;
    return isThere && isDue() ? checkIn() : null;
  }

  /** Shows the days of the check-in, once nothing covers the home: the coins fly to its balance. */
  function openCheckIn(animated = false) {
    clearTimeout(dialogTimer);
    dialogTimer = setTimeout(async () => {
      if (!(await whenUncovered(entryId))) return;
      const answer = scoreSignIn.value;
      if (answer && (await showCheckInDialog(answer, animated, balance))) countUp();
    }, DIALOG_DELAY_MS);
  }

  async function countUp() {
    if (scoreSignIn.value) scoreSignIn.value = { ...scoreSignIn.value, before_has_sign_in: true };
    const answer = await afterCheckIn;
    const before = userSignInfo.value.userScore;
    if (answer) showSignInfo(answer);
    if (before < userSignInfo.value.userScore) countFrom.value = before;
  }

  const stopListening = onScore((userScore, askedAt) => {
    if (acceptScore(askedAt) && userScore !== userSignInfo.value.userScore)
      userSignInfo.value = { ...userSignInfo.value, userScore };
  });

  return {
    userSignInfo,
    scoreSignIn,
    isCheckInFailed,
    countFrom,
    balance,
    refreshUserScore,
    checkIn,
    checkInWhenDue,
    openCheckIn,
    stopListening,
  };
}
