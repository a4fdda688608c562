/*
 * Maps the items made for the submission to the field names of the self-certification, with the
 * address joined into one line.
 */
import { applicantName } from '../../sections/tax/applicant-summary.ts';
import { createFormItems } from '../../submission/create-form-items.ts';
import { writtenAddress } from '../../submission/home-fields.ts';

/** The data of the self-certification, the same that the application sends. */
export function certified() {
  const sent = createFormItems();
  const [region, street] = writtenAddress();
  const { id_no, birthday, born_country, home_postal, tax_residence_country } = sent;
  // Empty address parts are dropped before joining: street "1 High St" without a region gives "1
  // High St", with no trailing comma. Whether the reason or the number is included depends on the
  // key being present, not on its value.
  return {
    real_name: sent.real_name ?? applicantName().full,
    id_no,
    birthday,
    born_country,
    home_detail: [street, region].filter(Boolean).join(', '),
    home_postal,
    tax_residence_country,
    ...('tax_identification_reason' in sent
      ? { reason: sent.tax_identification_reason, description: sent.tax_identification_description }
      : { tax_identification_number: sent.tax_identification_number }),
  };
}
