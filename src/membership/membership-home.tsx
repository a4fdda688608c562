import { t } from '../strings/text.ts';
import { Page } from '../ui/page.tsx';

export const MembershipHome = () => <Page title={t('membershipTitle')} />;
