import type { RefObject } from 'preact';
import { useId, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { numberedText, t } from '../../strings/text.ts';
import { showTopLeftDialog } from '../../ui/dialog.tsx';
import { Picture } from '../../ui/picture.tsx';
import coinHad from '../../ui/pictures/coin_sign.svg?raw';
import frontCoin from '../../ui/pictures/corvan_coin_1.svg?raw';
import backCoin from '../../ui/pictures/corvan_coin_2.svg?raw';
import chestToCome from '../../ui/pictures/day7_check_in.svg?raw';
import chestHad from '../../ui/pictures/day7_check_in_successful.svg?raw';
import light from '../../ui/pictures/light.svg?raw';
import rays from '../../ui/pictures/score_mall_sign_bj.svg?raw';
import panelTop from '../../ui/pictures/score_mall_top_bg.svg?raw';
import { coinWord } from '../coins.tsx';
import { type ScoreSignIn, todayIndex } from '../data/balance.ts';
import { addStat } from '../statistics.ts';
import styles from './check-in-dialog.module.css';

const STATISTIC = '签到成功弹框';

/**
 * Shows the coins of today's check-in. Returns true when they have flown to the balance, which they do only if
 * it is animated.
 */
export async function showCheckInDialog(
  answer: ScoreSignIn,
  animated: boolean,
  balance: RefObject<HTMLElement | null>,
): Promise<boolean> {
  addStat(STATISTIC, '曝光');
  if (answer.sign_in_records.length !== 7) return false;
  return showTopLeftDialog(close => (
    <CheckInDialog answer={answer} animated={animated} balance={balance} close={close} />
  ));
}

interface CheckInDialogProps {
  answer: ScoreSignIn;
  animated: boolean;
  balance: RefObject<HTMLElement | null>;
  close: (landed: boolean) => void;
}

function CheckInDialog({ answer, animated, balance, close }: CheckInDialogProps) {
  const dialog = useRef<HTMLDivElement>(null);
  const coins = useRef<HTMLDivElement>(null);
  const title = useId();
  /** How many pixels below the coins the balance is; null until they fly. */
  const [flight, setFlight] = useState<number | null>(null);
  const today = todayIndex(answer);
  const reward = answer.sign_in_records[today]?.score ?? 0;
  useLayoutEffect(() => dialog.current?.focus({ preventScroll: true }), []);

  const confirm = () => {
    addStat(STATISTIC, '我知道了');
    if (!animated) return close(false);
    const middle = ({ top, height }: DOMRect) => top + height / 2;
    const from = coins.current!.getBoundingClientRect();
    setFlight(middle(balance.current?.getBoundingClientRect() ?? from) - middle(from));
  };

  return (
    <div
      ref={dialog}
      role="dialog"
      aria-modal="true"
      aria-labelledby={title}
      tabIndex={-1}
      data-theme="white"
      class={`${styles.dialog} ${flight === null ? '' : styles.flying}`}
      style={{ '--flight': `${flight}px` }}
    >
      <div class={styles.card}>
        <Picture svg={rays} class={styles.rays} />
        <div class={styles.panel}>
          <Picture svg={panelTop} />
        </div>
        <h2 id={title} class={styles.title}>
          {t('scoreMallCheckInSuccessfully')}
        </h2>
        <p class={styles.reward}>
          <b>+{reward}</b> {coinWord(reward)}
        </p>
        <ol class={styles.days}>
          {answer.sign_in_records.map(({ score }, day) => (
            <Day key={day} day={day} score={score ?? 0} today={today} animated={animated} />
          ))}
        </ol>
        <button type="button" class={styles.button} disabled={flight !== null} onClick={confirm}>
          {t('iKnow')}
        </button>
      </div>
      <div
        ref={coins}
        class={styles.coins}
        onAnimationEnd={({ target }) => {
          if (target === coins.current?.firstElementChild) close(true);
        }}
      >
        <Picture svg={backCoin} class={styles.third} />
        <Picture svg={backCoin} class={styles.second} />
        <Picture svg={frontCoin} class={styles.first} />
      </div>
    </div>
  );
}

interface DayProps {
  /** From 0 to 6. */
  day: number;
  score: number;
  today: number;
  animated: boolean;
}

function Day({ day, score, today, animated }: DayProps) {
  const had = day <= today;
  const isLast = day === 6;
  const icon = isLast ? (had ? chestHad : chestToCome) : had ? coinHad : frontCoin;
  const look = [
    styles.day,
    had && styles.had,
    isLast && styles.last,
    animated && day === today && styles.today,
  ];
  return (
    <li class={look.filter(Boolean).join(' ')} aria-current={day === today ? 'date' : undefined}>
      <Picture svg={icon} width={isLast ? 40 : 26} />
      <b>+{score}</b>
      <span class={styles.label}>{numberedText('corvanCoinCheckin', day + 1)}</span>
      {animated && day === today && <Picture svg={light} class={styles.light} />}
    </li>
  );
}
