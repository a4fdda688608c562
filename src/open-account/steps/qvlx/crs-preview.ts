/*
 * Fetches the self-certification as HTML for the applicant's present answers and opens it in a web
 * page of the host. The answers come from the items made for the submission, with name and address
 * added from the applicant's summary.
 */
import { openWebPageWithHtmlText } from '../../../platform/corvan-trade-plugin.ts';
import type { StackEntry } from '../../flow/stack.ts';
import { applicantAddress, applicantName } from '../../sections/applicant-summary.ts';
import { withData } from '../../service/auth-response.ts';
import { agreementPreview } from '../../service/reference-operations.ts';
import { createFormItems } from '../../submission/create-form-items.ts';

/** The self-certification as the server writes it. It holds what was typed: only the host shows it. */
export async function showCrsPreview({ load }: Pick<StackEntry, 'load'>) {
  // certified() runs inside the closure, so the answers are gathered when load calls it.
  const preview = async () => withData(await agreementPreview('lx_crs', certified()));
  const { data } = await load(preview, 'toast');
  // Nothing opens if the load brought no data or an empty text.
  if (data) openWebPageWithHtmlText(data);
}

/** What the application sends is what the applicant certifies. */
function certified() {
  const sent = createFormItems();
  const [region, street] = applicantAddress();
  const { id_no, birthday, born_country, home_postal, tax_residence_country } = sent;
  // A present reason key, even with an empty value, leaves the tax number out.
  return {
    real_name: applicantName().full,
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
