import { hasAccountChoice, isIbAccount, mayTradeOptions } from './account-type.ts';
import type { Answer, AnswerKey, answers, KeyOf } from './answers.ts';
import {
  codeOf,
  hasSecondDocument,
  isFourCountryChina,
  isHkResident,
  isQVNZCountryChina,
} from './country-rules.ts';
import { type AddressForm, addressForm } from './home-address.ts';
import {
  documentType,
  hasIdExpiredDate,
  isFromMyInfo,
  isMainlandCard,
  neverExpires,
} from './identity-rules.ts';
import { type Entity, isQVAU, isQVHK, isTUVO, ofEntity } from './license.ts';
import { getFormField, trimmed } from './oa-model.ts';
import {
  hasAddress,
  hasJob,
  isDriver,
  isIdType,
  isOtherBusiness,
  isOtherCareers,
  isPassport,
  isSelfEmp,
  noJob,
  OTHER_STATUS,
  type OverseaIdTypeModel,
  worksInCompany,
} from './option-values.ts';
import { OTHER_SOURCE_OF_WEALTH, OTHER_WEALTH } from './options/asset-options.ts';
import { OTHER_ASSET, OTHER_FUND, OTHER_TARGET } from './options/hk-options.ts';
import { otherPurpose } from './options/purpose-options.ts';
import { session } from './session.ts';

/*
 * Who is asked which question. The pages show a question, and the tax forms and the application read its
 * answer, only if `isAsked` says so: what was told to another entity, or for another job or document, stays in
 * the store and is not told again. Questions without a rule are asked of everybody who comes to their page.
 */

type Question = keyof typeof answers;
type Rules = { readonly [K in Question]?: () => boolean };
const all = (questions: readonly Question[], rule: () => boolean): Rules =>
  Object.fromEntries(questions.map(question => [question, rule]));

type Topic =
  /** The identity document is photographed and read. Hong Kong has steps of its own for it. */
  | 'pictures of the document'
  | 'work'
  /** Where somebody works, or what their own business does. */
  | 'company'
  | 'name of the company'
  | 'place of the company'
  /** How much of the income of those who don't work comes from each source. */
  | 'shares of income'
  | 'products'
  | 'trading experience'
  | 'purpose'
  | 'objectives'
  | 'deposit frequency'
  | 'wealth'
  | 'funds for trading'
  | 'professional use of market data';

/** What only some entities want to know. */
const topics: Record<Entity, readonly Topic[]> = {
  QVNZ: [
    'work',
    'company',
    'name of the company',
    'shares of income',
    'products',
    'trading experience',
    'purpose',
    'objectives',
    'deposit frequency',
    'professional use of market data',
  ],
  QVTUVO: ['purpose', 'deposit frequency', 'professional use of market data'],
  QVAU: ['work', 'shares of income', 'purpose', 'funds for trading'],
  QVSG: [
    'pictures of the document',
    'work',
    'company',
    'name of the company',
    'place of the company',
    'shares of income',
    'products',
    'trading experience',
    'objectives',
    'wealth',
    'professional use of market data',
  ],
  QVLX: [
    'pictures of the document',
    'work',
    'company',
    'products',
    'objectives',
    'wealth',
    'professional use of market data',
  ],
  // of those who live abroad
  QVHK: [
    'work',
    'company',
    'name of the company',
    'shares of income',
    'products',
    'trading experience',
    'purpose',
    'objectives',
    'professional use of market data',
  ],
};
/** Of Hong Kong's own steps, for those who live there. */
const topicsInHongKong: readonly Topic[] = [
  'work',
  'company',
  'name of the company',
  'shares of income',
  'products',
];

export const asks = (topic: Topic) =>
  (isHkResident() ? topicsInHongKong : ofEntity(topics)).includes(topic);

/** Hong Kong's own steps are the same for both kinds of account. */
const isIb = () => isIbAccount() && !isHkResident();

