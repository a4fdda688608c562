/** A full application for the benchmark: every field that the store knows, and a hundred texts. */
import { formFields } from '../src/open-account/model/form-fields.ts';
import * as store from '../src/open-account/model/oa-model.ts';
import type { Reader } from '../src/platform/record.ts';

/** Between them they fit every reader. */
const years = { value: '3 - 5 years', server: 23 };
const choice = {
  ...years,
  ...{ country: 'New Zealand', country_code: 'NZL', pinyin: 'xinxilan', tel_code: '64' },
  ...{ name: 'Passport', id_type: 'passport_ids', sides: 1, code: 30, abbr: 'NSW', index: 1 },
  ...{ tradeYears: years, tradeTimes: years, tradeKnowledge: years, streetType: 'Road' },
};
const samples = [choice, [0, 1, 2, 3], Array(5).fill(choice)];

function answerOf(read: Reader<unknown>) {
  for (const sample of samples)
    try {
      return read(sample);
    } catch {
      // the next one fits
    }
  throw new Error('no sample fits');
}

function fill() {
  for (const [key, read] of Object.entries(formFields)) store.saveFormField(key, answerOf(read));
  for (let index = 0; index < 100; index++)
    store.saveFormField(`text_${index}`, `What the applicant typed into field ${index}`);
}

declare global {
  interface Window {
    store: typeof store & { fill: typeof fill };
  }
}
window.store = { ...store, fill };
