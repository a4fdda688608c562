import {
  bool,
  int,
  list,
  mapOf,
  object,
  optional,
  type Read,
  type Reader,
  record,
  text,
} from '../../platform/record.ts';
import { ComplianceInquiry } from './compliance-inquiry.ts';
import {
  AusStatesInfo,
  AusStreetTypeItem,
  CountryInfo,
  EmploymentStatus,
  FormDataString,
  HkgAddressInfo,
  IncomeSource,
  IndustryInfo,
  InvestExp,
  OverseaIdTypeModel,
} from './option-values.ts';
import { DocumentNumber } from './without-blanks.ts';

const all = <K extends string, R>(reader: R, ...keys: K[]) =>
  Object.fromEntries(keys.map(key => [key, reader])) as Record<K, R>;

/** Some hosts and entities send ids as numbers. */
const idText: Reader<string> = (value, where) =>
  text()(typeof value === 'number' ? `${value}` : value, where);

/** A date whose code is no text is dropped, so that it is asked for again. */
const dateOption: Reader<FormDataString> = (value, where) => {
  const date = FormDataString(value, where);
  optional(text())(date.server, where);
  return date;
};

const application = {
  customer_id: idText,
  /** The application was sent and not refused: the server may have it. */
  may_be_sent: record({
    idNo: optional(text()),
    idType: optional(text()),
    idNo2: optional(text()),
    idType2: optional(text()),
    issueCountry2: optional(text()),
    accountType: optional(text()),
  }),
  ...all(
    text(),
    'license',
    'limited_country_code',
    'open_account_type',
    /** "CASH" or "MARGIN". */
    'account_capability',
    /** The ids of the agreements that were shown last, joined by ",". */
    'agreement_ids',
    /** The same for options trading at QVTUVO, whose agreements have a page of their own. */
    'option_agreement_ids',
  ),
  /** By the key of a ticked box: what the applicant accepted with it, see `isAccepted`. */
  accepted: mapOf(text()),
  /**
   * 0: MyInfo, the data of Singapore's national e-ID, tells who the applicant is. 1: the applicant does.
   */
  use_my_info: int(),
  /** The keys of answers to a submitted application that have changed since it was sent. */
  unsent_corrections: list(text()),
  /** Keys with "SG" are QVLX's, too. */
  ...all(bool(), 'skip_ocr', 'SG_SKIP_UPLOAD_DOCUMENT'),
  ...all(bool(), 'HK_SKIP_UPLOAD_ID_DOCUMENT', 'HK_SKIP_UPLOAD_TRAVEL_DOCUMENT'),
};

/** What the server still needs. The page that collects an item clears its mark. */
const missing = {
  ...all(object(), 'MISSING_PICTURE_ID', 'MISSING_PICTURE_ID2'),
  ...all(text(), 'upload_pic_address_key', 'upload_pic_signature_key', 'missing_entry_exit'),
};

/** What was given after the submission; pictures as the addresses under which they are stored. */
const delivered = {
  ...all(text(), 'pic_id_card', 'pic_id_other', 'pic_id_card2', 'pic_id_other2', 'pic_exemption'),
  ...all(text(), 'signature', 'pic_residence', 'pic_residence_other'),
  /** The pictures that the application has, by the key of their address. */
  registered_pictures: mapOf(
    record({ field: text(), address: text(), details: text(), hasBack: optional(bool()) }),
  ),
  credential_proof_type: FormDataString,
  /** The face check was passed. Hong Kong's applicants aren't sent there again after a reload. */
  face_shown: bool(),
};

/** Answers that exist only for a submitted application. */
export const ofSubmission = [
  'customer_id',
  'corrected_address_source',
  'unsent_corrections',
  ...(Object.keys(missing) as (keyof typeof missing)[]),
  ...(Object.keys(delivered) as (keyof typeof delivered)[]),
] as const;

const identity = {
  ...all(CountryInfo, 'country', 'born_country', 'live_country', 'oversea1_issue_country'),
  ...all(text(), 'tel_code_explain', 'email'),

  /** 0: separate names, 1: the full name. */
  name_type: FormDataString,
  /** In Chinese names, "first" is the surname and "last" the given name. */
  ...all(text(), 'chinese_name', 'chinese_first_name', 'chinese_last_name'),
  ...all(text(), 'oversea1_first_name', 'oversea1_middle_name', 'oversea1_last_name'),

  ...all(OverseaIdTypeModel, 'oversea1_id_type_model', 'oversea1_id_type_model2'),
  HK_TRAVEL_DOCUMENT_TYPE: OverseaIdTypeModel,
  ...all(DocumentNumber, 'oversea1_id_number', 'oversea1_id_number2', 'oversea1_id_version'),
  ...all(DocumentNumber, 'oversea1_id_driving_number', 'travel_document_number'),
  /** Of the mainland identity card. */
  id_number: DocumentNumber,
  oa_form_file_no: text(),
  oversea1_id_issue_state: AusStatesInfo,
  ...all(FormDataString, 'oversea1_id_valid_date', 'travel_document_expired_date'),
  oversea1_id_long_time_valid: bool(),
  oversea1_birthday: dateOption,
  oversea1_gender: FormDataString,
  ...all(FormDataString, 'marital_status', 'family_member'),
};

