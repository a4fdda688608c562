import { expect, test } from 'vitest';
import { isOCRMode } from './identity-rules.ts';
import { OCRUserInfo, SingPassUserInfo } from './loaded/server-records.ts';
import { forgetForm, getFormField, saveFormField } from './oa-model.ts';
import { option } from './option-values.ts';
import { saveMyInfo, saveRecognisedDocument, saveTravelDocument } from './recognised-identity.ts';

test('what was typed beside MyInfo stays for the same person alone', () => {
  forgetForm();
  const fetch = (id_no: string, more = {}) => {
    saveMyInfo(SingPassUserInfo({ id_no, ...more }));
    return [getFormField('my_info_detail'), getFormField('my_info_expiry_date')?.server];
  };
  fetch('F1234567N', { pass_expiry_date: '2030-01-01' });
  saveFormField('my_info_detail', '1 Orchard Road');
  const untold = { home_detail: '', pass_expiry_date: '' };
  expect(fetch('F1234567N', untold)).toEqual(['1 Orchard Road', '2030-01-01']);
  expect(fetch('S1234567D')).toEqual([null, undefined]);
});

test('a document counts as read if it tells all by itself; its one name decides the kind of name', () => {
  forgetForm();
  saveFormField('oversea1_gender', option('', 0));
  const read = { real_name: '李雷', id_no: '1 2', birthday: '1990-01-31' };
  saveRecognisedDocument(OCRUserInfo(read));
  expect(isOCRMode()).toBe(false);
  saveRecognisedDocument(OCRUserInfo({ ...read, gender: 1 }));
  expect([isOCRMode(), getFormField('name_type')?.server]).toEqual([true, 1]);
  expect(getFormField('oversea1_id_number')).toBe('12');
});

test.each([
  [{ id_expire_date: '2031-05-20', valid_date_end: '2031-05-20' }, '2031/05/20', false],
  [{ valid_date_end: '2031-05-20' }, '2031/05/20', false],
  [{ id_expire_date: '-1', valid_date_end: '2031-05-20' }, undefined, true],
  [{ valid_date_end: '-1' }, undefined, true],
  [{}, undefined, null],
])('a travel document read as %o: until %s, for ever: %s', (read, date, neverExpires) => {
  forgetForm();
  saveTravelDocument(OCRUserInfo(read));
  expect(getFormField('travel_document_expired_date')?.value).toBe(date);
  expect(getFormField('oversea1_id_long_time_valid')).toBe(neverExpires);
});
