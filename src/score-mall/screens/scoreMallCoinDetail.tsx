import { useSignal } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { onPageView } from '../../common/coin-events.ts';
import { formatDateMs, NEW_YORK } from '../../common/time.ts';
import { t } from '../../strings/text.ts';
import { Page } from '../../ui/page.tsx';
import { Coins } from '../coins.tsx';
import { getRecords, getUseRecords } from '../data/service.ts';
import { CoinList } from '../history/coin-list.tsx';
import { TabbedPages } from '../tabbed-pages.tsx';
import styles from './scoreMallCoinDetail.module.css';

/** The balance, the coins received and those spent. The balance comes with the list of received ones. */
export default function ScoreMallCoinDetail() {
  const totals = useSignal({ total_score: -1, will_expire_score: 0, will_expire_ts: 0 });
  const selected = useSignal(0);
  useEffect(() => onPageView('鸾币明细页'), []);
  const { total_score, will_expire_score, will_expire_ts } = totals.value;
  return (
    <Page safeArea={false} title={t('scoreMallCoinDetail')} class={styles.page}>
      <div class={styles.screen}>
        <div class={styles.head}>
          <Coins coins={total_score} />
          {will_expire_score > 0 && will_expire_ts > 0 && (
            <p>
              {t(
                'coinExpireTime',
                will_expire_score,
                formatDateMs(will_expire_ts * 1000, 'yyyy-MM-dd', NEW_YORK),
              )}
            </p>
          )}
        </div>
        <div class={styles.card}>
          <TabbedPages
            titles={[t('scoreMallCoinRecord'), t('scoreMallExchangeRecord')]}
            selected={selected}
            page={index =>
              index === 0 ? (
                <CoinList
                  load={getRecords}
                  onPage={page => {
                    totals.value = page;
                  }}
                />
              ) : (
                <CoinList load={getUseRecords} />
              )
            }
          />
        </div>
      </div>
    </Page>
  );
}
