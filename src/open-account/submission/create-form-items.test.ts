import { beforeEach, expect, test } from 'vitest';
import { forgetForm } from '../model/oa-model.ts';
import { option } from '../model/option-values.ts';
import { session } from '../model/session.ts';
import { fillForm } from '../testing/fill-form.ts';
import { createFormItems } from './create-form-items.ts';

const country = (country_code: string) => ({
  country: country_code,
  country_code,
  tax_incentives: null,
  pinyin: null,
  tel_code: null,
});
const idType = (id_type: string, has_expire_date = 1) => ({
  name: id_type,
  id_type,
  sides: 1,
  has_expire_date,
  has_address: 0,
});

const from = (code: string) => ({
  country: country(code),
  live_country: country(code),
  born_country: country(code),
  tax_country: country(code),
  oversea1_issue_country: country(code),
});

const experience = (tradeYears: number, tradeTimes: number, tradeKnowledge: number) => ({
  tradeYears: option('x', tradeYears),
  tradeTimes: option('x', tradeTimes),
  tradeKnowledge: option('x', tradeKnowledge),
});

/** A New Zealander with a job, as every answer stands in the store. */
const newZealander = {
  ...from('NZL'),
  license: 'QVNZ',
  open_account_type: 'bs',
  use_my_info: 1,
  name_type: option('Full Name', 0),
  oversea1_first_name: 'Aroha',
  oversea1_last_name: 'Ngata',
  oversea1_id_type_model: idType('driving_ids'),
  oversea1_id_number: 'AB123456',
  oversea1_id_version: '123',
  oversea1_birthday: option('1990/01/31'),
  oversea1_gender: option('Female', '2'),
  oversea2_nzl_city: 'Wellington',
  oversea2_nzl_suburb: 'Te Aro',
  oversea2_nzl_street: 'Cuba',
  oversea2_nzl_street_type: 'Street',
  oversea2_nzl_street_no: '12',
  oversea2_nzl_address_no: '3B',
  oversea2_nzl_zip_code: '6011',
  employment_status: { value: 'Employed', server: 0 },
  employment_business: { code: 4, name: 'Arts' },
  employment_career: { code: -1, name: 'Other' },
  employment_career_other: 'Potter',
  employment_cpy_name: ' Clay Ltd ',
  tax_number: '049-091-850',
  regulatory_members: false,
  regulatory_members_name: ' My brother',
  account_capability: 'CASH',
  non_pro_self_cerf_ques2: 0,
  invest_target_enum_values: [1, 2],
  open_account_purpose_enum_values: [1, -1],
  open_account_purpose_other: 'Curiosity',
  net_asset: option('x', 2),
  agreement_ids: '11,12',
  opt_perm: false,
  stock_invest_exp: experience(1, 2, 3),
};

/** Singapore's customer account review. */
const review = {
  regulatory_car_a: [0, 2],
  regulatory_car_a2_new: 0,
  ...{ regulatory_car_b1: [1], regulatory_car_b1_college: 'Otago' },
  ...{ regulatory_car_b2: [0], regulatory_car_b2_year: option('2015', 9) },
  ...{ regulatory_car_c: [0, 2], regulatory_car_c_company: 'Clay Ltd' },
  regulatory_car_d1: 0,
  ...{ regulatory_car_d1_score_highest: '80', regulatory_car_d1_score_img: '/1' },
  ...{ regulatory_car_d2_new: 0, regulatory_car_d2_brokers_name: 'One' },
  ...{ regulatory_car_e: 0, regulatory_car_e_score: '90', regulatory_car_e_image: '/2' },
  ...{ regulatory_car_e2: 0, regulatory_car_e2_brokers_name: 'Two' },
};