export type Amount =
  'net_current_asset' | 'net_asset' | 'total_asset' | 'net_annual_income' | 'expected_deposit';
interface Amounts {
  bs: readonly Amount[];
  ib: readonly Amount[];
}
const same = (...amounts: Amount[]): Amounts => ({ bs: amounts, ib: amounts });
const usual: Amounts = {
  bs: ['net_asset', 'net_annual_income', 'expected_deposit'],
  ib: ['net_current_asset', 'total_asset', 'net_annual_income'],
};

/** The amounts of money that each entity asks for, by kind of account, in their order. */
const amounts: Record<Entity, Amounts> = {
  QVNZ: usual,
  QVTUVO: usual,
  QVAU: same('net_annual_income', 'expected_deposit'),
  QVSG: same('total_asset', 'net_annual_income'),
  QVLX: same('total_asset', 'net_annual_income'),
  QVHK: usual,
};
export const askedAmounts = (kind: keyof Amounts = isIb() ? 'ib' : 'bs'): readonly Amount[] =>
  isHkResident() ? ['net_asset', 'net_annual_income'] : ofEntity(amounts)[kind];

const isChosen = (key: KeyOf<number[]>, code: number) => getFormField(key)?.includes(code) === true;

// -- who somebody is

/** What stands on a document is typed, unless MyInfo or a mainland identity card tells it. */
const typesDocument = () => !isFromMyInfo() && !isQVNZCountryChina();
const isNamedInChinese = () => !isFromMyInfo() && (codeOf('country') === 'CHN' || isQVHK());
const choosesNameType = () => !isFromMyInfo() && !isNamedInChinese();
const hasFullName = () => choosesNameType() && getFormField('name_type')?.server === 1;
const hasNameInParts = () => choosesNameType() && !hasFullName();

const hasLicence = () => typesDocument() && isDriver(documentType()?.id_type);
const isAustralian = () => codeOf('oversea1_issue_country') === 'AUS';
const hasFamilyQuestions = () => isIbAccount() && !isQVHK();

const identity: Rules = {
  ...all(['my_info_name', 'my_info_id_card', 'my_info_id_type'], isFromMyInfo),
  ...all(['my_info_gender', 'my_info_expiry_date'], isFromMyInfo),
  name_type: choosesNameType,
  chinese_name: () => isNamedInChinese() || hasFullName(),
  ...all(['chinese_first_name', 'chinese_last_name'], isNamedInChinese),
  ...all(['oversea1_first_name', 'oversea1_middle_name', 'oversea1_last_name'], hasNameInParts),

  id_number: isQVNZCountryChina,
  oversea1_id_number: typesDocument,
  oversea1_id_version: () => hasLicence() && !isAustralian(),
  oversea1_id_issue_state: () => hasLicence() && isAustralian(),
  oversea1_id_driving_number: () =>
    getAnswer('oversea1_id_issue_state') !== null && session.showsDrivingNumber === true,
  oversea1_id_valid_date: () =>
    typesDocument() && hasIdExpiredDate() && !neverExpires(documentType()) && !isQVHK(),
  ...all(
    ['oversea1_id_type_model2', 'oversea1_id_number2'],
    () => hasSecondDocument() && getFormField('oversea1_id_type_model2') !== null,
  ),
  oa_form_file_no: () => isTUVO() && codeOf('oversea1_issue_country') === 'IND',

  // the number of a mainland identity card contains both
  oversea1_birthday: () =>
    isFromMyInfo() ? !getFormField('my_info_birthday') : typesDocument() && !isMainlandCard(),
  oversea1_gender: () =>
    isFromMyInfo() ? getFormField('my_info_gender') === null : typesDocument() && !isMainlandCard(),
  ...all(['marital_status', 'family_member'], hasFamilyQuestions),
};

/** In Hong Kong a passport has one side, whatever the list of types says. */
const hasBack = (type: OverseaIdTypeModel | null) =>
  type?.sides === 2 && !(isQVHK() && isPassport(type.id_type));

