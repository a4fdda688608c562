import { t } from '../strings/text.ts';
import { Page } from '../ui/page.tsx';

export const OaPage = () => <Page title={t('oaNavTitle')} />;
