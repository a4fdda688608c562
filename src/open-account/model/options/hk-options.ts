/*
 * Pairs the texts of the Hong Kong forms with the codes that the server gets. Each list is a
 * function, so its texts are looked up at every call and not when the module loads. Some lists
 * name a code for each text, money bands count up from 301, and the lists taken from numbered
 * texts get their codes by position.
 */
import { amounts } from '../../../strings/amounts.ts';
import { type TextKey, t } from '../../../strings/text.ts';
import {
  type EmploymentStatus,
  type IncomeSource,
  type IndustryInfo,
  option,
} from '../option-values.ts';
import { arrayOf } from './array-resource.ts';

/** The option lists of the Hong Kong forms, with their server codes. */
const list =
  (...entries: [key: TextKey, server: unknown][]) =>
  () =>
    entries.map(([key, server]) => option(t(key), server));

export const sourceOfFund = list(
  ['salaryPastIncome', 100],
  ['oaAssetInfoSgSourceWealth1', 101],
  ['oaAssetInfoSgSourceWealth2', 102],
  ['oaAssetInfoSgSourceWealth3', 103],
  ['oaAssetInfoSgSourceWealth4', 104],
  ['oaAssetInfoSgSourceWealth5', 105],
  ['oaAssetInfoSgSourceWealth6', 106],
  ['oaAssetInfoSgSourceWealth7', 107],
);
// the answers are positions
export const OTHER_FUND = 7;

export const assetItemList = list(
  ['oaHkAssetInfoAssetItem1', 1],
  ['oaHkAssetInfoAssetItem2', 2],
  ['oaHkAssetInfoAssetItem3', 3],
  ['oaHkAssetInfoAssetItem4', 4],
  ['oaTextOthers', 5],
);
/**
 * Again a position: the fifth entry, whose server code is 5.
 */
export const OTHER_ASSET = 4;

export const investTargetList = list(
  ['oaAssetInfoInvestTarget3', 11],
  ['oaHkInvestmentInfoObjective2', 12],
  ['oaAssetInfoInvestTarget0', 13],
  ['oaHkInvestmentInfoObjective4', 14],
  ['oaTextOthers', 15],
);
/**
 * Position 4, which has the server code 15.
 */
export const OTHER_TARGET = 4;

export const horizonList = list(
  ['oaHkInvestmentInfoHorizonShort', 1],
  ['oaHkInvestmentInfoHorizonMedium', 2],
  ['oaHkInvestmentInfoHorizonLong', 3],
);

export const tradeYears = list(
  ['oaHkTradeYears1', 21],
  ['oaHkTradeYears2', 22],
  ['oaHkTradeYears3', 23],
  ['oaHkTradeYears4', 24],
  ['oaHkTradeYears5', 25],
);

export const educationLevelList = list(
  ['oaHkJobInfoEducationLevel1', 1],
  ['oaHkJobInfoEducationLevel2', 2],
  ['oaHkJobInfoEducationLevel3', 3],
  ['oaHkJobInfoEducationLevel4', 4],
  ['oaHkJobInfoEducationLevel5', 5],
);

export const genderList = list(['oaUserGenderMale', 0], ['oaUserGenderFemale', 1]);

/** Bands of money. The last has no upper limit. */
const bands = (below: string[], top: string) => () =>
  [...below.map(amounts), t('oaHkAssetInfoTotalNetAssetMoreThan', amounts(top))].map(
    (text, index) => option(text, 301 + index),
  );
/**
 * The six bands with an upper limit get 301 to 306, and the open one above 4M gets 307.
 */
export const annualIncomeList = bands(
  ['0-320K', '320K-600K', '600K-800K', '800K-1.2M', '1.2M-2M', '2M-4M'],
  '4M',
);
/**
 * The codes start at 301 here too, so a code has a meaning only within its list: 304 is 2M-4M here
 * but 800K-1.2M for the annual income.
 */
export const netAssetList = bands(['0-400K', '400K-800K', '800K-2M', '2M-4M', '4M-8M'], '8M');

/**
 * Matched by position to the eight texts, so both must keep the same order: the third text has
 * code 7, the last 100.
 */
const STATUS_CODES = [0, 1, 7, 2, 3, 4, 5, 100];
/** Code 100, "other", asks for a text. */
export const empStatusArray = (): EmploymentStatus[] =>
  arrayOf('oa_emp_status_hk').map((value, index) => ({ value, server: STATUS_CODES[index]! }));

/** The positions for an employment status: 0 is employed, all others self-employed. */
export const careerList = (employmentStatus: number | null): IndustryInfo[] => {
  // A status of null also leads to the self-employed list. The codes run from 1001 to 1005 for the
  // employed and from 1101 to 1103 for the self-employed.
  const [key, first] =
    employmentStatus === 0
      ? (['oa_career_employed_hk', 1001] as const)
      : (['oa_career_self_employed_hk', 1101] as const);
  return arrayOf(key).map((name, index) => ({ code: first + index, name }));
};

/**
 * Of the fourteen texts, the one at position 12 is dropped and the last, at position 13, gets
 * index 14. The thirteen entries left have the indexes 0 to 11 and 14, so an index is not always a
 * position in this list.
 */
export const incomeSourceList = (): IncomeSource[] =>
  arrayOf('oa_source_income_sgp')
    .map((name, entry) => ({ name, index: entry < 12 ? entry : 14, percent: 0, description: '' }))
    .filter((_, entry) => entry !== 12);
