import { t } from '../strings/text.ts';
import { Page } from '../ui/page.tsx';

export const ScoreMallExchange = () => <Page title={t('scoreMallExchangeGift')} />;
