import { expect, test } from 'vitest';
import { redact, redactText } from './redact.ts';

test('secrets leave no trace, a numeric code stays', () => {
  const body = {
    code: 10504,
    data: [{ verify_code: '1234', tradeToken: 'abc', name: 'A' }],
    card_no: '6222',
  };
  const hidden = {
    code: 10504,
    data: [{ verify_code: '***', tradeToken: '***', name: 'A' }],
    card_no: '***',
  };
  expect(redact(body)).toEqual(hidden);
  expect(redactText(JSON.stringify(body))).toBe(JSON.stringify(hidden));
});

test.each([
  ['GET https://h/p?access_token=abc&x=1', 'GET https://h/p?access_token=***&x=1'],
  ['header Bearer abc.def failed', 'header Bearer *** failed'],
  [
    '--> POST https://h/p\n{"password":"a b","code":5}',
    '--> POST https://h/p\n{"password":***,"code":5}',
  ],
  ['cut off: {"accessToken":"abc d', 'cut off: {"accessToken":***'],
  ['error code: 404', 'error code: 404'],
  ['<-- POST 200\n{"number":"6222020000000000000"}', '<-- POST 200\n{"number":"***"}'],
  ['{"number":"6222020000000000000"}', '{"number":"***"}'],
  ['{"number":"12"}', '{"number":"12"}'],
])('in a line: %s', (line, shown) => {
  expect(redactText(line)).toBe(shown);
});