beforeEach(() => {
  forgetForm();
  const product = { name: '', products: [], is_disable: false };
  session.tradeProducts = [
    { ...product, perm_fields: ['stk_perm'] },
    { ...product, perm_fields: ['opt_perm', 'opt_more'] },
    { ...product, perm_fields: ['fut_perm'] },
    { ...product, perm_fields: ['treasury_perm'] },
    { ...product, perm_fields: [] },
  ];
  session.showsDrivingNumber = true;
});

/** How the answers `from` a country are sent. */
const sentFrom = (code: string) => ({
  country: code,
  legal_residence_country: code,
  born_country: code,
  tax_residence_country: code,
  issue_country: code,
});
/** What she tells every entity. */
const shared = {
  name_type: 'COMMON',
  first_name: 'Aroha',
  last_name: 'Ngata',
  id_no: 'AB123456',
  birthday: '1990-01-31',
  gender: '2',
  job: 0,
  career: -1,
  career_other: 'Potter',
  tax_identification_number: '049-091-850',
  use_singpass: false,
  agreement_ids: '11,12',
  multi_area: 0,
  use_flutter: 1,
  flow: 'v2',
};

const bodies: Record<string, [answers: object, body: object]> = {
  QVNZ: [
    {},
    {
      ...sentFrom('NZL'),
      ...shared,
      legal_residence_country_description: null,
      account_type: 'bs',
      license: 'QVNZ',
      id_type: 'driving_ids',
      id_expire_date: '-1',
      id_version: '123',
      business: 4,
      company: 'Clay Ltd',
      work_address: '',
      regulatory_members: 'My brother',
      home_address_type: 'NZL',
      home_city: 'Wellington',
      home_district: 'Te Aro',
      home_postal: '6011',
      home_street_name: 'Cuba',
      home_street_type: 'Street',
      home_street_number: '12',
      home_unit_number: '3B',
      account_capabilities: 'CASH',
      questionnaire_answer: '2',
      invest_target: '1,2',
      open_account_purpose: '1,-1',
      open_account_purpose_other: 'Curiosity',
      net_assets: 2,
      expected_deposit_amount: 3,
      expected_deposit_frequency: 0,
      net_year_income: 3,
      ...{ stk_perm: 1, stk_trade_year: 1, stk_trade_per_year: 2, stk_kl: 3 },
      ...{ opt_perm: 0, opt_more: 0, fut_perm: 1 },
    },
  ],
  'QVSG, an "ib" account': [
    {
      ...{ country: country('MYS'), live_country: country('SGP'), born_country: country('IDN') },
      ...{ tax_country: country('THA'), oversea1_issue_country: country('VNM') },
      ...{ license: 'QVSG', open_account_type: 'ib', tel_code_explain: 'Moved here' },
      oversea1_middle_name: 'Hana',
      oversea1_id_type_model: { ...idType('national_ids'), has_address: 1 },
      oversea1_id_valid_date: option('2031/05/20', '2031-05-20'),
      ...{ marital_status: option('Married', '1'), family_member: option('Four', '4') },
      ...{ oversea2_address_detail: '10 Marina Boulevard', oversea2_zip_code: '018956' },
      oversea2_sg_address_same_as_id_card: true,
      ...{ employment_cpy_country: country('PHL'), employment_cpy_address_detail: '1 Jalan Raja' },
      ...{ regulatory_members_sg: false, regulatory_members_name_sg: 'A bank' },
      ...{ regulatory_stk_holder_sg: false, regulatory_stk_holder_symbol_sg: 'CLAY' },
      ...{ regulatory_litigation_sg: false, regulatory_litigation_detail_sg: 'Sued in 2001' },
      ...{ regulatory_pep_sg: false, regulatory_pep_detail_sg: 'A mayor' },
      ...{ regulatory_high_risk_sg: false, regulatory_high_risk_detail_sg: 'A pawnbroker' },
      ...{ total_asset: option('x', 5), net_annual_income: option('x', 4) },
      ...{ source_wealth_enum_values: [1, 107], source_wealth1_other: 'Luck' },
      ...{ opt_perm: true, option_invest_exp: experience(4, 5, 6) },
      ...{ future_invest_exp: experience(7, 8, 9), treasury_invest_exp: experience(10, 11, 12) },
      ...review,
    },
    {
      ...shared,
      country: 'MYS',
      legal_residence_country: 'SGP',
      born_country: 'IDN',
      tax_residence_country: 'THA',
      issue_country: 'VNM',
      legal_residence_country_description: 'Moved here',
      account_type: 'ib',
      license: 'QVSG',
      middle_initial: 'Hana',
      id_type: 'national_ids',
      id_expire_date: '2031-05-20',
      marital_status: '1',
      family_member: '4',
      business: 4,
      company: 'Clay Ltd',
      work_address: '1 Jalan Raja',
      work_country: 'PHL',
      regulatory_members: 'A bank',
      regulatory_stockholder: 'CLAY',
      regulatory_litigation: 'Sued in 2001',
      regulatory_pep: 'A mayor',
      regulatory_high_risk: 'A pawnbroker',
      home_address_type: 'SGP',
      home_detail: '10 Marina Boulevard',
      home_postal: '018956',
      same_residence_addr: 1,
      base_currency: 'USD',
      account_capabilities: 'MARGIN',
      questionnaire_answer: '2',
      invest_target: '1,2',
      net_current_assets: 3,
      total_assets: 5,
      net_year_income: 4,
      wealth_source: '1,107',
      wealth_source_other: 'Luck',
      regulatory_car: {
        A: { choices: '1,3' },
        A2: { choices: '12' },
        B1: { choices: '2', college: 'Otago' },
        B2: { choices: '1', year: 9 },
        C: { choices: '11,13', company: 'Clay Ltd' },
        D: { choices: '1', scores: '80', image: '/1' },
        D2: { choices: '1', broker: 'One' },
        E: { choices: '1', scores: '90', image: '/2' },
        E2: { choices: '1', broker: 'Two' },
      },
      ...{ stk_perm: 1, stk_trade_year: 1, stk_trade_per_year: 2, stk_kl: 3 },
      ...{ opt_perm: 1, opt_more: 1, opt_trade_year: 4, opt_trade_per_year: 5, opt_kl: 6 },
      ...{ fut_perm: 1, fut_trade_year: 7, fut_trade_per_year: 8, fut_kl: 9 },
      ...{ treasury_perm: 1, treasury_trade_year: 10, treasury_trade_per_year: 11 },
      treasury_kl: 12,
    },
  ],
  QVAU: [
    {
      ...from('AUS'),
      license: 'QVAU',
      oversea1_id_issue_state: { name: 'Victoria', abbr: 'VIC' },
      oversea1_id_driving_number: 'D123',
      ...{ employment_business: { code: 30, name: 'Other' }, employment_business_other: 'Clay' },
      ...{ oversea2_aus_address_no: '4', oversea2_aus_street_no: '56' },
      ...{ oversea2_aus_street: 'Lygon', oversea2_aus_street_type: { streetType: 'Road ' } },
      ...{ oversea2_aus_district: 'Carlton', oversea2_aus_zip_code: '3053' },
      oversea2_aus_state: { name: 'New South Wales', abbr: 'NSW' },
      open_account_fund_trade_indexes: [4, 0],
      expected_deposit: option('x', 6),
    },
    {
      ...sentFrom('AUS'),
      ...shared,
      legal_residence_country_description: null,
      account_type: 'bs',
      license: 'QVAU',
      id_type: 'driving_ids',
      id_expire_date: '-1',
      id_state: 'VIC',
      driving_number: 'D123',
      business: 30,
      business_other: 'Clay',
      work_address: '',
      wealth_source: '10,14',
      home_address_type: 'AUS',
      home_city: 'Carlton',
      home_postal: '3053',
      home_state_code: 'NSW',
      home_street_name: 'Lygon',
      home_street_type: 'Road',
      home_street_number: '56',
      home_unit_number: '4',
      account_capabilities: 'CASH',
      questionnaire_answer: null,
      open_account_purpose: '1,-1',
      open_account_purpose_other: 'Curiosity',
      expected_deposit_amount: 6,
      net_year_income: 3,
    },
  ],
};

