import { bool, optional, type Read, type Reader, record, text } from '../../platform/record.ts';
import { t } from '../../strings/text.ts';

/** Why a phone number of the United States is used. */
export const REASONS = [
  'businessTrip',
  'studyAbroad',
  'familyVisit',
  'travel',
  'otherReasonSpecify',
] as const;
export type ComplianceInquiryReason = (typeof REASONS)[number];

export const getReason = (reason: ComplianceInquiryReason) => t(reason);

const reasonOf: Reader<ComplianceInquiryReason> = (value, where) => {
  const reason = REASONS.find(each => each === (value ?? 'businessTrip'));
  if (!reason) throw new Error(`one of ${REASONS.join(', ')} expected at ${where}`);
  return reason;
};

/** What QVNZ asks applicants whose phone number is from the United States. */
export const ComplianceInquiry = record({
  residential_address: optional(text()),
  /** The residential address is the one on the identity card. */
  same_with_id: bool(false),
  phone_number_reason: reasonOf,
  other_phone_number_reason: optional(text()),
  /** More than 180 days in a row in the United States. */
  over180_day: bool(false),
  is_us_tax: bool(false),
  tax_number: optional(text()),
});
export type ComplianceInquiry = Read<typeof ComplianceInquiry>;
