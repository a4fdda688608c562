import { t } from '../../strings/text.ts';
import { Page } from '../../ui/page.tsx';

export default function ScoreMallCoinDetail() {
  return <Page title={t('scoreMallCoinDetail')} />;
}