/** From MyInfo. */
const myInfo = {
  my_info_id_card: DocumentNumber,
  ...all(text(), 'my_info_name', 'my_info_id_type', 'my_info_birthday'),
  ...all(text(), 'my_info_state', 'my_info_city', 'my_info_detail', 'my_info_zip_code'),
  my_info_email: text(),
  my_info_gender: int(),
  my_info_expiry_date: FormDataString,
  ...all(text(), 'my_info_pass_code', 'my_info_code_challenge', 'my_info_redirect_url'),
};

/** Addresses of stored pictures, and what was read from them. */
const pictures = {
  ...all(text(), 'OCR_UPLOAD_DOCUMENT_URL1', 'OCR_UPLOAD_DOCUMENT_URL2'),
  ...all(text(), 'OCR_UPLOAD_TRAVEL_DOCUMENT_URL1', 'OCR_UPLOAD_TRAVEL_DOCUMENT_URL2'),
  ...all(text(), 'SG_UPLOAD_DOCUMENT_TYPE', 'SG_UPLOAD_DOCUMENT_ISSUE_COUNTRY_CODE'),
  /** What the last reading of each document filled in: values as JSON, by key. */
  document_readings: mapOf(mapOf(text())),
};

const home = {
  /** The home isn't where the identity card says. */
  chinese_home_address_no_same_id_card: bool(),
  ...all(FormDataString, 'chinese_home_address', 'chinese_home_address1', 'oversea2_cn_address'),
  ...all(text(), 'chinese_home_address_detail', 'chinese_home_address_detail1'),
  /** The server's address, as JSON, that a correction started from. */
  corrected_address_source: text(),
  oversea2_cn_address_detail: text(),

  oversea2_sg_address_same_as_id_card: bool(),
  ...all(text(), 'oversea2_address_detail', 'oversea2_city', 'oversea2_state', 'oversea2_zip_code'),

  ...all(text(), 'oversea2_aus_address', 'oversea2_aus_address_no', 'oversea2_aus_street_no'),
  ...all(text(), 'oversea2_aus_street', 'oversea2_aus_district', 'oversea2_aus_zip_code'),
  oversea2_aus_street_type: AusStreetTypeItem,
  oversea2_aus_state: AusStatesInfo,

  ...all(text(), 'oversea2_nzl_address', 'oversea2_nzl_address_no', 'oversea2_nzl_street_no'),
  ...all(text(), 'oversea2_nzl_street', 'oversea2_nzl_street_type', 'oversea2_nzl_city'),
  ...all(text(), 'oversea2_nzl_suburb', 'oversea2_nzl_zip_code'),
  oa_oversea_address_checkbox: bool(),

  /** Hong Kong. */
  ...all(HkgAddressInfo, 'home_district', 'home_district1'),
  ...all(text(), 'home_street', 'home_estate', 'home_block', 'home_floor', 'home_flat'),
  hk_home_detail: text(),
};

const work = {
  employment_status: EmploymentStatus,
  employment_status_other: text(),
  ...all(IndustryInfo, 'employment_business', 'employment_career'),
  ...all(text(), 'employment_business_other', 'employment_career_other'),
  ...all(text(), 'employment_business_desc', 'employment_cpy_name'),
  employment_cpy_address: FormDataString,
  employment_cpy_address_detail: text(),
  ...all(CountryInfo, 'employment_cpy_country', 'work_country'),
  ...all(HkgAddressInfo, 'work_district', 'work_district1'),
  work_detail: text(),
  employment_education_level: FormDataString,
  employment_income_source: list(IncomeSource),
  employment_wealth_source: list(int()),
  employment_wealth_source_other: text(),
};

/** True: there is nothing to declare. The texts are the details. */
const regulatory = {
  ...all(bool(), 'regulatory_members', 'regulatory_stk_holder', 'regulatory_nzx_members'),
  ...all(text(), 'regulatory_members_name', 'regulatory_stk_holder_symbol'),
  regulatory_nzx_members_name: text(),
  /** The terms and disclosures are accepted. */
  OA_FORM_REGULATORY_NZ_CHECKED: bool(),
  ...all(bool(), 'regulatory_members_sg', 'regulatory_stk_holder_sg', 'regulatory_litigation_sg'),
  ...all(bool(), 'regulatory_pep_sg', 'regulatory_high_risk_sg'),
  ...all(text(), 'regulatory_members_name_sg', 'regulatory_stk_holder_symbol_sg'),
  ...all(text(), 'regulatory_litigation_detail_sg', 'regulatory_pep_detail_sg'),
  regulatory_high_risk_detail_sg: text(),
};

