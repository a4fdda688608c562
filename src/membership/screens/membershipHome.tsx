import { useEffect, useState } from 'preact/hooks';
import { t } from '../../strings/text.ts';
import { Banner } from '../../ui/banner.tsx';
import { EmptyView } from '../../ui/empty-view.tsx';
import { onResume } from '../../ui/on-resume.ts';
import { Page } from '../../ui/page.tsx';
import { BANNER_GROUP, createHomeModel } from '../home/home-model.ts';
import { LevelCards } from '../home/level-cards.tsx';
import { LevelDownNotice } from '../home/level-down-notice.tsx';
import { Privileges } from '../home/privileges.tsx';
import { UpgradeGuide } from '../home/upgrade-guide.tsx';
import styles from './membershipHome.module.css';

export default function MembershipHome() {
  const [model] = useState(createHomeModel);
  useEffect(() => onResume(model.load), [model]);
  const banner = model.banner.value;
  return (
    <Page title={t('membershipTitle')}>
      {model.showLevelDownNotice.value && <LevelDownNotice model={model} />}
      {model.memberCenter.value && (
        <>
          <LevelCards model={model} />
          <Privileges model={model} />
          <UpgradeGuide model={model} />
          {banner && (
            <div class={styles.banner}>
              <Banner material={banner} group={BANNER_GROUP} />
            </div>
          )}
        </>
      )}
      {model.isLoadFailed.value && <EmptyView />}
    </Page>
  );
}
