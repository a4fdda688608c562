import { t } from '../../strings/text.ts';
import { Page } from '../../ui/page.tsx';

export default function ScoreMallHome() {
  return <Page title={t('corvanCoinCenter')} />;
}
