import { webSite } from '../../../common/corvan-host.ts';
import { openWeb } from '../../../common/open-web.ts';
import { australianSite } from '../../../platform/settings.ts';
import { type TextKey, t } from '../../../strings/text.ts';
import { Button } from '../../../ui/button.tsx';
import { Picture } from '../../../ui/picture.tsx';
import complete from '../../../ui/pictures/ic_oa_complete.svg?raw';
import trust from '../../../ui/pictures/oa_account_trust.svg?raw';
import company from '../../../ui/pictures/oa_accounts_company.svg?raw';
import joint from '../../../ui/pictures/oa_accounts_joint.svg?raw';
import left from '../../../ui/pictures/oa_offer_types_left.svg?raw';
import right from '../../../ui/pictures/oa_offer_types_right.svg?raw';
import { leaveFlow, settleApplication } from '../../flow/leave.ts';
import { defineStep } from '../../flow/step.ts';
import { trackWithTime } from '../../flow/track-with-time.ts';
import { isQVAU } from '../../model/license.ts';
import styles from './complete.module.css';

const SECTION = '审核中';

/** The end of the flow: the application is being reviewed. */
export default defineStep({
  section: SECTION,
  belowBar: true,
  canPop: () => false,
  enter: () => void settleApplication(),
  customerService: { section: SECTION, event: `${SECTION}--` },
  View: () => {
    const isAustralian = isQVAU();
    return (
      <div class={styles.page}>
        <div class={styles.content}>
          <Picture svg={complete} width={185} height={145} />
          <h2>{t('oaProcessAuditing')}</h2>
          <p class={styles.note}>{t(isAustralian ? 'oaCompleteTips' : 'oaVerifyTips')}</p>
          {isAustralian && <OfferedAccounts />}
        </div>
        <Button kind="outline" class={styles.button} onTap={leave}>
          {t('oaClickBack')}
        </Button>
        <Button class={styles.button} onTap={prepareDeposit}>
          {t('oaClickReadyFund')}
        </Button>
      </div>
    );
  },
});

function leave() {
  leaveFlow();
  trackWithTime(SECTION, '返回');
}

function prepareDeposit() {
  trackWithTime(SECTION, '入金准备点击');
  openWeb(`${webSite()}/ams/deposit/intro/detail?deposit_intro=1`);
}

const accounts: [picture: string, name: TextKey][] = [
  [joint, 'auReview2'],
  [company, 'auReview3'],
  [trust, 'auReview4'],
  [trust, 'auReview5'],
];

const OfferedAccounts = () => (
  <section class={styles.offers}>
    <h3>
      <Picture svg={left} width={40} />
      {t('auReview12')}
      <Picture svg={right} width={40} />
    </h3>
    <ul>
      {accounts.map(([picture, name]) => (
        <li key={name}>
          <Picture svg={picture} width={20} height={20} />
          {t(name)}
        </li>
      ))}
    </ul>
    <p>{t('auReview7')}</p>
    <p>
      <button type="button" onClick={() => openWeb(`${australianSite}/help/detail/02773646`)}>
        {t('auReview8')}
      </button>
    </p>
    <p>{t('auReview9')}</p>
  </section>
);