const pictures: Rules = {
  /** Who has chosen between two kinds of account isn't asked for them before the submission. */
  SG_SKIP_UPLOAD_DOCUMENT: () =>
    asks('pictures of the document') && !hasAccountChoice() && !isFromMyInfo(),
  OCR_UPLOAD_DOCUMENT_URL2: () => hasBack(documentType()),
  OCR_UPLOAD_TRAVEL_DOCUMENT_URL2: () => hasBack(getFormField('HK_TRAVEL_DOCUMENT_TYPE')),
};

// -- where somebody lives

/** The page of the mainland identity card, which shows an address, also asks for the home address. */
const hasHomeOnCard = () => isQVNZCountryChina() && isFourCountryChina();
const livesElsewhere = () => getFormField('chinese_home_address_no_same_id_card') === true;
const isHomeIn =
  (...forms: AddressForm[]) =>
  () =>
    !isFromMyInfo() && !hasHomeOnCard() && forms.includes(addressForm());

/** Some documents show the home address. */
function mayHomeBeOnDocument(): boolean {
  const type = documentType();
  return (
    asks('pictures of the document') &&
    type !== null &&
    hasAddress(type) &&
    isIdType(type.id_type ?? 'national_ids', 'national_ids', 'employment_pass_ids')
  );
}

const home: Rules = {
  oversea2_sg_address_same_as_id_card: () =>
    isAsked('oversea2_address_detail') && mayHomeBeOnDocument(),
  chinese_home_address_no_same_id_card: hasHomeOnCard,
  ...all(
    ['chinese_home_address', 'chinese_home_address_detail'],
    () => hasHomeOnCard() && !livesElsewhere(),
  ),
  ...all(
    ['chinese_home_address1', 'chinese_home_address_detail1'],
    () => hasHomeOnCard() && livesElsewhere(),
  ),
  ...all(['my_info_detail', 'my_info_zip_code'], isFromMyInfo),
  ...all(['oversea2_cn_address', 'oversea2_cn_address_detail'], isHomeIn('CHN')),
  ...all(
    [
      'oversea2_aus_address',
      'oversea2_aus_address_no',
      'oversea2_aus_street_no',
      'oversea2_aus_street',
      'oversea2_aus_street_type',
      'oversea2_aus_district',
      'oversea2_aus_state',
      'oversea2_aus_zip_code',
    ],
    isHomeIn('AUS'),
  ),
  ...all(
    [
      'oversea2_nzl_address',
      'oversea2_nzl_address_no',
      'oversea2_nzl_street_no',
      'oversea2_nzl_street',
      'oversea2_nzl_street_type',
      'oversea2_nzl_suburb',
      'oversea2_nzl_city',
      'oversea2_nzl_zip_code',
      'oa_oversea_address_checkbox',
    ],
    isHomeIn('NZL'),
  ),
  ...all(['oversea2_address_detail', 'oversea2_zip_code'], isHomeIn('COMMON', 'SGP', 'SIMPLE2')),
  ...all(['oversea2_city', 'oversea2_state'], isHomeIn('COMMON')),
};

// -- work

const status = () => getFormField('employment_status');
const worksAlone = () => asks('work') && isSelfEmp(status()) && !isIb();
const isInCompany = () => asks('work') && worksInCompany(status());
const tellsCompany = () => asks('company') && isInCompany();

