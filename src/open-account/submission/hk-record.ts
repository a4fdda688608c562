import { type TextKey, t } from '../../strings/text.ts';
import { accountCapability } from '../model/account-capability.ts';
import type { AnswerKey } from '../model/answers.ts';
import { getBirthday } from '../model/birthday.ts';
import { homeArea } from '../model/loaded/hk-areas.ts';
import {
  type FormDataString,
  type Option,
  option,
  serverOf,
  worksInCompany,
} from '../model/option-values.ts';
import * as options from '../model/options/hk-options.ts';
import { ifAnswered, type Row, type ServerRecord, sent } from './rows.ts';

/** Connects an answer with a key of the Hong Kong server's record, in both directions. */
export interface HkRow extends Row {
  /** Undefined leaves the field as it is. Without `restore` the key isn't restored. */
  restore?: (value: unknown, record: ServerRecord) => unknown;
  /** The text explains another answer. A correction that removes that answer sends the text empty. */
  isTakenBack?: true;
}

/** The error for a missing answer. Its message is shown to the applicant. */
export const missing = (label: TextKey) => new Error(t('oaPleaseSelect', t(label)));

const filled = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** A text that is sent and restored as it is. */
const same = (server: string, field: AnswerKey): HkRow => ({
  ...sent(server, field),
  restore: value => (typeof value === 'string' ? value : null),
});

/** A text that explains another answer. */
const explained = (server: string, field: AnswerKey): HkRow => ({
  ...ifAnswered(server, field),
  restore: filled,
  isTakenBack: true,
});

type Choice = Exclude<Option, { tradeYears: unknown }>;
const chosenCode = (answer: unknown) => serverOf(answer as Choice | null);

const required = (server: string, field: AnswerKey, label: TextKey): HkRow => ({
  server,
  field,
  send(answer) {
    const code = chosenCode(answer);
    if (code === null) throw missing(label);
    return code;
  },
});

const choice = (
  server: string,
  field: AnswerKey,
  list: (record: ServerRecord) => Choice[],
  label: TextKey,
): HkRow => ({
  ...required(server, field, label),
  restore: (code, record) => list(record).find(each => serverOf(each) === code),
});

/** Ticked positions in the form, codes joined by "," in the record. */
const ticks = (server: string, field: AnswerKey, list: () => FormDataString[]): HkRow => ({
  server,
  field,
  send(answer) {
    const codes = list().map(serverOf);
    return ((answer ?? []) as number[]).map(index => codes[index]).join(',') || undefined;
  },
  restore(text) {
    if (typeof text !== 'string') return undefined;
    const codes = text.split(',');
    return list().flatMap((each, index) => (codes.includes(`${each.server}`) ? [index] : []));
  },
});

const area = required('home_district', 'home_district', 'area');

/** In the order in which they are sent. */
export const hkRows = {
  applicant: [
    required('country', 'country', 'oaCountry'),
    required('legal_residence_country', 'live_country', 'oaLiveCountry'),
    ifAnswered('born_country', 'born_country'),
    required('tax_residence_country', 'tax_country', 'oaTaxCountry'),
    required('issue_country', 'oversea1_issue_country', 'oaIssueCountry'),
    sent('legal_residence_country_description', 'tel_code_explain'),
    sent('account_type', 'open_account_type'),
    sent('license', 'license'),
    same('real_name', 'chinese_name'),
    same('last_name', 'chinese_first_name'),
    same('first_name', 'chinese_last_name'),
    {
      server: 'birthday',
      field: 'oversea1_birthday',
      send: getBirthday,
      restore: date => filled(date) && option(`${date}`.replaceAll('-', '/'), date),
    },
    choice('gender', 'oversea1_gender', options.genderList, 'oaGender'),

    {
      ...area,
      send: () => area.send(homeArea()),
      restore: abbr => filled(abbr) && { name: '', abbr },
    },
    same('home_street', 'home_street'),
    same('home_estate', 'home_estate'),
    same('home_block', 'home_block'),
    same('home_floor', 'home_floor'),
    same('home_flat', 'home_flat'),

    choice('job', 'employment_status', options.empStatusArray, 'oaHkJobInfoEmploymentStatus'),
    explained('job_other', 'employment_status_other'),
    {
      ...ifAnswered('business', 'employment_business'),
      // its name comes with the list of industries
      restore: code => (filled(`${code ?? ''}`) ? { code: Number(code), name: null } : undefined),
    },
    explained('business_other', 'employment_business_other'),
    choice(
      'career',
      'employment_career',
      ({ job }) => options.careerList(job as number),
      'oaHkJobInfoPosition',
    ),
    explained('company', 'employment_cpy_name'),
    {
      ...explained('work_address', 'work_detail'),
      restore: (address, { job }) =>
        worksInCompany({ value: null, server: job as number }) ? filled(address) : undefined,
    },
    explained('business_description', 'employment_business_desc'),
    { server: 'account_capabilities', field: 'account_capability', send: accountCapability },
    sent('agreement_ids', 'agreement_ids'),
  ],

  education: [
    choice(
      'education_level',
      'employment_education_level',
      options.educationLevelList,
      'oaHkJobInfoEducationLevelTitle',
    ),
  ],

  money: [
    choice('invest_horizon', 'HK_INVEST_HORIZON', options.horizonList, 'oaHkInvestmentInfoHorizon'),
    ticks('invest_target', 'HK_INVEST_TARGET', options.investTargetList),
    explained('invest_target_other', 'HK_INVEST_TARGET_OTHER'),
    {
      server: 'derivatives_experience',
      field: 'HK_DERIVATIVES_EXPERIENCE',
      send: answer => (answer ? ((answer as number[]).includes(0) ? 1 : 2) : undefined),
      restore: code => (typeof code === 'number' ? [code === 1 ? 0 : 1] : undefined),
    },
    choice('net_assets', 'net_asset', options.netAssetList, 'oaHkAssetInfoTotalNetAsset'),
    choice(
      'net_year_income',
      'net_annual_income',
      options.annualIncomeList,
      'oaHkAssetInfoAnnualIncome',
    ),
    ticks('asset_items', 'HK_ASSET_ITEM', options.assetItemList),
    explained('asset_items_other', 'HK_ASSET_ITEM_OTHER'),
    ticks('wealth_source', 'HK_SOURCE_OF_FUND', options.sourceOfFund),
    explained('wealth_source_other', 'source_wealth1_other'),
  ],
} satisfies Record<string, HkRow[]>;
