import { type TextKey, t } from '../../strings/text.ts';
import type { AnswerKey } from '../model/answers.ts';
import { getBirthday } from '../model/birthday.ts';
import { type FormDataString, type Option, option, serverOf } from '../model/option-values.ts';
import * as options from '../model/options/hk-options.ts';

export type ServerRecord = Record<string, unknown>;

/** Connects an answer with a key of the Hong Kong server's record, in both directions. */
export interface HkRow {
  server: string;
  field: AnswerKey;
  /** Undefined leaves the key out. */
  send: (answer: unknown) => unknown;
  /** Undefined leaves the field as it is. Without `restore` the key isn't restored. */
  restore?: (value: unknown, record: ServerRecord) => unknown;
  /** The employment statuses that are asked; all by default. */
  jobs?: number[];
  /** The text explains another answer. A correction that removes that answer sends the text empty. */
  isTakenBack?: true;
}

/** The error for a missing answer. Its message is shown to the applicant. */
export const missing = (label: TextKey) => new Error(t('oaPleaseSelect', t(label)));

const filled = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** Sent as it is, and not restored. */
const sentOnly = (server: string, field: AnswerKey): HkRow => ({
  server,
  field,
  send: value => value,
});
/** Always sent with the same value. */
const fixed = (field: AnswerKey, value: string): HkRow => ({
  ...sentOnly(field, field),
  send: () => value,
});

/** A text that is sent and restored as it is. */
const same = (server: string, field: AnswerKey): HkRow => ({
  ...sentOnly(server, field),
  restore: value => (typeof value === 'string' ? value : null),
});

/** A text that only some employment statuses are asked for. */
const asked = (server: string, field: AnswerKey, jobs: number[]): HkRow => ({
  ...sentOnly(server, field),
  restore: filled,
  jobs,
  isTakenBack: true,
});

/** A text that explains a choice. */
const explained = (server: string, field: AnswerKey): HkRow => ({
  server,
  field,
  send: text => text ?? undefined,
  restore: filled,
  isTakenBack: true,
});

type Choice = Exclude<Option, { tradeYears: unknown }>;
const chosenCode = (answer: unknown) => serverOf(answer as Choice | null);

const optionalChoice = (server: string, field: AnswerKey): HkRow => ({
  server,
  field,
  send: answer => chosenCode(answer) ?? undefined,
});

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

const EMPLOYED = 0;
const PIONEER = 1;
const SELF_EMPLOYED = 7;
const WORKING = [EMPLOYED, PIONEER, SELF_EMPLOYED];

/** In the order in which they are sent. */
export const hkRows = {
  applicant: [
    required('country', 'country', 'oaCountry'),
    required('legal_residence_country', 'live_country', 'oaLiveCountry'),
    optionalChoice('born_country', 'born_country'),
    required('tax_residence_country', 'tax_country', 'oaTaxCountry'),
    required('issue_country', 'oversea1_issue_country', 'oaIssueCountry'),
    sentOnly('legal_residence_country_description', 'tel_code_explain'),
    sentOnly('account_type', 'open_account_type'),
    sentOnly('license', 'license'),
    fixed('name_type', 'CHN'),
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

    fixed('home_address_type', 'HKG'),
    {
      ...required('home_district', 'home_district', 'area'),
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
      ...optionalChoice('business', 'employment_business'),
      // its name comes with the list of industries
      restore: code => (filled(`${code ?? ''}`) ? { code: Number(code), name: null } : undefined),
      jobs: WORKING,
    },
    { ...explained('business_other', 'employment_business_other'), jobs: WORKING },
    {
      ...choice(
        'career',
        'employment_career',
        ({ job }) => options.careerList(job as number),
        'oaHkJobInfoPosition',
      ),
      jobs: [EMPLOYED],
    },
    asked('company', 'employment_cpy_name', [EMPLOYED, PIONEER]),
    {
      ...asked('work_address', 'work_detail', [EMPLOYED, PIONEER]),
      restore: (text, { job }) => (job === EMPLOYED || job === PIONEER ? filled(text) : undefined),
    },
    asked('business_description', 'employment_business_desc', [SELF_EMPLOYED]),
    sentOnly('account_capabilities', 'account_capability'),
    sentOnly('agreement_ids', 'agreement_ids'),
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
