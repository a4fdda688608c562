import { t } from '../../strings/text.ts';
import { Page } from '../../ui/page.tsx';

export default function ScoreMallTaskRecords() {
  return <Page title={t('missionRecord')} />;
}
