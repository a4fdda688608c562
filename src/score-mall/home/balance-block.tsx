import { useEffect, useState } from 'preact/hooks';
import { onActionClick } from '../../common/coin-events.ts';
import { t } from '../../strings/text.ts';
import { openScreen } from '../../ui/open-screen.tsx';
import { Picture } from '../../ui/picture.tsx';
import gift from '../../ui/pictures/day7_check_in.svg?raw';
import { Coins } from '../coins.tsx';
import styles from './balance-block.module.css';
import { scoreAt, WHOLE_MS } from './count-up.ts';
import type { Home } from './mall-home-model.ts';

const openGifts = (component: string) => () => {
  onActionClick(component);
  openScreen('scoreMallExchangeGift');
};

/** The balance and the button to the gifts, shown once the check-in has succeeded or failed. */
export function BalanceBlock({ home }: { home: Home }) {
  const signIn = home.scoreSignIn.value;
  const from = home.countFrom.value;
  const { userScore } = home.userSignInfo.value;
  if (!signIn && !home.isCheckInFailed.value) return null;
  if (signIn?.can_sign_in && signIn.before_has_sign_in === false)
    return <Balance score={userScore} />;
  if (from === null)
    return (
      <div class={styles.row}>
        <Balance score={userScore} />
        <Gifts />
      </div>
    );
  return (
    <CountUp
      from={from}
      to={userScore}
      onEnd={() => {
        home.countFrom.value = null;
      }}
    />
  );
}

function Balance({ score, class: own }: { score: number; class?: string | undefined }) {
  return (
    <button type="button" class={styles.balance} onClick={openGifts('鸾币余额点击')}>
      <Coins coins={score || -1} class={own} />
    </button>
  );
}

function Gifts({ class: own = '' }: { class?: string | undefined }) {
  return (
    <div class={`${styles.gifts} ${own}`}>
      <button type="button" class={styles.open} onClick={openGifts('redeem_gifts点击')}>
        <Picture svg={gift} width={22} />
        <span class={styles.label}>{t('scoreMallExchangeGift')}</span>
      </button>
    </div>
  );
}

interface CountUpProps {
  from: number;
  to: number;
  onEnd: () => void;
}

/** Counts the balance up; each step draws nothing but this. */
function CountUp({ from, to, onEnd }: CountUpProps) {
  const [score, setScore] = useState(from);
  useEffect(() => {
    const start = performance.now();
    let frame = requestAnimationFrame(function draw(now) {
      const elapsed = now - start;
      setScore(scoreAt(from, to, elapsed));
      if (elapsed < WHOLE_MS) frame = requestAnimationFrame(draw);
      else onEnd();
    });
    return () => cancelAnimationFrame(frame);
  }, []);
  return (
    <div class={styles.row}>
      <Balance score={score} class={styles.pulse} />
      <Gifts class={styles.arriving} />
    </div>
  );
}
