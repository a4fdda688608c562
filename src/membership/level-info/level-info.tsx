import { t } from '../../strings/text.ts';
import { Page } from '../../ui/page.tsx';
import { useLoaded } from '../../ui/use-loaded.ts';
import { getLevelDirection } from '../membership-service.ts';
import { LevelRules } from './level-rules.tsx';
import { PointsSummary } from './points-summary.tsx';

/** What the member's points are made of, and the rules behind them. */
export function LevelInfo() {
  const direction = useLoaded(getLevelDirection).value?.data;
  return (
    <Page title={t('membershipLevelInfoTitle')}>
      {direction && (
        <>
          <PointsSummary direction={direction} />
          <LevelRules rules={direction.introduction ?? []} />
        </>
      )}
    </Page>
  );
}