test.each(Object.entries(bodies))('the whole body: %s', (_, [answers, body]) => {
  fillForm({ ...newZealander, ...answers });
  expect(createFormItems()).toEqual(body);
});

const income = (index: number, percent: number | null, description = '') => ({
  name: 'x',
  index,
  percent,
  description,
});
const status = (server: number) => ({ employment_status: { value: '', server } });

/** What an answer changes in the body; undefined for a key that is not sent. */
const cases: Record<string, [answers: object, sent: object]> = {
  'QVNZ: a mainland applicant': [
    {
      ...from('CHN'),
      id_number: '110101199003070011',
      chinese_name: '王小明',
      chinese_first_name: '王',
      chinese_last_name: '小明',
      chinese_home_address: option('北京市 北京市 东城区'),
      chinese_home_address_detail: '1号',
    },
    {
      name_type: 'CHN',
      real_name: '王小明',
      last_name: '王',
      first_name: '小明',
      id_type: 'domestic_ids',
      id_no: '110101199003070011',
      birthday: undefined,
      gender: undefined,
      same_residence_addr: 1,
      tax_identification_number: undefined,
      home_state: '北京市',
      home_district: '东城区',
      home_detail: '1号',
      home_postal: undefined,
    },
  ],
  'QVSG: the number of a mainland card tells birthday and gender': [
    {
      ...from('SGP'),
      license: 'QVSG',
      country: country('CHN'),
      oversea1_issue_country: country('CHN'),
      oversea1_id_type_model: idType('domestic_ids'),
      oversea1_id_number: '11010119900307002X',
      oversea1_gender: null,
      oversea1_birthday: null,
    },
    { birthday: '1990-03-07', gender: 1 },
  ],
  'QVHK: a Chinese who lives in China is asked for address and tax number like others': [
    {
      ...from('CHN'),
      license: 'QVHK',
      oversea2_cn_address: option('广东省 深圳市 南山区'),
      oversea2_cn_address_detail: '1号',
    },
    { home_city: '深圳市', home_detail: '1号', tax_identification_number: '049-091-850' },
  ],
  'QVNZ: a student without a tax number': [
    {
      ...status(2),
      tax_number_switch: false,
      no_tax_reason: option('Other', 'other'),
      no_tax_reason_description: 'New here',
    },
    {
      additional_source_income: '10:100',
      source_type_desc_other: '无',
      company: undefined,
      tax_identification_number: undefined,
      tax_identification_reason: 'other',
      tax_identification_description: 'New here',
    },
  ],
  'QVNZ: self-employed, and a shareholder': [
    {
      ...status(7),
      employment_business_desc: 'Vases',
      ...{ regulatory_stk_holder: false, regulatory_stk_holder_symbol: 'CLAY' },
    },
    { business_description: 'Vases', career: undefined, regulatory_stockholder: 'CLAY' },
  ],
  'QVNZ: retired, an "ib" account': [
    {
      ...status(4),
      open_account_type: 'ib',
      employment_wealth_source: [3, 1, 3],
      employment_income_source: [income(1, 100)],
      net_current_asset: option('x', 5),
    },
    {
      additional_source_income: undefined,
      wealth_source: '1,3',
      marital_status: '0',
      net_current_assets: 5,
      net_assets: 3,
      total_assets: 3,
      open_account_purpose: undefined,
    },
  ],
  'QVTUVO: an Indian document': [
    {
      license: 'QVTUVO',
      oversea1_issue_country: country('IND'),
      oa_form_file_no: 'F1',
      employment_income_source: [income(1, 60), income(10, 40, 'Rent')],
      regulatory_nzx_members: false,
      regulatory_nzx_members_name: 'NZX',
    },
    {
      file_no: 'F1',
      additional_source_income: '',
      source_type_desc_other: undefined,
      regulatory_prescribed: 'NZX',
      regulatory_members: undefined,
      job: undefined,
      business: undefined,
      company: undefined,
      invest_target: undefined,
      stk_perm: 1,
      stk_kl: undefined,
      opt_perm: undefined,
    },
  ],
  'QVTUVO: a Chinese in Canada, who wants options': [
    {
      ...{ ...from('CHN'), live_country: country('CAN') },
      license: 'QVTUVO',
      oversea1_id_type_model2: idType('passport_ids'),
      oversea1_id_number2: 'E1234567',
      ...{ oversea2_state: 'Ontario', oversea2_city: 'Toronto' },
      ...{ oversea2_address_detail: '1 Main St', oversea2_zip_code: 'M4C' },
      ...{ stk_trade_year: option('x', 11), opt_perm: true },
    },
    {
      ...{ id_type2: 'passport_ids', id_no2: 'E1234567', issue_country2: 'CHN' },
      ...{ home_state: 'Ontario', home_city: 'Toronto' },
      ...{ home_detail: '1 Main St', home_postal: 'M4C' },
      ...{ stk_trade_year: 11, opt_perm: 1 },
    },
  ],
  'QVSG: from MyInfo': [
    {
      license: 'QVSG',
      use_my_info: 0,
      my_info_name: 'Tan Mei',
      my_info_id_card: 'S1',
      my_info_id_type: 'national_ids',
      my_info_detail: '1 Main Rd',
      my_info_zip_code: '018956',
      my_info_state: 'Singapore',
      my_info_city: 'Bedok',
    },
    {
      name_type: 'SIMPLE',
      real_name: 'Tan Mei',
      real_name_en: 'Tan Mei',
      issue_country: 'SGP',
      use_singpass: true,
      id_expire_date: '-1',
      home_state: 'Singapore',
      home_city: 'Bedok',
      home_detail: '1 Main Rd',
      home_postal: '018956',
      open_account_purpose: undefined,
    },
  ],
  'QVSG: from MyInfo, which has not told what document it is': [
    { license: 'QVSG', use_my_info: 0, my_info_id_card: 'S1' },
    { id_no: 'S1', id_type: 'driving_ids', issue_country: 'NZL', birthday: '1990-01-31' },
  ],
  'QVSG: the details of what is no longer ticked in the review': [
    {
      ...{ license: 'QVSG', ...review },
      ...{ regulatory_car_b1: [], regulatory_car_b2: [], regulatory_car_c: [] },
    },
    {
      regulatory_car: expect.objectContaining({
        B1: { choices: '', college: null },
        B2: { choices: '', year: null },
        C: { choices: '', company: null },
      }),
    },
  ],
  'QVLX: somebody with a job, but not asked for whom': [
    { ...from('IND'), license: 'QVLX', employment_cpy_name: 'told another entity' },
    { job: 0, career: -1, company: null },
  ],
  'QVLX: Brazil always has a tax number': [
    {
      ...from('BRA'),
      ...status(5),
      license: 'QVLX',
      oversea1_id_type_model: { ...idType('national_ids'), has_address: 1 },
      tax_number_switch: false,
      tax_number: '7',
      employment_income_source: [income(1, -1), income(10, null, ' Rent ')],
      oversea2_sg_address_same_as_id_card: true,
    },
    {
      tax_identification_number: '7',
      additional_source_income: '1,10',
      source_type_desc_other: 'Rent',
      same_residence_addr: 1,
      stk_perm: 1,
      stk_kl: undefined,
    },
  ],
};

test.each(Object.entries(cases))('%s', (_, [answers, sent]) => {
  fillForm({ ...newZealander, ...answers });
  const body = createFormItems();
  expect(Object.fromEntries(Object.keys(sent).map(key => [key, body[key]]))).toEqual(sent);
});
