/*
 * Checks the lookups over loaded areas and countries: how they are sorted and keyed, which country
 * is the default, and which countries may issue a document. The tests go through the real setters
 * and the real form store, which is emptied before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { forgetForm, saveFormField } from '../oa-model.ts';
import { CountryInfo, display } from '../option-values.ts';
import * as areas from './chinese-address-model.ts';
import {
  countries,
  getDefaultCountry,
  getIssueCountryList,
  setCountryList,
} from './country-model.ts';

beforeEach(forgetForm);

const country = (country_code: string) => CountryInfo({ country_code });
const codes = (list: readonly CountryInfo[]) => list.map(({ country_code }) => country_code);

test('areas of the same name in two provinces keep their own districts', () => {
  const province = (name: string, pinyin: string, district: string) => ({
    province: name,
    pinyin,
    city: [{ city: '市辖区', pinyin: 'shixiaqu', district: [{ district, pinyin: '' }] }],
  });
  // Both cities have the same name, so only the province in the key can tell their districts
  // apart.
  const list = areas.Provinces([
    province('无名', '1', 'x'),
    province('重庆市', 'chongqing', '渝中区'),
    province('北京市', 'beijing', '东城区'),
  ]);
  // The second call shows that loading again replaces the areas and doesn't add to them.
  areas.setChineseAreas(list);
  areas.setChineseAreas(list);
  // By pinyin "beijing" comes under B and "chongqing" under C; "1" is no letter, so that province
  // goes last although it was given first.
  expect(areas.getProvinceList().map(display)).toEqual(['北京市', '重庆市', '无名']);
  expect(areas.getDistrictList('重庆市', '市辖区').map(display)).toEqual(['渝中区']);
  expect(areas.getDistrictList('北京市', '市辖区').map(display)).toEqual(['东城区']);
});

test('the first group of countries is recommended, the others are the list', () => {
  const [sgp, hkg, aus] = ['SGP', 'HKG', 'AUS'].map(country) as [
    CountryInfo,
    CountryInfo,
    CountryInfo,
  ];
  setCountryList([{ items: [sgp, hkg] }, { items: [aus] }, { items: [hkg] }, { items: [sgp] }]);
  expect(codes(countries.recommended)).toEqual(['SGP', 'HKG']);
  expect(codes(countries.list)).toEqual(['AUS', 'HKG', 'SGP']);
  // HKG is listed and wins. NZL isn't, so AUS follows. With NZL and USA both unknown, Singapore
  // steps in, but not for an empty code.
  const defaults = [
    getDefaultCountry('HKG', 'AUS'),
    getDefaultCountry('NZL', 'AUS'),
    getDefaultCountry('NZL', 'USA'),
    getDefaultCountry('', 'USA'),
  ];
  expect(defaults.map(each => each?.country_code)).toEqual(['HKG', 'AUS', 'SGP', undefined]);
});

test('a document is issued by the country of tax residence or by that of the nationality', () => {
  expect(getIssueCountryList()).toEqual([]);
  saveFormField('country', country('CHN'));
  expect(codes(getIssueCountryList())).toEqual(['CHN']);
  saveFormField('tax_country', country('SGP'));
  expect(codes(getIssueCountryList())).toEqual(['SGP', 'CHN']);
  // Both fields now name the same country, which must be listed once.
  saveFormField('tax_country', country('CHN'));
  expect(codes(getIssueCountryList())).toEqual(['CHN']);
});
