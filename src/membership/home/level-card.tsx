import { t } from '../../strings/text.ts';
import { Picture } from '../../ui/picture.tsx';
import arrow from '../../ui/pictures/ic_base_arrow_right.svg?raw';
import { badge } from '../art/badge.ts';
import { cardBackground } from '../art/card-background.ts';
import lock from '../art/level-lock.svg?raw';
import { tiers } from '../art/tiers.ts';
import type { MemberCenter } from '../records.ts';
import { type CardInfo, cardInfo } from './card-info.ts';
import styles from './level-card.module.css';

interface LevelCardProps {
  center: MemberCenter;
  /** Counted from 1. */
  level: number;
  /** The member has just reached it: its parts come in one after the other. */
  arrives: boolean;
  /** It is the card after the one that arrives: it comes in as a whole. */
  follows: boolean;
  onTap: () => void;
}

/** The card of one level; the member can open those that they have reached. */
export function LevelCard({ center, level, arrives, follows, onTap }: LevelCardProps) {
  const { metal, ink, isDark } = tiers[level - 1]!;
  const isReached = level <= center.user_level;
  const info = cardInfo(center, level);
  const content = (
    <>
      <Picture svg={cardBackground(level)} class={styles.background} />
      {level === center.user_level && (
        <span class={styles.validity}>
          {t('membershipExpireTime', center.end_time.replaceAll('-', '.'))}
        </span>
      )}
      <span class={styles.name}>
        LV<b>{level}</b>
      </span>
      <Picture svg={badge(level, arrives)} width={120} class={styles.badge} />
      {!isReached && <Picture svg={lock} width={34} class={styles.lock} label={t('labelLocked')} />}
      {info && <Info {...info} isReached={isReached} />}
    </>
  );
  const look = {
    class: [
      styles.card,
      isDark && styles.dark,
      arrives && styles.arriving,
      follows && styles.following,
    ]
      .filter(Boolean)
      .join(' '),
    style: { '--ink': ink, '--metal': metal[1], '--metal-deep': metal[2] },
  };
  return isReached ? (
    <button type="button" {...look} onClick={onTap}>
      {content}
    </button>
  ) : (
    <div {...look}>{content}</div>
  );
}

function Info({ text, progress, isReached }: CardInfo & { isReached: boolean }) {
  return (
    <span class={styles.info}>
      {progress && (
        <span class={styles.track}>
          <span
            class={progress.isBelowLevel ? styles.missing : styles.done}
            style={{ '--done': progress.isBelowLevel ? 0.04 : progress.points / progress.target }}
          />
        </span>
      )}
      {progress && (
        <span class={styles.points}>
          <b>{progress.points}</b>/{progress.target}
        </span>
      )}
      <span class={isReached ? styles.leading : undefined}>
        {text}
        {isReached && <Picture svg={arrow} width={8} class={styles.arrow} />}
      </span>
    </span>
  );
}
