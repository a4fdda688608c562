import { t } from '../../strings/text.ts';
import { Picture } from '../../ui/picture.tsx';
import { badge } from './badge.ts';
import { cardBackground } from './card-background.ts';
import { tiers } from './tiers.ts';
import styles from './vip-card.module.css';

/** The card of the VIP programme, with the badge of the highest level. */
export const VipCard = () => (
  <div class={styles.card} aria-hidden="true">
    <Picture svg={cardBackground(tiers.length - 1)} class={styles.background} />
    <Picture svg={badge(tiers.length)} width={172} class={styles.badge} />
    <span class={styles.name}>{t('membershipVipTitle')}</span>
  </div>
);
