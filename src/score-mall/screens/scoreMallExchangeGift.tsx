import { t } from '../../strings/text.ts';
import { Page } from '../../ui/page.tsx';

export default function ScoreMallExchange() {
  return <Page title={t('scoreMallExchangeGift')} />;
}
