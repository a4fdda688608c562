import { t } from '../../strings/text.ts';
import { pushScreen } from '../../ui/navigator.ts';
import { Page } from '../../ui/page.tsx';
import { useLoaded } from '../../ui/use-loaded.ts';
import { getGrowthDetail } from '../membership-service.ts';
import { addLevelStat } from '../stats.ts';
import styles from './points-history.module.css';
import { TextTable } from './text-table.tsx';

/** The product codes of the back end, in the order in which they are shown. */
const products = {
  fut: 'membershipProductFutures',
  iopt: 'membershipProductCBBC',
  ipo: 'membershipProductIPO',
  opt: 'membershipProductOptions',
  stk: 'membershipProductStocks',
  war: 'membershipProductSarrants',
  finance: 'membershipProductFinancing',
} as const;

/** The entrance is what the member tapped: the points themselves or a link in the rules. */
export function openPointsHistory(entrance: '分值点击' | '规则展开') {
  pushScreen(() => <PointsHistory />);
  addLevelStat('分值明细入口按钮_点击', { points_entrance_type: entrance });
}

/** Where the member's points come from. */
function PointsHistory() {
  const detail = useLoaded(getGrowthDetail).value?.data;
  const trades = detail?.trade_info ?? {};
  return (
    <Page title={t('pointsHistoryTitle')}>
      {detail && (
        <div class={styles.history}>
          <h2>{t('assetPoints')}</h2>
          <p>{detail.asset_score ?? 0}</p>
          <h2>{t('tradingPoints')}</h2>
          <TextTable
            header={[t('membershipHeaderProduct'), t('membershipHeaderPoints')]}
            rows={Object.entries(products)
              .filter(([code]) => code in trades)
              .map(([code, label]) => [t(label), `${trades[code]?.score ?? 0}`])}
          />
          <h2>{t('invitationPoints')}</h2>
          <p>{detail.invite_score ?? 0}</p>
          <p class={styles.date}>{detail.update_date}</p>
        </div>
      )}
    </Page>
  );
}
