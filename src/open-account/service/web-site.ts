import { webSite } from '../../common/corvan-host.ts';
import { getFormField } from '../model/oa-model.ts';

/** The address of a page of the broker's web site. */
const page = (path: string, query: Record<string, string | null | undefined>) => {
  const pairs = Object.entries(query).map(
    ([key, value]) => `${key}=${encodeURIComponent(value ?? '')}`,
  );
  return `${webSite()}${path}?${pairs.join('&')}`;
};

/** Shows how to photograph an identity document. */
export const getIdTypeExampleUrl = (
  idType: string | null,
  issueCountry: string | null,
  region: string | null,
) =>
  page('/accounts/examples/id-card', {
    exIdType: idType,
    exIssueCountry: issueCountry,
    region,
  });

/** Shows how to photograph a proof of address. */
export const getProofExampleUrl = () =>
  page('/accounts/examples/residence', {
    exLicense: getFormField('license'),
    exResCountry: getFormField('live_country')?.country_code,
  });
