import { amounts } from '../../../strings/amounts.ts';
import { type NumberedTexts, numberedText, type TextKey, t } from '../../../strings/text.ts';
import { type Entity, isTUVO, ofEntity } from '../license.ts';
import { type FormDataString, option } from '../option-values.ts';
import type { Amount } from '../questions.ts';
import { numbered } from './array-resource.ts';
import { getOaPurpose } from './purpose-options.ts';

/** How an amount of money is asked for: as a band. */
interface AmountQuestion {
  title: TextKey;
  bands: () => FormDataString[];
}
type AmountQuestions = Readonly<Record<Amount, AmountQuestion>>;

/** The texts of the bands are those of the question and a number. */
const upTo = (last: number, title: NumberedTexts & TextKey): AmountQuestion => ({
  title,
  bands: () => numbered(title, 0, last),
});
const usual: AmountQuestions = {
  net_current_asset: upTo(8, 'oaAssetInfoNetCurrentAsset'),
  net_asset: upTo(12, 'oaAssetInfoNetAsset'),
  total_asset: upTo(11, 'oaAssetInfoTotalAsset'),
  net_annual_income: upTo(8, 'oaAssetInfoNetAnnualIncome'),
  expected_deposit: upTo(8, 'oaAssetInfoExpectedDeposit'),
};

/** QVTUVO's bands are the same in every language; only the separators in their figures differ. */
const tuvoBands =
  (...texts: string[]) =>
  () =>
    texts.map((text, index) => option(amounts(text), 201 + index));
const tuvoIncome = tuvoBands(
  ...['<100,000', '100,000-250,000', '250,000-500,000', '500,000-1,000,000', '>=1,000,000'],
);
const tuvo: AmountQuestions = {
  ...usual,
  net_asset: {
    title: 'oaAssetInfoNetAssetTuvo',
    bands: tuvoBands(
      ...['0-100,000', '100,000 – 500,000', '500,000-1,000,000', '1,000,000-5,000,000'],
      '>=5,000,000',
    ),
  },
  net_annual_income: { title: 'oaAssetInfoNetAnnualIncomeTuvo', bands: tuvoIncome },
  expected_deposit: { title: 'oaAssetInfoExpectedDepositTuvo', bands: tuvoIncome },
};

const amountQuestions: Record<Entity, AmountQuestions> = {
  QVNZ: usual,
  QVTUVO: tuvo,
  QVAU: usual,
  QVSG: usual,
  QVLX: usual,
  // for those who live abroad
  QVHK: usual,
};
export const amountQuestion = (amount: Amount) => ofEntity(amountQuestions)[amount];
/** Whether the entity asks for an amount in bands that only it has. */
export const hasOwnBands = (amount: Amount) => amountQuestion(amount) !== usual[amount];

/** Where the money comes from; "other" asks for a text. */
export const getSourceWealth = () => numbered('oaAssetInfoSgSourceWealth', 0, 7, 100);
export const OTHER_WEALTH = 107;

/** Where the wealth of applicants for an "ib" account comes from. */
export const getSourceOfWealth = () =>
  numbered('oaAssetInfoSourceWealth', 0, OTHER_SOURCE_OF_WEALTH);
export const EMPLOYMENT_INCOME = 1;
export const OTHER_SOURCE_OF_WEALTH = 8;

/** From rarely to often, for QVTUVO from often to rarely. */
export function getDepositFrequencies(): FormDataString[] {
  const given = (number: number) => numberedText('oaAssetInfoExpectedDepositFreq', number);
  const texts = [given(0), given(2), given(1), isTUVO() ? t('daily') : given(3)];
  const frequencies = texts.map((text, code) => option(text, code));
  return isTUVO() ? frequencies.reverse() : frequencies;
}

/** Speculation, trading profits, long-term, hedging, dividend, preservation. */
export const getInvestTarget = () => numbered('oaAssetInfoInvestTarget', 0, 5);
export const SPECULATION = 0;
export const TRADING_PROFITS = 1;

/** The objectives that each purpose rules out, in the order of the purposes. */
const BANNED = [[0], [4, 5], [5], [5], [2, 4, 5], [0, 5]];

export function getTargetBanList(purposes: readonly number[]): number[] {
  const places = getOaPurpose().map(({ server }) => server);
  return [
    ...new Set(
      BANNED.flatMap((targets, place) => (purposes.includes(places[place]!) ? targets : [])),
    ),
  ];
}
