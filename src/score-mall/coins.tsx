import { wordConnector } from '../strings/language.ts';
import { t } from '../strings/text.ts';
import styles from './coins.module.css';
import { numberOrDashes } from './data/balance.ts';

export const coinWord = (coins: number) => t(Math.abs(coins) > 1 ? 'coinPlural' : 'coinSingle');

/** An amount in one line of text; nobody has less than nothing, so that is one not known yet. */
export const coinText = (coins: number) =>
  `${numberOrDashes(coins)}${wordConnector.value}${coinWord(Math.max(0, coins))}`;

interface CoinsProps {
  coins: number;
  /** Of the number. */
  class?: string | undefined;
}

/** A balance at the head of a screen. */
export const Coins = ({ coins, class: own }: CoinsProps) => (
  <span class={styles.coins}>
    <b class={own}>{numberOrDashes(coins)}</b> {coinWord(Math.max(0, coins))}
  </span>
);
