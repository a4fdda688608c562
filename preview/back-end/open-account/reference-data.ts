/*
 * Serves the lists and texts that fill the application forms. Each operation takes what it needs
 * from the query, mostly language, licence or country, and passes it to the offers, countries or
 * areas, wrapping the result as a success. Nothing is kept between calls. The agreements differ:
 * they answer with a whole HTML page instead of the JSON envelope.
 */
import type { Operation } from '../routes.ts';
import { ausStates, chineseAreas, hkDistricts } from './areas.ts';
import { countryGroups, countryName } from './countries.ts';
import { refusal, success } from './envelope.ts';
import * as offers from './offers.ts';

/**
 * The last part of the path becomes the heading, so one function serves both agreement routes.
 */
const agreement: Operation = ({ path }) =>
  new Response(`<h1>Agreement ${path.split('/').at(-1)}</h1><p>For the preview only.</p>`, {
    headers: { 'Content-Type': 'text/html; charset=utf-8' },
  });

/** New Zealand, Hong Kong or, north of it, Shenzhen. */
function countryAt({ latitude }: Record<string, string>) {
  // A missing latitude turns into NaN, which fails both comparisons and ends as CHN. The account
  // check therefore tests that a latitude was given before it asks for the country.
  if (Number(latitude) < 0) return 'NZL';
  // For example, 22.3 gives HKG and 22.6 gives CHN.
  return Number(latitude) < 22.5 ? 'HKG' : 'CHN';
}

/** What the forms offer. */
export const referenceData: Record<string, Operation> = {
  'GET /infobase/api/v1/static/field/country_account': ({ query }) =>
    success(countryGroups(query.lang!)),
  'GET /infobase/api/v1/static/id_type': ({ query }) =>
    success(offers.certificateTypes(query, query.lang!)),
  'GET /infobase/api/v1/static/id_type/info': () => success({ pic_demo: 'examples/id-card' }),
  'GET /infobase/api/v1/enum': ({ query }) => success(offers.industryList(query.lang!)),
  'GET /api/v1/account/field/area': () => success(chineseAreas),
  'GET /api/v1/account/field/state_aus': () => success(ausStates),
  'GET /api/v1/account/field/district_hk': () => success(hkDistricts),
  'GET /api/v1/location': ({ query }) => {
    // Kept in a variable because the answer needs both the code and the name made from it.
    const country_code = countryAt(query);
    return success({ country: countryName(country_code, query.lang!), country_code });
  },

  'GET /api/v1/account/available': ({ query }) =>
    query.latitude && countryAt(query) === 'CHN'
      ? refusal(14021, 'Accounts cannot be opened from mainland China')
      : success(offers.accountTypes(query.legal_residence_country ?? '', query.lang!)),
  'GET /api/v1/account/field/account_open_config': () => success({ driving_number: true }),
  'GET /api/v1/individual/trade_product/display': ({ query }) =>
    success(offers.tradeProducts(query.license ?? '', query.lang!)),
  'GET /api/v1/individual/agreements/open_account': ({ query }) =>
    success(offers.agreements(query.products ?? '', query.lang!)),
  'GET /api/v1/individual/agreements/supplement': ({ query }) =>
    success(offers.supplements(query.lang!)),
  'GET /api/v1/individual/open_account/*': agreement,
  'GET /api/v1/agreement/*': agreement,
  'POST /report/api/v1/agreement/preview': ({ body }) =>
    success(`<h1>Self-certification</h1><pre>${JSON.stringify(body, null, 2)}</pre>`),

  'GET /api/v1/account/field/financial_keywords': () =>
    success(['bank', 'securities', 'broker', 'fund', 'insurance', '银行', '证券', '基金', '保险']),
  'GET /api/v1/account/field/hk_risk_disclosure': ({ headers }) => {
    // Takes the port from the Host header, so that picture and recording come from the very server
    // that was asked, whichever port it runs on. The two file names must match those that the
    // outside handler serves.
    const outside = `http://localhost:${headers.host?.split(':')[1]}/outside`;
    return success({
      licensee: 'Chan Tai Man',
      licensee_photo: `${outside}/licensee.svg`,
      license_number: 'ABC123',
      content_audio: `${outside}/risks.wav`,
      content:
        'The prices of securities fluctuate, sometimes dramatically. The price of a security may move up or down, and may become valueless.',
    });
  },
};