const trading = {
  ...all(bool(), 'stk_perm', 'opt_perm', 'fut_perm', 'treasury_perm', 'enhance_perm'),
  ...all(InvestExp, 'stock_invest_exp', 'option_invest_exp'),
  ...all(InvestExp, 'future_invest_exp', 'treasury_invest_exp'),
  ...all(FormDataString, 'stk_trade_year', 'opt_trade_year', 'fut_trade_year'),
  treasury_trade_year: FormDataString,
  /** The chosen band of experience, until it has been tracked. */
  oa_form_investment_click: int(),
  HK_INVEST_HORIZON: FormDataString,
  ...all(list(int()), 'HK_DERIVATIVES_EXPERIENCE', 'HK_INVEST_TARGET'),
  HK_INVEST_TARGET_OTHER: text(),
};

const assets = {
  ...all(FormDataString, 'net_current_asset', 'net_asset', 'total_asset'),
  ...all(FormDataString, 'net_annual_income', 'expected_deposit'),
  ...all(list(int()), 'invest_target_enum_values', 'expected_deposit_freq_enum_values'),
  open_account_purpose_enum_values: list(int()),
  open_account_purpose_other: text(),
  open_account_fund_trade_indexes: list(int()),
  source_wealth_enum_values: list(int()),
  source_wealth1_other: text(),
  ...all(list(int()), 'HK_ASSET_ITEM', 'HK_SOURCE_OF_FUND'),
  HK_ASSET_ITEM_OTHER: text(),
};

/** The main tax residence, and two further ones in Hong Kong. */
const tax = {
  ...all(CountryInfo, 'tax_country', 'tax_country1', 'tax_country2'),
  ...all(bool(), 'tax_number_switch', 'tax_number_switch1', 'tax_number_switch2'),
  ...all(text(), 'tax_number', 'tax_number1', 'tax_number2'),
  ...all(FormDataString, 'no_tax_reason', 'no_tax_reason1', 'no_tax_reason2'),
  ...all(text(), 'no_tax_reason_description', 'no_tax_reason_description1'),
  no_tax_reason_description2: text(),
  /** Only in older applications, 0: has a number, 1: has none. */
  ...all(int(), 'tax_number_switch_new', 'tax_number_switch1_new', 'tax_number_switch2_new'),
  HK_OTHER_TAX_COUNTRY_COUNT: int(),
};

/** Confirmed in the tax forms. Some keys are the sentences themselves. */
const taxForms = {
  我不是美国的收入税务居民: bool(),
  本人同意所有税务表格均用过电子形式而非纸质形式收集和发送: int(),
  填写签名: text(),
  capacityToSign: bool(),
  oa_asset_info_checkbox_tips: bool(),
};

/** Singapore's customer account review (CAR). */
const accountReview = {
  ...all(list(int()), 'regulatory_car_a', 'regulatory_car_b1', 'regulatory_car_b2'),
  regulatory_car_c: list(int()),
  ...all(FormDataString, 'regulatory_car_b2_year', 'regulatory_car_d1_attempts'),
  /** 0 is yes. */
  ...all(int(), 'regulatory_car_a2_new', 'regulatory_car_d1', 'regulatory_car_d2_new'),
  ...all(int(), 'regulatory_car_e', 'regulatory_car_e2'),
  ...all(text(), 'regulatory_car_b1_college', 'regulatory_car_c_company'),
  ...all(text(), 'regulatory_car_d1_score_highest', 'regulatory_car_d1_score_img'),
  ...all(text(), 'regulatory_car_d2_brokers_name', 'regulatory_car_e2_brokers_name'),
  ...all(text(), 'regulatory_car_e_score', 'regulatory_car_e_image'),
};

/** The questions that identify professional users of market data; 0 is yes. */
const professional = {
  ...all(int(), 'non_pro_self_cerf_ques1', 'non_pro_self_cerf_ques2', 'non_pro_self_cerf_ques3'),
  ...all(int(), 'non_pro_self_cerf_ques4', 'non_pro_self_cerf_ques5', 'non_pro_self_cerf_ques6'),
  ...all(int(), 'non_pro_self_cerf_ques7', 'non_pro_self_cerf'),
  'non pro self certification question 9': int(),
};

