import { t } from '../../strings/text.ts';
import { Badge } from './badge.tsx';
import { CardBackground } from './card-background.tsx';
import { tiers } from './tiers.ts';
import styles from './vip-card.module.css';

/** The card of the VIP programme: what the highest level's card grows into. */
export const VipCard = () => (
  <div class={styles.card} aria-hidden="true">
    <CardBackground level={tiers.length - 1} />
    <span class={styles.badge}>
      <Badge level={tiers.length} width={172} />
    </span>
    <span class={styles.name}>{t('membershipVipTitle')}</span>
  </div>
);
