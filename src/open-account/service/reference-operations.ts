/*
 * Loads what the applicant chooses from or has to read: document types, occupations, areas,
 * products, disclosures and agreements. `operation` makes each row callable; a reader checks the
 * answer, and `needsData` turns a success without data into a failure before `keep` can store
 * anything. The lists that later screens share go into the session or a model, the rest only to
 * the caller. All rows are reads except `agreementPreview`, which posts the applicant's data.
 */
import { list, optional, present, record, text } from '../../platform/record.ts';
import { isQVHK } from '../model/license.ts';
import { setAusStates } from '../model/loaded/aus-state-model.ts';
import { Provinces, setChineseAreas } from '../model/loaded/chinese-address-model.ts';
import { setHkAreas } from '../model/loaded/hk-areas.ts';
import { Industries, setIndustries } from '../model/loaded/industry-model.ts';
import { AccountOpenConfig, OaSupplement } from '../model/loaded/server-records.ts';
import { getFormField } from '../model/oa-model.ts';
import {
  AgreementInfo,
  AusStatesInfo,
  HkgAddressInfo,
  OverseaIdTypeModel,
  TradeProduct,
} from '../model/option-values.ts';
import { session } from '../model/session.ts';
import { operation } from './operation.ts';

/**
 * `present` drops the null entries of a list: null and one type leave one type. If nothing is
 * left, the answer counts as having no data.
 */
const IdTypes = present(OverseaIdTypeModel);
const States = present(AusStatesInfo);
const HkAreas = present(HkgAddressInfo);

// -- countries and documents

const issueCountryOf = (given?: string | null) =>
  given ?? getFormField('oversea1_issue_country')?.country_code;

interface IdTypeQuestion {
  /**
   * Chooses both the category that is asked for and the list in the session that is filled.
   */
  isSecondID?: boolean;
  /** The issuer in the form by default. */
  issueCountry?: string | null;
}
/** Loads the types of documents from a country into the session. */
export const getAvailableCertificateTypes = operation({
  method: 'GET',
  host: 'common',
  path: '/infobase/api/v1/static/id_type',
  tag: '通过签发国获取可用证件类型',
  // A null issuer falls back to the form just like a missing one. With "NZL" given for a second
  // document, the query has `issue_country` "NZL" and `category` "id_type2".
  query: ({ isSecondID, issueCountry }: IdTypeQuestion = {}) => ({
    issue_country: issueCountryOf(issueCountry),
    license: getFormField('license'),
    category: isSecondID ? 'id_type2' : 'id_type',
  }),
  read: IdTypes,
  // others may name another issuer, and a submitted document has its type
  needsData: ({ isSecondID = false } = {}) => isQVHK() && (isSecondID || !session.isContinueStatus),
  // Without data the list becomes empty, so that the types of a previously chosen country don't
  // stay on offer. A failure doesn't get here and leaves the list as it was.
  keep: (types, { isSecondID } = {}) => {
    session[isSecondID ? 'secondIdTypes' : 'idTypes'] = types ?? [];
  },
});

export const getProofExampleData = operation({
  method: 'GET',
  host: 'common',
  path: '/infobase/api/v1/static/id_type/info',
  // The issuer falls back to the form, as for the types above.
  query: (id_type: string | null, { issueCountry }: { issueCountry?: string | null } = {}) => ({
    issue_country: issueCountryOf(issueCountry),
    id_type,
  }),
  read: record({ pic_demo: optional(text()) }),
  bare: true,
});

// -- occupations and addresses

export const getIndustry = operation({
  method: 'GET',
  host: 'common',
  path: '/infobase/api/v1/enum',
  tag: '获取职业信息',
  query: () => ({ key: 'business_career', model: 'career' }),
  read: Industries,
  bare: true,
  needsData: true,
  // Data are certain here because of `needsData`; the check only satisfies the type, which allows
  // null. If the setter throws, the caller gets a failure. The same holds for the three address
  // lists below.
  keep: industries => industries && setIndustries(industries),
});