/** Ticked positions, 0 for yes and 1 for no, and the details. */
const hkDisclosures = {
  ...all(list(int()), 'HK_COMPLIANCE_DISCLOSURE1', 'HK_COMPLIANCE_DISCLOSURE2'),
  ...all(list(int()), 'HK_COMPLIANCE_DISCLOSURE3', 'HK_COMPLIANCE_DISCLOSURE4'),
  ...all(list(int()), 'HK_COMPLIANCE_DISCLOSURE5', 'HK_COMPLIANCE_DISCLOSURE6'),
  ...all(list(int()), 'HK_COMPLIANCE_DISCLOSURE7', 'HK_COMPLIANCE_DISCLOSURE8'),
  HK_COMPLIANCE_DISCLOSURE9: list(int()),
  ...all(text(), 'HK_COMPLIANCE_DISCLOSURE1_NAME', 'HK_COMPLIANCE_DISCLOSURE1_ID_NO'),
  ...all(text(), 'HK_COMPLIANCE_DISCLOSURE2_NAME', 'HK_COMPLIANCE_DISCLOSURE2_COMPANY_NAME'),
  ...all(text(), 'HK_COMPLIANCE_DISCLOSURE2_POSITION', 'HK_COMPLIANCE_DISCLOSURE2_RELATIONSHIP'),
  HK_COMPLIANCE_DISCLOSURE2_CONSENT_LETTER_URL: text(),
  ...all(text(), 'HK_COMPLIANCE_DISCLOSURE3_NAME', 'HK_COMPLIANCE_DISCLOSURE3_COMPANY_NAME'),
  ...all(text(), 'HK_COMPLIANCE_DISCLOSURE3_POSITION', 'HK_COMPLIANCE_DISCLOSURE3_RELATIONSHIP'),
  HK_COMPLIANCE_DISCLOSURE4_PEP_DETAILS: text(),
  ...all(text(), 'HK_COMPLIANCE_DISCLOSURE5_NAME', 'HK_COMPLIANCE_DISCLOSURE5_COMPANY_NAME'),
  ...all(text(), 'HK_COMPLIANCE_DISCLOSURE5_POSITION', 'HK_COMPLIANCE_DISCLOSURE5_RELATIONSHIP'),
  ...all(text(), 'HK_COMPLIANCE_DISCLOSURE6_NAME', 'HK_COMPLIANCE_DISCLOSURE6_COMPANY_NAME'),
  ...all(text(), 'HK_COMPLIANCE_DISCLOSURE6_POSITION', 'HK_COMPLIANCE_DISCLOSURE6_RELATIONSHIP'),
  ...all(text(), 'HK_COMPLIANCE_DISCLOSURE8_ACCOUNT_NAME'),
  ...all(text(), 'HK_COMPLIANCE_DISCLOSURE8_ACCOUNT_NUMBER'),
  ...all(text(), 'HK_COMPLIANCE_DISCLOSURE9_ACCOUNT_NAME'),
  ...all(text(), 'HK_COMPLIANCE_DISCLOSURE9_ACCOUNT_NUMBER'),
};

/** The accepted risk disclosure, and the three declarations beside the agreements. */
export const hkConfirmations = {
  HK_RISK_DISCLOSURE_CHECK: bool(),
  ...all(bool(), 'HK_AGREEMENT_CHECK1', 'HK_AGREEMENT_CHECK2', 'HK_AGREEMENT_CHECK3'),
};

/**
 * Every answer of an application: its key in the saved text, and the reader of its value. A multiple choice
 * is the list of its ticked positions or codes.
 */
export const answers = {
  ...application,
  ...missing,
  ...delivered,
  ...identity,
  ...myInfo,
  ...pictures,
  ...home,
  ...work,
  ...regulatory,
  ...trading,
  ...assets,
  ...tax,
  ...taxForms,
  ...accountReview,
  ...professional,
  ...hkDisclosures,
  ...hkConfirmations,
  compliance_inquiry: ComplianceInquiry,
} satisfies Record<string, Reader<unknown>>;

declare const value: unique symbol;
/** A key that is known only at run time. */
export type MadeKey<V> = string & { readonly [value]: V };

type TableKey = keyof typeof answers;
export type AnswerKey = TableKey | MadeKey<unknown>;
export type Answer<K> =
  K extends MadeKey<infer V> ? V : K extends TableKey ? Readonly<Read<(typeof answers)[K]>> : never;
/** The keys of the answers of one type: `KeyOf<string>` are those of texts. */
export type KeyOf<V> =
  { [K in TableKey]: Answer<K> extends Readonly<V> ? K : never }[TableKey] | MadeKey<V>;

interface Made {
  /** The switch of a product group, named by the server. */
  permission: boolean;
  /** The page on which the user with this id closed the flow. */
  LAST_PAGE_NAME: string;
}
const prefixes: Record<keyof Made, string> = { permission: '', LAST_PAGE_NAME: 'LAST_PAGE_NAME' };

/** Makes the key of an answer that the table can't name. */
export const madeKey = <K extends keyof Made>(kind: K, name: string) =>
  `${prefixes[kind]}${name}` as MadeKey<Made[K]>;
