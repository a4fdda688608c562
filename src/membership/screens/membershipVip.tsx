import { useLayoutEffect } from 'preact/hooks';
import { onPageView } from '../../common/coin-events.ts';
import { futureHost, webSite } from '../../common/corvan-host.ts';
import { openWeb } from '../../common/open-web.ts';
import { addQueryParam } from '../../common/url.ts';
import { t } from '../../strings/text.ts';
import { openScreen } from '../../ui/open-screen.tsx';
import { Page } from '../../ui/page.tsx';
import { ServerPicture } from '../../ui/server-picture.tsx';
import { useLoaded } from '../../ui/use-loaded.ts';
import { VipCard } from '../art/vip-card.tsx';
import { getVipPrivilege } from '../membership-service.ts';
import type { MemberCenterPrivilegeReward } from '../records.ts';
import styles from './membershipVip.module.css';

/** The VIP programme, dark in every theme. */
export default function MembershipVipHome() {
  useLayoutEffect(() => onPageView('贵宾页'), []);
  const privileges = useLoaded(getVipPrivilege).value?.data?.level_info[0]?.privilege ?? [];
  return (
    <div class={styles.theme} data-theme="blue">
      <Page title={t('membershipVipTitle')}>
        <VipCard />
        <div class={styles.content}>
          {privileges.map(({ name, type, rewards }, index) => (
            <section key={index}>
              <h2>{name}</h2>
              {rewards.map((reward, at) => (
                <Reward key={at} reward={reward} privilegeType={type} />
              ))}
            </section>
          ))}
          <button type="button" class={styles.home} onClick={() => openScreen('membershipHome')}>
            {t('membershipGoToMemberShip')}
          </button>
          <button
            type="button"
            class={styles.details}
            onClick={() => openWeb(`${webSite()}/market/velmora`)}
          >
            {t('membershipCheckDetail')}
          </button>
        </div>
      </Page>
    </div>
  );
}

async function checkNow(privilegeType: string) {
  const page = `${await futureHost('iCorvan')()}/activity/forapp/member/velmora.html`;
  openWeb(addQueryParam(page, { type: privilegeType }));
}

interface RewardProps {
  reward: MemberCenterPrivilegeReward;
  privilegeType: string;
}

const Reward = ({ reward, privilegeType }: RewardProps) => (
  <div class={styles.reward}>
    {reward.img_url && <ServerPicture src={reward.img_url} />}
    <span>{reward.name}</span>
    <button type="button" class={styles.check} onClick={() => checkNow(privilegeType)}>
      {t('membershipCheckNow')}
    </button>
  </div>
);
