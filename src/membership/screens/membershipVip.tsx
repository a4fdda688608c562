import { t } from '../../strings/text.ts';
import { Page } from '../../ui/page.tsx';

export default function MembershipVipHome() {
  return <Page title={t('membershipVipTitle')} />;
}