const work: Rules = {
  employment_status: () => asks('work'),
  employment_business: () => isInCompany() || worksAlone(),
  employment_business_other: () =>
    isAsked('employment_business') && isOtherBusiness(getFormField('employment_business')),
  employment_business_desc: () => asks('company') && worksAlone(),
  employment_career: () => isInCompany() && (hasJob(status()) || isIb()),
  employment_career_other: () =>
    isAsked('employment_career') && isOtherCareers(getFormField('employment_career')),
  employment_cpy_name: () => tellsCompany() && asks('name of the company'),
  employment_cpy_address: () => tellsCompany() && isIb() && codeOf('live_country') === 'CHN',
  employment_cpy_country: () => tellsCompany() && asks('place of the company'),
  employment_cpy_address_detail: () => tellsCompany() && (asks('place of the company') || isIb()),
  work_detail: () => tellsCompany() && isHkResident(),
  employment_status_other: () => isHkResident() && status()?.server === OTHER_STATUS,
  employment_income_source: () => asks('work') && noJob(status()) && !isIb(),
  employment_wealth_source: () => asks('work') && isIb() && !asks('funds for trading'),
  employment_wealth_source_other: () =>
    isAsked('employment_wealth_source') &&
    isChosen('employment_wealth_source', OTHER_SOURCE_OF_WEALTH),
};

// -- money and trading

const asksFor = (amount: Amount) => () => askedAmounts().includes(amount);
/** QVAU asks both kinds of account. */
const asksPurpose = () => asks('purpose') && (!isIb() || isQVAU());

const money: Rules = {
  net_current_asset: asksFor('net_current_asset'),
  net_asset: asksFor('net_asset'),
  total_asset: asksFor('total_asset'),
  net_annual_income: asksFor('net_annual_income'),
  expected_deposit: asksFor('expected_deposit'),
  expected_deposit_freq_enum_values: () => asks('deposit frequency') && !isIb(),
  open_account_purpose_enum_values: asksPurpose,
  open_account_purpose_other: () =>
    asksPurpose() && isChosen('open_account_purpose_enum_values', otherPurpose()),
  invest_target_enum_values: () => asks('objectives'),
  open_account_fund_trade_indexes: () => asks('funds for trading'),
  source_wealth_enum_values: () => asks('wealth'),
  source_wealth1_other: () =>
    isHkResident()
      ? isChosen('HK_SOURCE_OF_FUND', OTHER_FUND)
      : asks('wealth') && isChosen('source_wealth_enum_values', OTHER_WEALTH),
  HK_ASSET_ITEM_OTHER: () => isChosen('HK_ASSET_ITEM', OTHER_ASSET),
  HK_INVEST_TARGET_OTHER: () => isChosen('HK_INVEST_TARGET', OTHER_TARGET),
};

const options: Rules = {
  /** QVTUVO offers options to the experienced, on a page of its own. */
  opt_perm: () => (isTUVO() ? mayTradeOptions() : asks('products')),
  option_agreement_ids: () => isTUVO() && getAnswer('opt_perm') === true,
};

const hasTicked = (key: KeyOf<number[]>) => () => !!getFormField(key)?.length;
const hasSaidYes = (key: KeyOf<number>) => () => getFormField(key) === 0;

/** The details in Singapore's customer account review. */
const review: Rules = {
  regulatory_car_b1_college: hasTicked('regulatory_car_b1'),
  regulatory_car_b2_year: hasTicked('regulatory_car_b2'),
  regulatory_car_c_company: hasTicked('regulatory_car_c'),
  ...all(
    ['regulatory_car_d1_score_highest', 'regulatory_car_d1_score_img'],
    hasSaidYes('regulatory_car_d1'),
  ),
  regulatory_car_d2_brokers_name: hasSaidYes('regulatory_car_d2_new'),
  ...all(['regulatory_car_e_score', 'regulatory_car_e_image'], hasSaidYes('regulatory_car_e')),
  regulatory_car_e2_brokers_name: hasSaidYes('regulatory_car_e2'),
};

const rules: Rules = {
  ...identity,
  ...pictures,
  ...home,
  ...work,
  ...money,
  ...options,
  ...review,
};

export const isAsked = (question: AnswerKey): boolean => rules[question as Question]?.() ?? true;

/**
 * The answer to a question that is asked, trimmed; null for all others. Inputs show `getFormField` instead:
 * a blank may be followed by the next word.
 */
export const getAnswer = <K extends AnswerKey>(question: K): Answer<K> | null =>
  isAsked(question) ? trimmed(getFormField(question)) : null;
