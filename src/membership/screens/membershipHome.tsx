import { useEffect, useState } from 'preact/hooks';
import { onResume } from '../../platform/on-resume.ts';
import { t } from '../../strings/text.ts';
import { Banner } from '../../ui/banner.tsx';
import { EmptyView } from '../../ui/empty-view.tsx';
import { Page } from '../../ui/page.tsx';
import { LevelCards } from '../home/level-cards.tsx';
import { LevelDownNotice } from '../home/level-down-notice.tsx';
import { BANNER_GROUP, createHomeModel } from '../home/membership-home-model.ts';
import { Privileges } from '../home/privileges.tsx';
import { UpgradeGuide } from '../home/upgrade-guide.tsx';
import styles from './membershipHome.module.css';

export default function MembershipHome() {
  const [model] = useState(createHomeModel);
  useEffect(() => {
    const stop = onResume(model.load);
    return () => {
      stop();
      model.leave();
    };
  }, [model]);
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
