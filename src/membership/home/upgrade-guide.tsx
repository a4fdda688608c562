import { configuration, isFundamental } from '../../common/common-model.ts';
import { futureHost, regionalWebSite, webSite } from '../../common/corvan-host.ts';
import { openWeb } from '../../common/open-web.ts';
import { t } from '../../strings/text.ts';
import { Picture } from '../../ui/picture.tsx';
import deposit from '../../ui/pictures/membership_to_deposit.svg?raw';
import invite from '../../ui/pictures/membership_to_invite.svg?raw';
import trade from '../../ui/pictures/membership_to_trade.svg?raw';
import { tiers } from '../art/tiers.ts';
import { addHomeStat } from '../stats.ts';
import type { HomeModel } from './membership-home-model.ts';
import styles from './upgrade-guide.module.css';

const tradePage = () => `${webSite()}/J/trade`;

async function invitationPage() {
  if (!isFundamental.value) return `${await futureHost('iCorvan')()}/activity/forapp/invitation`;
  const region = configuration.value?.region ?? '';
  return `${regionalWebSite()}/activity/forapp/invitflow-intl/?template=invite202011&region=${region}`;
}

const ways = [
  { text: 'membershipToDeposit', icon: deposit, stat: '去入金按钮', page: tradePage },
  { text: 'membershipToTrade', icon: trade, stat: '去交易按钮', page: tradePage },
  { text: 'membershipToInvite', icon: invite, stat: '去邀请按钮', page: invitationPage },
] as const;

/** How the member gets more points. */
export function UpgradeGuide({ model }: { model: HomeModel }) {
  const isTop = model.memberCenter.value?.user_level === tiers.length;
  return (
    <section class={styles.guide}>
      <h2 class={styles.title}>
        {t(isTop ? 'membershipKeepLevel' : 'membershipGetMoreToUpgrade')}
      </h2>
      {ways.map(({ text, icon, stat, page }) => (
        <button
          key={text}
          type="button"
          class={styles.way}
          onClick={async () => {
            addHomeStat('升级指南跳转按钮_点击', { upgrade_type: stat });
            openWeb(await page());
          }}
        >
          <Picture svg={icon} width={24} />
          {t(text)}
          <span class={styles.go}>{t('membershipGoUpgrade')}</span>
        </button>
      ))}
    </section>
  );
}
