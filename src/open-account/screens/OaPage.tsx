import { t } from '../../strings/text.ts';
import { Page } from '../../ui/page.tsx';

export default function OaPage() {
  return <Page title={t('oaNavTitle')} />;
}
