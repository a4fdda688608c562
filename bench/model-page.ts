/** A full application for the benchmark: every answer that the store knows, and a hundred texts. */
import { type AnswerKey, answers } from '../src/open-account/model/answers.ts';
import { forgetForm, saveFormField } from '../src/open-account/model/oa-model.ts';
import { restoreForm, saveFormMapToFile } from '../src/open-account/model/saved-application.ts';
import type { Reader } from '../src/platform/record.ts';

/** Between them they fit every reader. */
const years = { value: '3 - 5 years', server: 23 };
/**
 * One object carries the fields of many kinds of answer, so that a single sample can serve many
 * readers.
 */
const choice = {
  ...years,
  ...{ country: 'New Zealand', country_code: 'NZL', pinyin: 'xinxilan', tel_code: '64' },
  ...{ name: 'Passport', id_type: 'passport_ids', sides: 1, code: 30, abbr: 'NSW', index: 1 },
  ...{ tradeYears: years, tradeTimes: years, tradeKnowledge: years, streetType: 'Road' },
};
const samples = [
  choice,
  'A text',
  ['A text'],
  true,
  1,
  [0, 1, 2, 3],
  Array(5).fill(choice),
  { value: '01/02/1990' },
  {},
];

/**
 * Tries the samples in order and returns what the reader makes of the first one it accepts; a
 * reader refuses by throwing. The order decides: where both an object and a text would do,
 * `choice` wins.
 */
function answerOf(read: Reader<unknown>) {
  for (const sample of samples)
    try {
      return read(sample);
    } catch {
      // the next one fits
    }
  // Stops the filling, so an answer of a new kind needs a sample that fits it.
  throw new Error('no sample fits');
}

function fill() {
  for (const [key, read] of Object.entries(answers))
    saveFormField(key as AnswerKey, answerOf(read) as never);
  for (let index = 0; index < 100; index++)
    saveFormField(
      `text_${index}` as never,
      `What the applicant typed into field ${index}` as never,
    );
}

const store = { fill, forgetForm, restoreForm, saveFormMapToFile };

declare global {
  interface Window {
    store: typeof store;
  }
}
// Assigned after all imports have run, so whoever sees `window.store` can call its functions at
// once.
window.store = store;
