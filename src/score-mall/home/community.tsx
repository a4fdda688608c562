import { useEffect, useState } from 'preact/hooks';
import { readUntil } from '../../common/back-end.ts';
import { onActionClick, onImpressionExposure } from '../../common/coin-events.ts';
import { t } from '../../strings/text.ts';
import { Picture } from '../../ui/picture.tsx';
import coin from '../../ui/pictures/score_mall_coin_small.svg?raw';
import { ServerPicture } from '../../ui/server-picture.tsx';
import { type CommunityActivityItem, handleJumpTarget } from '../data/community.ts';
import { getCommunityActivity } from '../data/service.ts';
import styles from './community.module.css';
import type { Home } from './mall-home-model.ts';

/** Ways to earn coins in the community. Loaded after the tasks, which people come for; hidden while empty. */
export function Community({ home }: { home: Home }) {
  const isDue = home.areTasksAnswered.value;
  const [items, setItems] = useState<readonly CommunityActivityItem[]>([]);
  useEffect(() => {
    if (!isDue) return;
    const end = new AbortController();
    readUntil(end.signal, getCommunityActivity).then(({ data }) => {
      if (!data?.list.length) return;
      onImpressionExposure();
      setItems(data.list);
    });
    return () => end.abort();
  }, [isDue]);
  if (!items.length) return null;
  return (
    <section class={styles.community}>
      <h2>{t('discussEarnInCommunity')}</h2>
      <p>{t('funChallengesCoins')}</p>
      <div class={styles.tiles}>
        {items.map((item, index) => (
          <Tile key={item.id ?? index} item={item} />
        ))}
      </div>
    </section>
  );
}

function Tile({ item }: { item: CommunityActivityItem }) {
  const { title, backgroundImageUrl, corvanCoinText, afterCorvanCoinText } = item;
  const open = () => {
    handleJumpTarget(item);
    onActionClick('社区鸾币活动入口', { community_activity_name: title ?? '' });
  };
  return (
    <button type="button" class={styles.tile} onClick={open}>
      <span data-theme={backgroundImageUrl && 'white'} class={styles.picture}>
        {backgroundImageUrl && <ServerPicture src={backgroundImageUrl} />}
        <span class={styles.coins}>
          <Picture svg={coin} width={16} />
          <b>{corvanCoinText}</b> {afterCorvanCoinText}
        </span>
      </span>
      <span class={styles.title}>{title}</span>
    </button>
  );
}