export const getChineseArea = operation({
  method: 'GET',
  host: 'common',
  path: '/api/v1/account/field/area',
  tag: '获取中国大陆的省市县信息',
  read: Provinces,
  bare: true,
  needsData: true,
  keep: provinces => provinces && setChineseAreas(provinces),
});

/**
 * Unlike its neighbours this row isn't `bare`, so the answer must come in an envelope.
 */
export const getAusStatesList = operation({
  method: 'GET',
  host: 'common',
  path: '/api/v1/account/field/state_aus',
  tag: '获取澳洲证件签发州',
  read: States,
  needsData: true,
  keep: states => states && setAusStates(states),
});

export const getHkDistrictList = operation({
  method: 'GET',
  host: 'customer',
  path: '/api/v1/account/field/district_hk',
  read: HkAreas,
  bare: true,
  needsData: true,
  keep: areas => areas && setHkAreas(areas),
});

// -- disclosures, configuration, products and agreements

export const getFinancialKeywords = operation({
  method: 'GET',
  host: 'customer',
  path: '/api/v1/account/field/financial_keywords',
  read: list(text()),
  bare: true,
});

/**
 * `content` is the one field that must be there: without it the answer can't be read and the
 * result is a failure. Licensee, photo, number and audio may be missing.
 */
export const hkRiskDisclosure = operation({
  method: 'GET',
  host: 'customer',
  path: '/api/v1/account/field/hk_risk_disclosure',
  read: record({
    licensee: optional(text()),
    licensee_photo: optional(text()),
    license_number: optional(text()),
    content_audio: optional(text()),
    content: text(),
  }),
  bare: true,
  needsData: true,
});

/**
 * Doesn't insist on data, so a caller must be ready for a success with null.
 */
export const getAccountOpenConfig = operation({
  method: 'GET',
  host: 'customer',
  path: '/api/v1/account/field/account_open_config',
  tag: '获取开户配置',
  read: AccountOpenConfig,
});

export const tradeProductDisplay = operation({
  method: 'GET',
  host: 'support',
  path: '/api/v1/individual/trade_product/display',
  // The account type comes from the form, but the license from the caller. Both are part of the
  // query and so of the key under which `operation` reads, which keeps the answers for different
  // account types apart.
  query: (account_capabilities: string | null, license: string | null) => ({
    account_capabilities,
    license,
    account_type: getFormField('open_account_type'),
  }),
  read: present(TradeProduct),
});

export const getAgreementInfo = operation({
  method: 'GET',
  host: 'support',
  path: '/api/v1/individual/agreements/open_account',
  tag: '获取协议列表',
  // Four nullable strings in a row: the compiler won't notice if two are swapped.
  query: (
    account_type: string | null,
    account_capabilities: string | null,
    products: string | null,
    license: string | null,
  ) => ({ account_type, account_capabilities, products, license }),
  read: present(AgreementInfo),
  needsData: true,
});

/** The supplementary agreements of options trading. */
export const getAgreements = operation({
  method: 'GET',
  host: 'support',
  path: '/api/v1/individual/agreements/supplement',
  // Product and license are fixed here, whatever license the form holds; only the account type
  // varies.
  query: (account_type: string | null) => ({
    account_type,
    products: 'option',
    license: 'QVTUVO',
  }),
  read: present(OaSupplement),
});

/** An agreement filled with the applicant's data, as HTML. */
export const agreementPreview = operation({
  method: 'POST',
  host: 'customer',
  path: '/report/api/v1/agreement/preview',
  // `needsData` tests for a truthy value, so an empty text is a failure too and never reaches the
  // caller as an agreement.
  body: (link_code: string, data: object) => ({ link_code, legal_version: 'v1', data }),
  read: text(),
  bare: true,
  needsData: true,
});
