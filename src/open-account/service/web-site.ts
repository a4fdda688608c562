import { webSite } from '../../common/corvan-host.ts';
import { getFormField } from '../model/oa-model.ts';

/** A page of the broker's web site, for the host app's web page. */
const page = (path: string, query: Record<string, string | null | undefined>) => {
  const pairs = Object.entries(query).map(
    ([key, value]) => `${key}=${encodeURIComponent(value ?? '')}`,
  );
  return `${webSite()}${path}?${pairs.join('&')}`;
};

/** What a picture of an identity document should look like. */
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

/** The same for a proof of address. */
export const getProofExampleUrl = () =>
  page('/accounts/examples/residence', {
    exLicense: getFormField('license'),
    exResCountry: getFormField('live_country')?.country_code,
  });
