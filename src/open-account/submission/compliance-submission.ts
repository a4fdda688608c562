import { configuration } from '../../common/common-model.ts';
import { t } from '../../strings/text.ts';
import { type ComplianceInquiry, getReason } from '../model/compliance-inquiry.ts';
import { isQVNZ } from '../model/license.ts';
import { userInfo } from '../model/loaded/user-info-model.ts';

/** QVNZ asks applicants whose phone number is from the United States. */
const isSupportComplianceInquiry = () => userInfo.telCode === '1' && isQVNZ();

/** Adds the answers to a submission, in the words that the applicant saw. */
export function addServerParam(inquiry: ComplianceInquiry, params: Record<string, unknown>) {
  if (!isSupportComplianceInquiry()) return;
  const yesNo = (answer: boolean) => t(answer ? 'oaYes' : 'oaNo');
  const withMore = (answer: string, more: string | null) =>
    [answer, more?.trim()].filter(Boolean).join('+');
  const answers = [
    inquiry.residential_address?.trim(),
    inquiry.same_with_id && t('sameAddressIdCard'),
    withMore(getReason(inquiry.phone_number_reason), inquiry.other_phone_number_reason),
    yesNo(inquiry.over180_day),
    withMore(yesNo(inquiry.is_us_tax), inquiry.tax_number),
  ].filter(Boolean);
  const entry = {
    template_id: configuration.value?.isTest ? 126 : 67,
    content: { answers: answers.map(value => ({ value })) },
  };
  params.inquiries = [...((params.inquiries as unknown[]) ?? []), entry];
}
