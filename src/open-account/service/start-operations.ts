import { json, present } from '../../platform/record.ts';
import { setCountryList } from '../model/loaded/country-model.ts';
import { location } from '../model/loaded/location-model.ts';
import { CountryGroup } from '../model/loaded/server-records.ts';
import { setUserInfoData, UserInfo } from '../model/loaded/user-info-model.ts';
import { OpenAccountType } from '../model/option-values.ts';
import { operation } from './operation.ts';

const Groups = present(CountryGroup);

// what the first step needs; the code of all other operations comes later

export const getUserInfo = operation({
  method: 'GET',
  host: 'oauth',
  path: '/api/v1/user/info',
  tag: '获取邮箱信息',
  read: UserInfo,
  bare: true,
  keep: setUserInfoData,
});

export const getCountryList = operation({
  method: 'GET',
  host: 'common',
  path: '/infobase/api/v1/static/field/country_account',
  tag: '获取国家列表',
  query: () => ({ need_group: 1 }),
  read: Groups,
  needsData: true,
  keep: groups => groups && setCountryList(groups),
});

/** The accounts that are open to applicants with these countries, given by their codes. */
export const getOpenAccountTypes = operation({
  method: 'GET',
  host: 'common',
  path: '/api/v1/account/available',
  tag: '获取可开户列表',
  query: (
    country: string | null,
    residence: string | null,
    birth: string | null,
    taxResidence: string | null,
  ) => ({
    country,
    legal_residence_country: residence,
    born_country: birth,
    tax_residence_country: taxResidence,
    latitude: location.latitude,
    longitude: location.longitude,
  }),
  read: present(OpenAccountType),
});

/** The user has read the opening notice. */
export const openAccountTips = operation({
  method: 'PUT',
  host: 'oauth',
  path: '/api/v1/auth/open_account_tips',
  tag: '用户知晓开户提醒',
  read: json,
  bare: true,
});
