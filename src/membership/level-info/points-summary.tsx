import { listSeparator, wordConnector } from '../../strings/language.ts';
import { t } from '../../strings/text.ts';
import { Picture } from '../../ui/picture.tsx';
import arrow from '../../ui/pictures/ic_base_arrow_right.svg?raw';
import { LevelIcon } from '../art/level-icon.tsx';
import { tiers } from '../art/tiers.ts';
import type { LevelDirection } from '../records.ts';
import { openPointsHistory } from './points-history.tsx';
import styles from './points-summary.module.css';

export function PointsSummary({ direction }: { direction: LevelDirection }) {
  const { user_level: level, growth_score: points, end_time: end } = direction;
  return (
    <section class={styles.summary}>
      <button
        type="button"
        class={styles.points}
        aria-label={`${points ?? ''} ${t('pointsHistoryTitle')}`}
        onClick={() => openPointsHistory('分值点击')}
      >
        <span>{points}</span>
        <Picture svg={arrow} width={16} />
      </button>
      <p class={styles.validity}>
        {level != null && tiers[level - 1] && <LevelIcon level={level} size={22} />}
        {t('validUntil')} {end?.split(' ')[0]}
      </p>
      <div class={styles.parts}>
        <h2>{t('scoreComposition')}</h2>
        <dl>
          <Part name={t('assetPoints')} score={direction.asset_score} />
          <Part name={t('invitationPoints')} score={direction.invite_score} />
          <Part name={t('tradingPoints')} score={direction.trade_score} />
        </dl>
      </div>
      <UpgradeHint direction={direction} />
    </section>
  );
}

const Part = ({ name, score }: { name: string; score: number | null }) => (
  <div>
    <dt>{name}</dt>
    <dd>{score}</dd>
  </div>
);

/** How far it is to the next level, and how many users have fewer points. */
function UpgradeHint({ direction }: { direction: LevelDirection }) {
  const { user_level: level, score_gap: gap, surpass } = direction;
  const isNear = level != null && gap != null && gap >= 0;
  const isAhead = level != null && level >= 2 && level <= tiers.length && surpass != null;
  return (
    <p class={styles.hint}>
      {isNear && t('membershipLevelUpgradeHintP1', gap, level + 1)}
      {isNear && isAhead && listSeparator}
      {isAhead && (
        <>
          {t('membershipLevelUpgradeHintP2')}
          {wordConnector}
          <em>{surpass}</em>
          {wordConnector}
          {t('membershipLevelUpgradeHintP3')}
        </>
      )}
    </p>
  );
}
