/*
 * Checks which answers are cleared when the one they depend on changes. Each case fills the shared
 * form, changes an answer and looks at what is left; the later tests do the same with an emptied
 * entity and with a saved application that is read in.
 */
import { beforeEach, expect, test } from 'vitest';
import { type Answers, fillForm } from '../testing/fill-form.ts';
import type { AnswerKey } from './answers.ts';
import { forgetForm, getFormField } from './oa-model.ts';
import { initOaFormMap } from './saved-application.ts';
import { session } from './session.ts';

/**
 * The code alone tells countries apart; another name, as in the row "in another language", keeps
 * the tax number.
 */
const country = (country_code: string, name = country_code) => ({ country_code, country: name });
const type = (id_type: string, name = id_type) => ({ id_type, name });

beforeEach(forgetForm);

test.each<[string, Answers, Answers, AnswerKey, kept: boolean]>([
  [
    'a number',
    { tax_country: country('NZL') },
    { tax_country: country('MYS') },
    'tax_number',
    false,
  ],
  [
    'a second number',
    { tax_country1: country('NZL') },
    { tax_country1: country('MYS') },
    'tax_number1',
    false,
  ],
  [
    'the first number',
    { tax_country: country('NZL') },
    { tax_country1: country('MYS') },
    'tax_number',
    true,
  ],
  [
    'a number, in another language',
    { tax_country: country('NZL') },
    { tax_country: country('NZL', '新西兰') },
    'tax_number',
    true,
  ],
  [
    'a street',
    { live_country: country('MYS') },
    { live_country: country('CAN') },
    'oversea2_address_detail',
    false,
  ],
  [
    'a document',
    { oversea1_id_type_model: type('passport_ids') },
    { oversea1_id_type_model: type('national_ids') },
    'oversea1_id_number',
    false,
  ],
  ['a kind of account', { license: 'QVAU' }, { license: 'QVNZ' }, 'account_capability', false],
  ['a picture', { license: 'QVSG' }, { license: 'QVLX' }, 'OCR_UPLOAD_DOCUMENT_URL1', false],
])('%s was given for one thing only', (_, before, after, key, kept) => {
  // The dependent answer comes last, since it must be saved after the one it belongs to.
  fillForm({ ...before, [key]: 'given' });
  fillForm(after);
  expect(getFormField(key)).toBe(kept ? 'given' : null);
});

// An empty entity clears nothing yet. The next one is compared with the last that was chosen: QVNZ
// again keeps the agreements, QVAU drops them along with the mark of recognised data.
test('what is cleared for a moment may come back; only another answer makes the others foreign', () => {
  fillForm({ license: 'QVNZ', agreement_ids: '1,2' });
  session.isOCR = true;
  fillForm({ license: '' });
  fillForm({ license: 'QVNZ' });
  expect([getFormField('agreement_ids'), session.isOCR]).toEqual(['1,2', true]);
  fillForm({ license: '' });
  fillForm({ license: 'QVAU' });
  expect([getFormField('agreement_ids'), session.isOCR]).toEqual([null, false]);
});

test('what a saved application holds for one entity is foreign to another, also after a moment without any', () => {
  initOaFormMap(JSON.stringify({ license: 'QVSG', agreement_ids: '1,2' }));
  fillForm({ license: '' });
  fillForm({ license: 'QVNZ' });
  expect(getFormField('agreement_ids')).toBeNull();
});

// The form already holds CAN when the saved NZL arrives, so the number given for NZL is dropped.
// The email depends on no country and is taken over.
test('a saved application that is read late brings nothing that was given for another country', () => {
  fillForm({ tax_country: country('CAN') });
  const saved = { tax_country: country('NZL'), tax_number: '123', email: 'a@b.c' };
  initOaFormMap(JSON.stringify(saved));
  expect([getFormField('tax_number'), getFormField('email')]).toEqual([null, 'a@b.c']);
});
