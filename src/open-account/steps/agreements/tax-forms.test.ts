import { expect, test } from 'vitest';
import { getFormField } from '../../model/oa-model.ts';
import { CountryInfo, option } from '../../model/option-values.ts';
import { questionnaireAnswer } from '../../model/options/questionnaire.ts';
import type { Answers } from '../../testing/fill-form.ts';
import { openStep } from '../../testing/open-step.ts';
import OaNonProSelfCertificationPage from '../finance/OaNonProSelfCertificationPage.tsx';
import OaCrsPage from './OaCrsPage.tsx';
import OaW8Page from './OaW8Page.tsx';

const country = (code: string, name = code) => CountryInfo({ country_code: code, country: name });
const canadian = {
  license: 'QVNZ',
  country: country('IND', 'India'),
  live_country: country('CAN', 'Canada'),
  tax_country: country('CAN', 'Canada'),
  name_type: option('', 0),
  oversea1_first_name: 'Asha',
  oversea1_last_name: 'Rao',
  oversea2_state: 'Ontario',
  oversea2_city: 'Toronto',
  oversea2_address_detail: '12 King Street',
  tax_number: '123',
};
const chinese = {
  country: country('CHN', 'China'),
  chinese_first_name: 'WANG',
  chinese_last_name: 'MING',
};
const singapore = country('SGP', 'Singapore');
const myInfo = {
  ...{ license: 'QVSG', use_my_info: 0, tax_country: singapore },
  ...{ my_info_name: 'TAN AH KOW', my_info_id_card: 'S1234567D' },
};

test.each<[string, Answers, string]>([
  ['in parts', { oversea1_last_name: ' Rao ' }, 'Asha Rao'],
  ['with a middle name', { oversea1_middle_name: 'K' }, 'Asha K Rao'],
  ['in one piece', { name_type: option('', 1), chinese_name: 'Budi' }, 'Budi'],
  ['Chinese', chinese, 'WANGMING'],
  ['of Hong Kong', { ...chinese, license: 'QVHK' }, 'WANG MING'],
  ['from MyInfo', myInfo, 'TAN AH KOW'],
])('the signature is the name exactly: %s', async (_, answers, name) => {
  const form = await openStep(OaW8Page, { ...canadian, ...answers });
  expect(form.item('填写签名')?.value).toBe(name);
  expect(form.complaint('填写签名', name.toLowerCase())).toContain('incorrect');
  expect(form.complaint('填写签名')).toBe('');
});

test.each<[string, Answers, [string, string | undefined]]>([
  ['elsewhere', {}, ['12 King Street', 'Ontario Toronto']],
  [
    'in China',
    {
      live_country: country('CHN'),
      oversea2_cn_address: option('广东省 深圳市 南山区'),
      oversea2_cn_address_detail: '1号',
    },
    ['1号', '广东省 深圳市 南山区'],
  ],
  [
    'in New Zealand',
    {
      live_country: country('NZL'),
      oversea2_nzl_street_no: '12',
      oversea2_nzl_street: 'Queen',
      oversea2_nzl_street_type: 'Street',
      oversea2_nzl_city: 'Auckland',
    },
    ['12 Queen Street', 'Auckland'],
  ],
  [
    'in Singapore, for an entity of Singapore',
    { live_country: country('SGP'), license: 'QVSG' },
    ['12 King Street', undefined],
  ],
  [
    'in Singapore, for another one',
    { live_country: country('SGP') },
    ['12 King Street', 'Ontario Toronto'],
  ],
])('the address of who lives %s', async (_, answers, lines) => {
  for (const step of [OaW8Page, OaCrsPage]) {
    const { item } = await openStep(step, { ...canadian, ...answers });
    expect([item('Permanent Address')?.value, item('Address')?.value]).toEqual(lines);
  }
});

const reason = { tax_number_switch: false, no_tax_reason: option('在另一种语言', '1') };
const other = { ...reason, no_tax_reason: option('x', 'other'), no_tax_reason_description: 'New' };
test.each<[string, Answers, string | undefined, string]>([
  ['a number', {}, '123', '123'],
  ['none yet', { tax_number: '' }, 'N/A(do not need to fill in)', 'N/A(do not need to fill in)'],
  [
    'none in New Zealand',
    { license: 'QVTUVO', tax_number: '' },
    'Not legally required',
    'No tax number or equivalent is required for the country',
  ],
  ['a reason, in the current language', reason, undefined, 'The country did not issue me a TIN'],
  ['another reason', other, undefined, 'New'],
  ['from MyInfo', myInfo, 'S1234567D', 'S1234567D'],
])('the tax number in both forms: %s', async (_, answers, w8, crs) => {
  const form = await openStep(OaW8Page, { ...canadian, ...answers });
  expect(form.item('Foreign tax identifying number')?.value).toBe(w8);
  expect(form.keys().includes('New')).toBe(crs === 'New');
  expect((await openStep(OaCrsPage, { ...canadian, ...answers })).item('Tax Number')?.value).toBe(
    crs,
  );
});

test('Singapore certifies more', async () => {
  const { keys } = await openStep(OaCrsPage, { ...canadian, ...myInfo });
  expect(keys()).toEqual(expect.arrayContaining(['NRIC/Passport Number', 'Place of Birth']));
});

test('who signs the US form declares three things', async () => {
  const { complaint } = await openStep(OaW8Page, canadian);
  const consent = '本人同意所有税务表格均用过电子形式而非纸质形式收集和发送';
  expect(complaint('我不是美国的收入税务居民', false)).toContain('Dealora');
  expect(complaint(consent, 1)).toBeTruthy();
  expect(complaint('capacityToSign')).toBeTruthy();
  expect([complaint('我不是美国的收入税务居民'), complaint(consent)]).toEqual(['', '']);
});

test('one yes makes a professional, who may change the answer', async () => {
  const { item, answer, complaint } = await openStep(OaNonProSelfCertificationPage);
  const classes = [null, 0, 1].map(given => {
    if (given !== null) answer('non_pro_self_cerf_ques3', given);
    return item('non_pro_self_cerf')?.value;
  });
  expect(classes).toEqual([0, 1, 0]);
  expect(complaint('non pro self certification question 9', 1)).toBeTruthy();
  expect(getFormField('non_pro_self_cerf')).toBeNull();
});

test('seven untouched answers of "no" count once they are confirmed', async () => {
  const { next } = await openStep(OaNonProSelfCertificationPage);
  expect(questionnaireAnswer(getFormField)).toBe(null);
  await next();
  expect(questionnaireAnswer(getFormField)).toBe('');
});
