import { expect, test, vi } from 'vitest';
import { pushPages, topStep } from '../../flow/stack.ts';
import type { FormItemTextField } from '../../form/items.ts';
import { setAusStates } from '../../model/loaded/aus-state-model.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { CountryInfo, OverseaIdTypeModel } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import { getGooglePlaceDetail } from '../../service/places.ts';
import { homeAddress } from '../../submission/home-address.ts';
import type { Answers } from '../../testing/fill-form.ts';
import { openStep } from '../../testing/open-step.ts';
import OaOverseaAddressPage from './OaOverseaAddressPage.tsx';

vi.mock('../../model/track.ts');
vi.mock('../../service/places.ts');

const SAME = 'oversea2_sg_address_same_as_id_card';
const NSW = { name: 'New South Wales', abbr: 'NSW' };
const card = OverseaIdTypeModel({ id_type: 'national_ids' });
const passport = OverseaIdTypeModel({ id_type: 'passport_ids' });
const open = (answers: Answers, flow: Partial<typeof session> = {}) =>
  openStep(
    OaOverseaAddressPage,
    { live_country: CountryInfo({ country_code: 'IND', country: 'India' }), ...answers },
    () => {
      setAusStates([NSW]);
      Object.assign(session, flow);
    },
  );

test.each<[type: string, answers: Answers, keys: string[], same?: boolean]>([
  ['NZL', { license: 'QVNZ' }, ['oversea2_nzl_address']],
  [
    'NZL',
    { license: 'QVNZ', oversea2_nzl_address: '1' },
    [
      ...['address', 'address_no', 'street_no', 'street', 'street_type', 'city', 'suburb'].map(
        part => `oversea2_nzl_${part}`,
      ),
      ...['oversea2_nzl_zip_code', 'oa_oversea_address_checkbox'],
    ],
  ],
  ['CHN', { license: 'QVSG' }, ['oversea2_cn_address', 'oversea2_cn_address_detail']],
  [
    'COMMON',
    { license: 'QVNZ', oversea1_id_type_model: card },
    ['oversea2_address_detail', 'oversea2_city', 'oversea2_state', 'oversea2_zip_code'],
  ],
  [
    'SGP',
    { license: 'QVSG', oversea1_id_type_model: card },
    [SAME, 'oversea2_address_detail', 'oversea2_zip_code'],
    true,
  ],
  [
    'SIMPLE2',
    { license: 'QVLX', oversea1_id_type_model: passport, [SAME]: true },
    ['oversea2_address_detail', 'oversea2_zip_code'],
  ],
])('an address of the type %s: %o', async (home_address_type, answers, keys, same) => {
  const step = await open({ home_address_type, ...answers });
  expect(step.keys()).toEqual(keys);
  expect(getFormField(SAME)).toBe(same ?? null);
});

test('who comes back finds every answer before anything is loaded', async () => {
  const address = { home_address_type: 'SGP', license: 'QVSG', oversea1_id_type_model: card };
  const step = await open(address);
  saveFormField(SAME, false);
  await pushPages(['next']);
  topStep()!.pop();
  expect(step.item(SAME)?.value).toBe(false);
});

test.each([
  ['NZL', 'oversea2_nzl_address'],
  ['AUS', 'oversea2_aus_address'],
])('nobody in %s goes on without an address', async (home_address_type, search) => {
  const { complaint } = await open({ license: 'QVNZ', home_address_type });
  expect([complaint(search), complaint(search, '12 Queen')]).toEqual([
    'Please input detail address',
    '',
  ]);
});

test('a picked address keeps nothing of the one before, even if its parts are not found', async () => {
  const typed = { oversea2_nzl_address: '1', oversea2_nzl_address_no: '5' };
  const step = await open({ license: 'QVNZ', home_address_type: 'NZL', ...typed });
  const pick = async (parts: Record<string, string> | null) => {
    vi.mocked(getGooglePlaceDetail).mockResolvedValue(parts && (type => parts[type] ?? null));
    (step.item('oversea2_nzl_address') as FormItemTextField).onClickFormField!('id');
    await vi.waitFor(() => expect(topStep()!.cover.value).toBe(null));
    return ['address_no', 'street_no', 'street', 'street_type'].map(
      part => step.item(`oversea2_nzl_${part}`)?.value,
    );
  };
  expect(await pick({ street_number: '12', route: 'Queen Street' })).toEqual([
    ...[null, '12', 'Queen', 'Street'],
  ]);
  expect(await pick({ street_number: '3', route: 'Broadway' })).toEqual([
    ...[null, '3', 'Broadway', null],
  ]);
  expect(await pick(null)).toEqual([null, null, null, null]);
});

test('a postcode is taken as its country writes it', async () => {
  const step = await open({ license: 'QVLX', home_address_type: 'CAN' });
  const address = step.item('oversea2_address_detail') as FormItemTextField;
  vi.mocked(getGooglePlaceDetail).mockResolvedValue(type =>
    type === 'postal_code' ? 'K1A 0B1' : null,
  );
  address.onClickFormField!('id');
  await vi.waitFor(() => expect(getFormField('oversea2_zip_code')).toBe('K1A0B1'));
  const { inputFormatters = [] } = step.item('oversea2_zip_code') as FormItemTextField;
  expect(inputFormatters.reduce((text, format) => format(text), '01310-100')).toBe('01310100');
});

const parts = {
  oversea2_aus_address_no: '5',
  oversea2_aus_street_no: '12',
  oversea2_aus_street: 'George',
  oversea2_aus_street_type: { streetType: 'Street' },
  oversea2_aus_district: 'Sydney',
  oversea2_aus_state: NSW,
  oversea2_aus_zip_code: '2000',
};
test.each([
  [parts, '5 12 George Street, Sydney NSW 2000'],
  [{ ...parts, oversea2_aus_street_type: null }, '5 12 George , Sydney NSW 2000'],
  [{ ...parts, oversea2_aus_zip_code: '' }, '5 12 George Street, Sydney NSW'],
  [{}, ''],
])('a change of a part makes the Australian line anew', async (answers, line) => {
  const step = await open({
    ...{ license: 'QVAU', home_address_type: 'AUS', oversea2_aus_address: 'old' },
    ...answers,
  });
  (step.item('oversea2_aus_street_no')!.onChanged as () => void)();
  expect(step.item('oversea2_aus_address')?.value).toBe(line);
});

test.each([
  ['SGP', undefined],
  ['COMMON', 'Ipoh'],
])('a city that was read is sent only where it is shown: %s', async (home_address_type, city) => {
  await open({ license: 'QVSG', home_address_type, oversea2_city: 'Ipoh' });
  expect(homeAddress().home_city).toBe(city);
});

test('an address that was read is edited on demand', async () => {
  const step = await open(
    { license: 'QVLX', home_address_type: 'SIMPLE2', oversea2_address_detail: '1 MG Road' },
    { isOCR: true },
  );
  const street = () => step.item('oversea2_address_detail') as { enabled?: boolean };
  expect(street().enabled).toBe(false);
  (step.item('ocrEdit') as unknown as { onClickDesc(): void }).onClickDesc();
  expect(street().enabled).not.toBe(false);
});
