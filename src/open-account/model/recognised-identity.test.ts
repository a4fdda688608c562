import { expect, test } from 'vitest';
import { SingPassUserInfo } from './loaded/server-records.ts';
import { forgetForm, getFormField, saveFormField } from './oa-model.ts';
import { saveMyInfo } from './recognised-identity.ts';

test('what was typed beside MyInfo stays for the same person alone', () => {
  forgetForm();
  const fetch = (id_no: string, more = {}) => {
    saveMyInfo(SingPassUserInfo({ id_no, ...more }));
    return [getFormField('my_info_detail'), getFormField('my_info_expiry_date')?.server];
  };
  fetch('F1234567N', { pass_expiry_date: '2030-01-01' });
  saveFormField('my_info_detail', '1 Orchard Road');
  expect(fetch('F1234567N')).toEqual(['1 Orchard Road', '2030-01-01']);
  expect(fetch('S1234567D')).toEqual([null, undefined]);
});
