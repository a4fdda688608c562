import { t } from '../strings/text.ts';
import { Page } from '../ui/page.tsx';

export const ScoreMallHome = () => <Page title={t('corvanCoinCenter')} />;
