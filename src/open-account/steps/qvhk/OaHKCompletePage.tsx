import { webSite } from '../../../common/corvan-host.ts';
import {
  closeFlutterPage,
  openWebPage,
  reportError,
} from '../../../platform/corvan-trade-plugin.ts';
import { t } from '../../../strings/text.ts';
import { Picture } from '../../../ui/picture.tsx';
import card from '../../../ui/pictures/ic_oa_hk_complete_card.svg?raw';
import { formStep } from '../../flow/form-step.tsx';
import { settleApplication } from '../../flow/leave.ts';
import { title } from '../../form/builders.ts';
import { FormPadding } from '../../form/items.ts';
import styles from './hk-complete.module.css';

/** The end of the Hong Kong flow: the first deposit proves the identity. */
export default formStep({
  section: '资料审核页',
  canPop: () => false,
  loads: () => void settleApplication(),

  form: () => ({
    title: title(t('oaHkCompleteTitle'), {
      subtitle: t('oaHkCompleteSubtitle'),
      showLocation: false,
    }),
    main: [
      {
        kind: 'customContent',
        name: 'oa_hk_complete_custom_content',
        padding: FormPadding.cardItem,
        content: <DepositCard />,
      },
    ],
  }),

  nextText: () => t('finalStepDeposit'),
  nextEvent: '点击资金明细',
  next: () => void openDeposit(),
});

/** The host answers once its page is closed, and says whether to close the module as well. */
async function openDeposit() {
  const answer = await openWebPage(`${webSite()}/ams/deposit`).catch(reportError);
  if (answer === 'quitWebView') closeFlutterPage().catch(reportError);
}

/** The longest heading that fits into one line in large type. */
const LONGEST_HEADING = 32;

function DepositCard() {
  const heading = t('oaHkCompleteIdentityVerificationByDeposit');
  const isLong = heading.length > LONGEST_HEADING;
  return (
    <>
      <h3 class={`${styles.heading} ${isLong ? styles.long : ''}`}>
        <Picture svg={card} width={25} />
        {heading}
      </h3>
      <p class={styles.detail}>{t('oaHkCompleteIdentityVerificationByDepositDetail')}</p>
    </>
  );
}
