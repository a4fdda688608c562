import { t } from '../../strings/text.ts';
import { ServerPicture } from '../../ui/server-picture.tsx';
import { coinText } from '../coins.tsx';
import {
  amountText,
  currentPrice,
  isSoldOut,
  type ShoppingItem,
  type ShoppingType,
} from '../data/gift.ts';
import { addStat } from '../statistics.ts';
import type { Exchange } from './exchange-model.ts';
import styles from './gift-list.module.css';
import { showGift } from './gift-sheet.tsx';
import { RestockClock } from './restock-clock.tsx';

/** The gifts of one category, one or two in a row. */
export function GiftList({ type, exchange }: { type: ShoppingType; exchange: Exchange }) {
  const { goods, updateTime, displayLimit } = type;
  if (!goods.length) return null;
  return (
    <div class={styles.list}>
      {updateTime ? <RestockClock update={updateTime * 1000} /> : null}
      <div class={displayLimit === 1 ? styles.rows : styles.grid}>
        {goods.map((gift, index) => (
          <Card key={gift.goodID || index} gift={gift} exchange={exchange} />
        ))}
      </div>
    </div>
  );
}

const SoldOutStamp = () => (
  <svg viewBox="0 0 64 64" class={styles.stamp} aria-hidden="true">
    <g transform="rotate(-16 32 32)">
      <circle cx="32" cy="32" r="29" />
      <circle cx="32" cy="32" r="24.5" stroke-width="1" stroke-dasharray="2 3" />
      <path d="M3 23h58v18H3z" />
      <text x="32" y="32" dy=".35em">
        {t('scoreMallSoldOut')}
      </text>
    </g>
  </svg>
);

function Card({ gift, exchange }: { gift: ShoppingItem; exchange: Exchange }) {
  const gone = isSoldOut(gift);
  const open = () => {
    addStat('兑换商品页', '点击奖品', gift.name);
    showGift(gift, exchange);
  };
  return (
    <button type="button" class={`${styles.card} ${gone ? styles.gone : ''}`} onClick={open}>
      <span class={styles.picture}>{gift.image && <ServerPicture src={gift.image} />}</span>
      <span class={styles.name}>{gift.name}</span>
      <b class={styles.price}>{coinText(currentPrice(gift))}</b>
      <span class={styles.amount}>{amountText(gift)}</span>
      {gone && <SoldOutStamp />}
    </button>
  );
}
