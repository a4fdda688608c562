import { t } from '../../strings/text.ts';
import { Picture } from '../../ui/picture.tsx';
import arrow from '../../ui/pictures/ic_base_arrow_right.svg?raw';
import { numberOrDashes, showSignIn } from '../data/balance.ts';
import { HeaderArt } from '../header-art.tsx';
import { BalanceBlock } from './balance-block.tsx';
import { ExpiryNotice } from './expiry-notice.tsx';
import styles from './header.module.css';
import type { Home } from './mall-home-model.ts';

export function Header({ home }: { home: Home }) {
  const expiring = home.scoreExpire.value;
  return (
    <div data-theme="white">
      <HeaderArt />
      {expiring && <ExpiryNotice {...expiring} hide={home.hideScoreExpireTip} />}
      <div ref={home.balance} class={styles.signInfo}>
        <BalanceBlock home={home} />
        <Streak home={home} />
      </div>
    </div>
  );
}

/** How many days in a row the user has checked in; opens the current cycle. */
function Streak({ home }: { home: Home }) {
  const signIn = home.scoreSignIn.value;
  if (!signIn || !showSignIn(signIn)) return null;
  return (
    <button type="button" class={styles.streak} onClick={() => home.openCheckIn()}>
      {t('consecutiveCheckXday', numberOrDashes(home.userSignInfo.value.dration))}
      <Picture svg={arrow} width={10} />
    </button>
  );
}
