import { t } from '../strings/text.ts';
import { Page } from '../ui/page.tsx';

export const ScoreMallCoinDetail = () => <Page title={t('scoreMallCoinDetail')} />;
