/*
 * Holds the purposes of an account for each entity and turns the chosen table into options with
 * texts in the current language. The order of the rows matters: the last one is the purpose that
 * asks for a text, and the banned investment targets are matched to purposes by position.
 */
import { type TextKey, t } from '../../../strings/text.ts';
import { type Entity, ofEntity } from '../license.ts';
import { type FormDataString, type MultipleItem, option } from '../option-values.ts';

type Row = [key: TextKey, server: number, subTitle?: TextKey];

/**
 * The codes don't follow the order of the rows. The second row, 205, takes the second entry of the
 * ban list, which rules out targets 4 and 5.
 */
const tuvo: Row[] = [
  ['oaAssetInfoOpenAccountPurposeTuvo1', 201],
  ['oaAssetInfoOpenAccountPurposeTuvo2', 205],
  ['oaAssetInfoOpenAccountPurposeTuvo3', 203],
  ['oaAssetInfoOpenAccountPurposeTuvo4', 204],
  ['oaAssetInfoOpenAccountPurposeTuvo5', 202],
  ['oaAssetInfoOpenAccountPurposeQpnz6', 206],
];
const australia: Row[] = [
  ['oaAssetInfoOpenAccountPurposeQpnz0', 1],
  ['oaAssetInfoOpenAccountPurposeQpnz1', 2],
  ['oaAssetInfoOpenAccountPurposeQpnz2', 3],
  ['oaAssetInfoOpenAccountPurposeQpnz3', 4],
  ['oaAssetInfoOpenAccountPurposeQpnz4', 5],
  ['oaAssetInfoOpenAccountPurposeQpnz5', 6],
  ['oaAssetInfoOpenAccountPurposeQpnz6', -1],
];
/**
 * The second row alone has a subtitle. The last row's -1 is what `otherPurpose` returns for this
 * table; for QVTUVO it is 206.
 */
const usual: Row[] = [
  ['oaAssetInfoOpenAccountPurpose0', 1],
  ['oaAssetInfoOpenAccountPurpose1', 2, 'oaAssetInfoOpenAccountPurpose10'],
  ['oaAssetInfoOpenAccountPurpose2', 3],
  ['oaAssetInfoOpenAccountPurpose3', 4],
  ['oaAssetInfoOpenAccountPurpose4', 5],
  ['oaAssetInfoOpenAccountPurpose5', 6],
  ['oaAssetInfoOpenAccountPurpose6', -1],
];

const purposes: Record<Entity, Row[]> = {
  QVNZ: usual,
  QVTUVO: tuvo,
  QVAU: australia,
  QVSG: usual,
  QVLX: usual,
  QVHK: usual,
};

/** Why the account is opened. */
export const getOaPurpose = (): MultipleItem[] =>
  ofEntity(purposes).map(([key, server, subTitle]) => ({
    title: t(key),
    subTitle: subTitle && t(subTitle),
    server,
  }));

/** The last purpose asks for a text. */
export const otherPurpose = () => ofEntity(purposes).at(-1)![1];

/** Where the money for trading comes from. */
export const getFundTradeList = (): FormDataString[] => [
  option(t('oaAssetInfoFundTradeItem1'), 14),
  option(t('oaAssetInfoFundTradeItem2'), 15),
  option(t('oaAssetInfoFundTradeItem3'), 16),
  option(t('oaAssetInfoFundTradeItem4'), 17),
  option(t('oaAssetInfoFundTradeItem5'), 10),
];
