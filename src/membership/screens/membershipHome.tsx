import { t } from '../../strings/text.ts';
import { Page } from '../../ui/page.tsx';

export default function MembershipHome() {
  return <Page title={t('membershipTitle')} />;
}
