/*
 * Shows a page with a title and no content of its own.
 */
import { t } from '../strings/text.ts';
import { Page } from '../ui/page.tsx';

export const IpoHandSignaturePage = () => <Page title={t('oaNavTitle')} />;
