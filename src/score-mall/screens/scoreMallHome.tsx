import { type Signal, useComputed, useSignal } from '@preact/signals';
import type { ComponentChildren } from 'preact';
import { useEffect, useMemo } from 'preact/hooks';
import { onActionClick, onPageView } from '../../common/coin-events.ts';
import { openWeb } from '../../common/open-web.ts';
import { onResume } from '../../platform/on-resume.ts';
import { t } from '../../strings/text.ts';
import { Banner } from '../../ui/banner.tsx';
import { useEntry } from '../../ui/layers.tsx';
import { openScreen } from '../../ui/open-screen.tsx';
import { Page } from '../../ui/page.tsx';
import { Pager } from '../../ui/pager.tsx';
import { Picture } from '../../ui/picture.tsx';
import rules from '../../ui/pictures/ic_oa_primary_title_icon.svg?raw';
import { RetryView } from '../../ui/retry-view.tsx';
import { coinText } from '../coins.tsx';
import { Community } from '../home/community.tsx';
import { Header } from '../home/header.tsx';
import { createHome, type Home } from '../home/mall-home-model.ts';
import { TaskList } from '../tasks/task-list.tsx';
import styles from './scoreMallHome.module.css';

export default function ScoreMallHome() {
  const entry = useEntry();
  const home = useMemo(() => createHome(entry?.id ?? 0), []);
  /** The opacity of the bar's colour, from 0 to 255; it grows as the page is scrolled. */
  const barAlpha = useSignal(0);

  useEffect(() => {
    onPageView('鸾币中心页');
    const stop = onResume(home.refresh);
    return () => {
      stop();
      home.leave();
    };
  }, [home]);

  return (
    <Page
      behindBar
      safeArea={false}
      barTheme="white"
      titleWidget={<Title home={home} barAlpha={barAlpha} />}
      barBackground={<BarColour alpha={barAlpha} />}
      actions={<History />}
      class={styles.page}
      onScroll={({ currentTarget }) => {
        const { scrollTop } = currentTarget as HTMLElement;
        barAlpha.value = Math.trunc((255 * Math.min(100, Math.max(0, scrollTop))) / 100);
      }}
    >
      <Body home={home}>
        <Header home={home} />
        <div class={styles.card}>
          <Banners home={home} />
          <Tasks home={home} />
        </div>
        <Community home={home} />
      </Body>
    </Page>
  );
}

const BarColour = ({ alpha }: { alpha: Signal<number> }) => (
  <div class={styles.bar} style={alpha.value ? { opacity: alpha.value / 255 } : undefined} />
);

/** The title, which opens the rules; the balance once the header has been scrolled away. */
function Title({ home, barAlpha }: { home: Home; barAlpha: Signal<number> }) {
  const isOpaque = useComputed(() => barAlpha.value === 255);
  if (isOpaque.value) {
    const { userScore } = home.userSignInfo.value;
    return <h1>{coinText(userScore)}</h1>;
  }
  const title = t('corvanCoinCenter');
  const isLong = title.length > 17;
  const openRules = () => {
    onActionClick('鸾币规则按钮点击');
    openWeb(home.ruleUrl());
  };
  return (
    <h1 class={isLong ? styles.small : styles.large}>
      <button type="button" class={styles.title} onClick={openRules}>
        {title}
        <Picture svg={rules} width={isLong ? 13 : 16} />
      </button>
    </h1>
  );
}

function History() {
  const open = () => {
    onActionClick('鸾币明细按钮点击');
    openScreen('scoreMallCoinDetail');
  };
  return (
    <button type="button" class={styles.history} onClick={open}>
      {t('corvanCoinHistory')}
    </button>
  );
}

const Body = ({ home, children }: { home: Home; children: ComponentChildren }) => (
  <div class={`${styles.body} ${home.scoreExpire.value ? styles.warned : ''}`}>{children}</div>
);

function Banners({ home }: { home: Home }) {
  const banners = home.banners.value;
  if (!banners.length) return null;
  return (
    <div class={styles.banners}>
      <Pager height={83} indicatorTop={68}>
        {banners.map((material, index) => (
          <Banner
            key={material.materialInfo?.materialId ?? index}
            material={material}
            group="corvanCoins"
            height={83}
            onClosed={home.loadBanners}
            onFailed={() => {
              home.banners.value = home.banners.value.filter(each => each !== material);
            }}
          />
        ))}
      </Pager>
    </div>
  );
}

const Tasks = ({ home }: { home: Home }) => (
  <>
    <div class={styles.heading}>
      <h2>{t('messionCenter')}</h2>
      <button type="button" onClick={() => openScreen('scoreMallTaskRecords')}>
        {t('missionRecord')}
      </button>
    </div>
    <TaskList combos={home.taskCombos.value} onClaim={home.claim} />
    {home.taskFailure.value && <RetryView reason={home.taskFailure.value} onRetry={home.refresh} />}
  </>
);
