import { t } from '../strings/text.ts';
import { Page } from '../ui/page.tsx';

export const MembershipVipHome = () => <Page title={t('membershipVipTitle')} />;
