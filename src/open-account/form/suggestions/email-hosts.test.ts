import { beforeEach, expect, test } from 'vitest';
import { forgetForm, saveFormField } from '../../model/oa-model.ts';
import { CountryInfo } from '../../model/option-values.ts';
import { emailSuggestions } from './email-hosts.ts';

beforeEach(forgetForm);
const texts = (typed: string) => emailSuggestions(typed).map(({ text }) => text);

test('addresses are completed with what the nationality uses most', () => {
  expect(texts('joe')).toHaveLength(11);
  saveFormField('country', CountryInfo({ country_code: 'sgp' }));
  expect([texts('joe').length, texts('joe')[3]]).toEqual([12, 'joe@singnet.com.sg']);
  saveFormField('country', CountryInfo({ country_code: 'CHN' }));
  expect([texts('joe').length, texts('joe')[0]]).toEqual([13, 'joe@qq.com']);
});

test('what stands after the "@" narrows the choice', () => {
  expect(texts('Joe@G')).toEqual(['Joe@gmail.com']);
  expect(texts('')).toEqual([]);
});
