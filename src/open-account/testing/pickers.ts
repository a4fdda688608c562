import type { Entity } from '../model/license.ts';
import { countries } from '../model/loaded/country-model.ts';
import { type CountryInfo, type FormDataString, option } from '../model/option-values.ts';
import { offered } from './back-end.ts';
import { chance } from './random.ts';

/** For tests: the pickers of the forms, with an applicant who chooses at random. */

export const showSinglePickerDialog = async (_: string, options: readonly unknown[]) =>
  options.length ? chance.random.one(options) : undefined;

/** One for each entity, and some whose documents, taxes or addresses are special. */
const COUNTRIES = ['CHN', 'HKG', 'SGP', 'AUS', 'NZL', 'CAN', 'MYS', 'IND', 'IDN', 'BRA', 'GBR'];

/** Where most applicants of each entity are from. */
const homes: Record<Entity, string> = {
  QVNZ: 'CHN',
  QVTUVO: 'NZL',
  QVAU: 'AUS',
  QVSG: 'SGP',
  QVLX: 'IND',
  QVHK: 'HKG',
};

export async function showCountryPickerDialog(
  _: unknown,
  { excludedData = [] }: { excludedData?: readonly CountryInfo[] } = {},
) {
  const { one, below } = chance.random;
  const code = below(2) ? homes[offered.entity] : one(COUNTRIES);
  const isExcluded = excludedData.some(({ country_code }) => country_code === code);
  return isExcluded ? undefined : countries.list.find(({ country_code }) => country_code === code);
}

export async function showInvestExperiencePickerDialog(
  _: string,
  lists: readonly FormDataString[][],
) {
  const [tradeYears, tradeTimes, tradeKnowledge] = lists.map(chance.random.one);
  return { tradeYears, tradeTimes, tradeKnowledge };
}

export const showCnAddressPickerDialog = async () =>
  option(chance.random.one(['广东省 深圳市 南山区', '广东省 东莞市 ', '北京市 市辖区 朝阳区']));

export const showYearPickerDialog = async () => 2000 + chance.random.below(20);

export async function showDatePickerDialog(_: unknown, { minDate }: { minDate?: Date }) {
  const isFuture = minDate && minDate.getFullYear() > 2000;
  const year = isFuture ? 2060 + chance.random.below(9) : 1955 + 5 * chance.random.below(11);
  return option(`${year}/03/07`, `${year}-03-07`);
}
