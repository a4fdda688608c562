import { wordConnector } from '../strings/language.ts';
import { t } from '../strings/text.ts';
import styles from './coins.module.css';
import { numberOrDashes } from './data/balance.ts';

export const coinWord = (coins: number) => t(Math.abs(coins) > 1 ? 'coinPlural' : 'coinSingle');

/** Such as "400 Coins". Negative means not loaded yet: shows dashes. */
export const coinText = (coins: number) =>
  `${numberOrDashes(coins)}${wordConnector.value}${coinWord(Math.max(0, coins))}`;

interface CoinsProps {
  coins: number;
  /** Styles the number. */
  class?: string | undefined;
}

/** The large balance in a screen's header. */
export const Coins = ({ coins, class: own }: CoinsProps) => (
  <span class={styles.coins}>
    <b class={own}>{numberOrDashes(coins)}</b> {coinWord(Math.max(0, coins))}
  </span>
);
