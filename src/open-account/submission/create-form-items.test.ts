import { beforeEach, expect, test } from 'vitest';
import { forgetForm } from '../model/oa-model.ts';
import { option } from '../model/option-values.ts';
import { session } from '../model/session.ts';
import { fillForm } from '../testing/fill-form.ts';
import { createFormItems } from './create-form-items.ts';
import { customerAccountReview, getCarValue } from './customer-account-review.ts';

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
  oversea2_nzl_street: 'Cuba Street',
  oversea2_nzl_street_no: '12',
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
  stock_invest_exp: {
    tradeYears: option('1', 1),
    tradeTimes: option('2', 2),
    tradeKnowledge: option('3', 3),
  },
};

beforeEach(() => {
  forgetForm();
  const product = { name: '', products: [], is_disable: false };
  session.tradeProducts = [
    { ...product, perm_fields: ['stk_perm'] },
    { ...product, perm_fields: ['opt_perm', 'opt_more'] },
    { ...product, perm_fields: [] },
  ];
});

test('the whole body of a New Zealand application', () => {
  fillForm(newZealander);
  expect(createFormItems()).toEqual({
    country: 'NZL',
    legal_residence_country: 'NZL',
    born_country: 'NZL',
    tax_residence_country: 'NZL',
    issue_country: 'NZL',
    legal_residence_country_description: null,
    account_type: 'bs',
    license: 'QVNZ',
    name_type: 'COMMON',
    first_name: 'Aroha',
    last_name: 'Ngata',
    id_type: 'driving_ids',
    id_no: 'AB123456',
    birthday: '1990-01-31',
    id_expire_date: '-1',
    id_version: '123',
    gender: '2',
    job: 0,
    business: 4,
    career: -1,
    career_other: 'Potter',
    company: 'Clay Ltd',
    work_address: '',
    tax_identification_number: '049-091-850',
    regulatory_members: 'My brother',
    home_address_type: 'NZL',
    home_city: 'Wellington',
    home_district: 'Te Aro',
    home_postal: '6011',
    home_street_name: 'Cuba Street',
    home_street_number: '12',
    account_capabilities: 'CASH',
    questionnaire_answer: '2',
    use_singpass: false,
    invest_target: '1,2',
    open_account_purpose: '1,-1',
    open_account_purpose_other: 'Curiosity',
    net_assets: 2,
    expected_deposit_amount: 3,
    expected_deposit_frequency: 0,
    net_year_income: 3,
    multi_area: 0,
    use_flutter: 1,
    agreement_ids: '11,12',
    flow: 'v2',
    stk_perm: 1,
    stk_trade_year: 1,
    stk_trade_per_year: 2,
    stk_kl: 3,
    opt_perm: 0,
    opt_more: 0,
  });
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
  'QVNZ: retired, an "ib" account': [
    {
      ...status(4),
      open_account_type: 'ib',
      employment_wealth_source: [3, 1, 3],
      employment_income_source: [income(1, 100)],
    },
    {
      additional_source_income: undefined,
      wealth_source: '1,3',
      base_currency: 'USD',
      marital_status: '0',
      net_current_assets: 3,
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
  'QVAU: an Australian licence': [
    {
      ...from('AUS'),
      license: 'QVAU',
      oversea1_id_issue_state: { name: 'Victoria', abbr: 'VIC' },
      oversea2_aus_state: { name: 'Victoria', abbr: 'VIC' },
      oversea2_aus_street_type: { streetType: 'Road ' },
      open_account_fund_trade_indexes: [4, 0],
    },
    {
      id_state: 'VIC',
      id_version: undefined,
      home_state_code: 'VIC',
      home_street_type: 'Road',
      home_district: undefined,
      wealth_source: '10,14',
      regulatory_members: undefined,
      net_assets: undefined,
      questionnaire_answer: null,
      stk_perm: undefined,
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
      my_info_state: 'Singapore',
      source_wealth_enum_values: [1, 107],
      source_wealth1_other: 'Luck',
    },
    {
      name_type: 'SIMPLE',
      real_name: 'Tan Mei',
      real_name_en: 'Tan Mei',
      issue_country: 'SGP',
      use_singpass: true,
      id_expire_date: '-1',
      home_state: 'Singapore',
      wealth_source: '1,107',
      wealth_source_other: 'Luck',
      open_account_purpose: undefined,
    },
  ],
  'QVSG: from MyInfo, which has not told what document it is': [
    { license: 'QVSG', use_my_info: 0, my_info_id_card: 'S1' },
    { id_no: 'S1', id_type: 'driving_ids', issue_country: 'NZL', birthday: '1990-01-31' },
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

test('the Singapore review counts its answers from the server’s first', () => {
  fillForm({ regulatory_car_a: [0, 2], regulatory_car_c: [0, 2] });
  expect([getCarValue('regulatory_car_a'), getCarValue('regulatory_car_c')]).toEqual([
    '1,3',
    '11,13',
  ]);
});

test('the Singapore review leaves out the details of what is no longer ticked', () => {
  const details = {
    ...{ regulatory_car_b1_college: 'Otago', regulatory_car_c_company: 'Clay Ltd' },
    regulatory_car_b2_year: option('2015', 9),
  };
  const told = () => {
    const { B1, B2, C } = customerAccountReview() as Record<string, Record<string, unknown>>;
    return [B1!.college, B2!.year, C!.company];
  };
  fillForm({ ...details, regulatory_car_b1: [0], regulatory_car_b2: [0], regulatory_car_c: [0] });
  expect(told()).toEqual(['Otago', 9, 'Clay Ltd']);
  fillForm({ regulatory_car_b1: [], regulatory_car_b2: [], regulatory_car_c: [] });
  expect(told()).toEqual([null, null, null]);
});
