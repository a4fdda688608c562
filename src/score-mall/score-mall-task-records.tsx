import { t } from '../strings/text.ts';
import { Page } from '../ui/page.tsx';

export const ScoreMallTaskRecords = () => <Page title={t('missionRecord')} />;
