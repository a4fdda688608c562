import { beforeEach, expect, test } from 'vitest';
import { setCustomerInfo } from '../../model/loaded/customer-info-model.ts';
import { forgetForm, saveFormField } from '../../model/oa-model.ts';
import { addressChanges, fillAddress, isSaidToBeOnCard } from './corrected-address.ts';

beforeEach(forgetForm);

const held = (home_detail: string, home_state = '北京市') =>
  setCustomerInfo({
    ...{ country: 'CHN', legal_residence_country: 'CHN', id_type: 'domestic_ids' },
    ...{ home_state, home_city: '市辖区', home_district: '朝阳区', home_detail },
    same_residence_addr: 0,
  });

test('a correction outlasts a reload, until the server has another address', () => {
  saveFormField('license', 'QVNZ');
  held('建国路1号');
  fillAddress();
  saveFormField('chinese_home_address_detail1', '建国路2号');
  held('建国路1号');
  fillAddress();
  expect(addressChanges()).toMatchObject({ home_state: '北京市', home_detail: '建国路2号' });
  held('建国路3号');
  fillAddress();
  expect(addressChanges()).toMatchObject({ same_residence_addr: 0, home_detail: '建国路3号' });
});

test('an address in a city without districts comes back whole', () => {
  saveFormField('license', 'QVNZ');
  const home = { home_state: '广东省', home_city: '东莞市', home_district: '' };
  setCustomerInfo({ ...home, country: 'CHN', legal_residence_country: 'CHN' });
  fillAddress();
  expect(addressChanges()).toMatchObject(home);
});

test('an area that has no three parts never erases the server’s', () => {
  saveFormField('license', 'QVNZ');
  held('1 Main Road', 'Bei Jing');
  fillAddress();
  expect(addressChanges()).toEqual({
    ...{ modify_type: 'wrong_basic_profile', same_residence_addr: 0 },
    home_detail: '1 Main Road',
  });
});

test.each([
  ['QVSG', 0, 'Delhi'],
  ['QVLX', 0, ''],
  ['QVLX', 1, 'Delhi'],
])(
  '%s, on the card: %i, a corrected street goes with the city "%s"',
  (license, same, home_city) => {
    saveFormField('license', license);
    const home = { home_detail: '1 Old Road', home_city: 'Delhi' };
    setCustomerInfo({ ...home, id_type: 'national_ids', same_residence_addr: same });
    fillAddress();
    expect(addressChanges()).toMatchObject(home);
    saveFormField('oversea2_address_detail', '2 New Road');
    expect(addressChanges()).toMatchObject({ home_detail: '2 New Road', home_city });
  },
);

test('who has ticked that the card shows the address needs no proof, also after a reload', () => {
  const hold = (same_residence_addr: number) => {
    setCustomerInfo({ id_type: 'national_ids', same_residence_addr });
    fillAddress();
  };
  saveFormField('license', 'QVSG');
  hold(0);
  expect(isSaidToBeOnCard(false)).toBe(false);
  saveFormField('oversea2_sg_address_same_as_id_card', true);
  hold(0);
  expect(isSaidToBeOnCard(false)).toBe(true);
  // ticked by the server, not by the applicant
  hold(1);
  expect([false, true].map(isSaidToBeOnCard)).toEqual([false, true]);
});
