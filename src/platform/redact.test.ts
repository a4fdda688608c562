/*
 * Runs `redact` over pairs of a line and its masked form. The rows cover plain and escaped JSON,
 * addresses, headers and cut-off text, and also values that must stay readable.
 */
import { expect, test } from 'vitest';
import { redact } from './redact.ts';

// A masked value keeps its opening quote, and its closing one if the line has it, so the cut-off
// row ends without a quote. Under `code`, bare digits stay but quoted text is masked. Under
// `number`, only 12 or more digits and spaces are masked, so "12" stays. `home_street_number`
// isn't matched at all, because an underscore before `number` is no word boundary.
test.each([
  [
    '{"code":10504,"data":[{"verify_code":"1234","tradeToken":"a\\"b","name":"A"}],"card_no":""}',
    '{"code":10504,"data":[{"verify_code":"***","tradeToken":"***","name":"A"}],"card_no":""}',
  ],
  [
    '{"id_no":"A1","id_no2":null,"mask_id_no":"A*","tax_identification_number":123,"id_type":"x"}',
    '{"id_no":"***","id_no2":null,"mask_id_no":"***","tax_identification_number":***,"id_type":"x"}',
  ],
  [
    '{"have_tax_identification_number":true,"country_code":"NZL","home_street_number":"12"}',
    '{"have_tax_identification_number":true,"country_code":"NZL","home_street_number":"12"}',
  ],
  [
    '{"text":"{\\"accessToken\\":\\"abc\\",\\"a\\":1}"}',
    '{"text":"{\\"accessToken\\":\\"***\\",\\"a\\":1}"}',
  ],
  [
    'GET https://h/p?access_token=abc&verify_code=12',
    'GET https://h/p?access_token=***&verify_code=***',
  ],
  [
    'GET https://h/p?account_id=U12&a=1 {"account_no":"123456","accountId":"U12"}',
    'GET https://h/p?account_id=***&a=1 {"account_no":"***","accountId":"***"}',
  ],
  ['header Bearer abc.def failed', 'header Bearer *** failed'],
  ['cut off: {"accessToken":"abc d', 'cut off: {"accessToken":"***'],
  ['error code: 404', 'error code: 404'],
  [
    '{"is_succ":true,"data":"<p class=\\"a\\">Tax number 123</p>","ok":1}',
    '{"is_succ":true,"data":"<***","ok":1}',
  ],
  [
    '{"content":{"answers":[{"value":"1 Main St [rear]"},{"value":"Yes+123"}]},"multi_area":0}',
    '{"content":{"answers":***},"multi_area":0}',
  ],
  ['{"code":"abc","number":"6222 0200 0000 000"}', '{"code":"***","number":"***"}'],
  ['{"number":"12"}', '{"number":"12"}'],
])('in a line: %s', (line, shown) => {
  expect(redact(line)).toBe(shown);
});
