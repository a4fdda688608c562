import { batch, type Signal, signal } from '@preact/signals';
import { reportError } from '../../platform/corvan-trade-plugin.ts';
import * as db from '../../platform/db-plugin.ts';
import { isObject, type Reader } from '../../platform/record.ts';
import { isFilledIn } from '../../ui/screens.ts';
import { type Answer, type AnswerKey, answers } from './answers.ts';
import { questionnaireAnswer } from './questionnaire.ts';
import { session } from './session.ts';
import { resetSharedState } from './shared-state.ts';

/**
 * The application that is being filled in: one signal for each field, made when the field is first
 * asked for. A field without an answer is undefined; one that was cleared is null.
 */
const fields = new Map<string, Signal<unknown>>();
/** Pictures and other data that must not be saved. */
const tempData = new Map<string, Signal<unknown>>();

function fieldOf(map: typeof fields, key: string) {
  let field = map.get(key);
  if (!field) {
    field = signal<unknown>(undefined);
    map.set(key, field);
  }
  return field;
}

/** The answer under a key, null when there is none. Who reads it is drawn again when it changes. */
export const getFormField = <K extends AnswerKey>(key: K) =>
  (fieldOf(fields, key).value ?? null) as Answer<K> | null;

/** Option values and lists are stored as they are: give a new one instead of changing a stored one. */
export function saveFormField<K extends AnswerKey>(key: K, value: Answer<K> | null | undefined) {
  fieldOf(fields, key).value = value ?? null;
}

export const getTempDataField = <T = unknown>(key: string) =>
  (fieldOf(tempData, key).value ?? null) as T | null;

export function saveTempDataField(key: string, value: unknown) {
  fieldOf(tempData, key).value = value ?? null;
}

const given = () =>
  [...fields].flatMap(([key, field]) => (field.peek() === undefined ? [] : [[key, field.peek()]]));

export const isFormMapReady = () => given().length > 0;

const KEY = 'KEY_OA_FORM_MAP';

/** They are good for one request, and for whoever holds them. */
const NEVER_SAVED = new Set([
  'my_info_pass_code',
  'my_info_code_challenge',
  'my_info_redirect_url',
]);

/** A silent host must not keep the applicant waiting; what it says later still fills the gaps. */
const SILENCE_MS = 5000;
const silence = () =>
  new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('no answer about the saved application')), SILENCE_MS);
  });

let reading: Promise<void> | undefined;
let hasRead = false;

/** Fills the store from the saved application, once and only while it is empty. Never fails. */
export function restoreForm(): Promise<void> {
  if (reading) return reading;
  if (hasRead || isFormMapReady()) return Promise.resolve();
  reading = Promise.race([db.getString(KEY).then(initOaFormMap), silence()])
    .catch(reportError)
    .finally(() => {
      reading = undefined;
      hasRead = true;
    });
  return reading;
}

/** Takes over a saved application. What was answered since the page opened is newer and stays. */
export function initOaFormMap(text: string) {
  if (!text) return;
  const saved: unknown = JSON.parse(text);
  if (!isObject(saved)) throw new Error('the saved application is no object');
  const readers: Record<string, Reader<unknown>> = answers;
  batch(() => {
    for (const [key, value] of Object.entries(saved)) {
      if (value === null || fields.get(key)?.peek() !== undefined) continue;
      try {
        fieldOf(fields, key).value = Object.hasOwn(readers, key)
          ? readers[key]!(value, key)
          : value;
      } catch (error) {
        reportError(error);
      }
    }
  });
  session.questionnaireAnswer ??= questionnaireAnswer(getFormField);
}

/**
 * Saves every answer; a restore that is under way comes first. Nobody need wait for it. Without an answer
 * nothing is saved: the saved application may still wait to be read.
 */
export async function saveFormMapToFile(): Promise<void> {
  if (reading) await reading;
  if (!isFormMapReady()) return;
  try {
    const form = Object.fromEntries(given().filter(([key]) => !NEVER_SAVED.has(key as string)));
    await db.setString(
      KEY,
      JSON.stringify({ ...form, compliance_inquiry: form.compliance_inquiry ?? null }),
    );
  } catch (error) {
    reportError(error);
  }
}

let nextSave: ReturnType<typeof setTimeout> | undefined;

/** Saves once the applicant pauses: a phone short of memory ends the page without a word. */
export function saveSoon() {
  isFilledIn.value = true;
  clearTimeout(nextSave);
  nextSave = setTimeout(saveFormMapToFile, 500);
}

/** The account opening begins anew; what is saved stays and will be read again. */
export function forgetForm() {
  clearTimeout(nextSave);
  fields.clear();
  tempData.clear();
  reading = undefined;
  hasRead = false;
  resetSharedState();
}

export const resetForTests = forgetForm;
