import { batch, type Signal, signal } from '@preact/signals';
import { configuration } from '../../common/common-model.ts';
import { reportError } from '../../platform/corvan-trade-plugin.ts';
import * as db from '../../platform/db-plugin.ts';
import { inTime } from '../../platform/in-time.ts';
import { isObject, type Reader } from '../../platform/record.ts';
import { isFilledIn } from '../../ui/screens.ts';
import { type Answer, type AnswerKey, answers } from './answers.ts';
import { dependents, recognisedFor } from './dependents.ts';
import { type CountryInfo, serverOf } from './option-values.ts';
import { questionnaireAnswer } from './options/questionnaire.ts';
import { session } from './session.ts';
import { resetSharedState } from './shared-state.ts';

/**
 * The answers of the application: a signal for each key, made on first use. Undefined was never answered,
 * null was cleared.
 */
const fields = new Map<string, Signal<unknown>>();
/** Pictures and other data that are never saved. */
const tempData = new Map<string, Signal<unknown>>();

function fieldOf(map: typeof fields, key: string) {
  let field = map.get(key);
  if (!field) {
    field = signal<unknown>(undefined);
    map.set(key, field);
  }
  return field;
}

/** The answer under a key; null if there is none. Components that read it are redrawn when it changes. */
export const getFormField = <K extends AnswerKey>(key: K) =>
  (fieldOf(fields, key).value ?? null) as Answer<K> | null;

/** Defaults that the applicant has not confirmed: a saved answer that arrives late replaces them. */
const presumed = new Set<string>();
let isPresuming = false;

/** What `write` saves are defaults. */
export function presume(write: () => void) {
  isPresuming = true;
  try {
    write();
  } finally {
    isPresuming = false;
  }
}

/** The applicant has seen the defaults and gone on. */
export const confirmPresumed = () => presumed.clear();

/**
 * Saves an answer, and clears those that were given for the old one. Pass a new object instead of
 * changing a stored one.
 */
export function saveFormField<K extends AnswerKey>(key: K, value: Answer<K> | null | undefined) {
  if (session.isContinueStatus && !isPresuming) noteCorrection(key, value);
  write(key, value);
}

const corrections = () => (fieldOf(fields, 'unsent_corrections').peek() ?? []) as string[];

function noteCorrection(key: AnswerKey, value: unknown) {
  if (codeOf(fieldOf(fields, key).peek() ?? null) === codeOf(value ?? null)) return;
  const keys = new Set([...corrections(), key, ...(dependents[key] ?? [])]);
  fieldOf(fields, 'unsent_corrections').value = [...keys];
}

/** Takes over an answer of the submitted application, unless a correction of it waits to be sent. */
export function restoreFormField<K extends AnswerKey>(key: K, value: Answer<K> | null | undefined) {
  if (!corrections().includes(key)) write(key, value);
}

/** The submitted application has the corrections: from now on its answers count again. */
export const correctionsSent = () => write('unsent_corrections', null);

function write<K extends AnswerKey>(key: K, value: Answer<K> | null | undefined) {
  const field = fieldOf(fields, key);
  if (!isPresuming) presumed.delete(key);
  else if (field.peek() === undefined) presumed.add(key);
  const own = value ? dependents[key] : undefined;
  batch(() => {
    const before = field.peek() || lastValues.get(key);
    if (own && before && codeOf(before) !== codeOf(value)) {
      own.forEach(forget);
      if (recognisedFor.includes(key)) session.isOCR = false;
    }
    if (own) lastValues.set(key, value);
    field.value = value ?? null;
  });
}

/**
 * The last value of answers that others depend on, kept while they are cleared: the same one may come
 * back.
 */
const lastValues = new Map<string, unknown>();
const codeOf = (answer: unknown) =>
  JSON.stringify(isObject(answer) ? serverOf(answer as unknown as CountryInfo) : answer);

/** Clears an answer, and the picture whose address it is. */
function forget(key: AnswerKey) {
  for (const [map, name] of [
    [fields, key],
    [tempData, key],
    [tempData, `${key}_tmp`],
  ] as const)
    if (map.get(name)?.peek() != null) fieldOf(map, name).value = null;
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

/** Good for one request, and secret. */
const NEVER_SAVED = ['my_info_pass_code', 'my_info_code_challenge', 'my_info_redirect_url'];
let unsaved = new Set<string>(NEVER_SAVED);

/** Removes answers from the saved text. The running flow keeps them. */
export function saveNoLonger(keys: readonly AnswerKey[]): Promise<void> {
  unsaved = new Set([...unsaved, ...keys]);
  return saveFormMapToFile();
}

/** Whether this run of the flow has read the saved application. */
let saved = { isRead: false };
let reading: Promise<void> | undefined;
/** Counts the saved applications that were taken over: an open form then has new answers. */
export const takenOver = signal(0);

/** Stops waiting for a silent host, at once for its settings. A late answer still fills the gaps. */
function read(): Promise<void> {
  reading ??= inTime(takeOver(saved), configuration.peek() ? undefined : 0).finally(() => {
    reading = undefined;
  });
  return reading;
}

async function takeOver(mine: typeof saved) {
  const text = await db.getString(KEY);
  // without the host's settings the owner can't be checked
  if (text.includes(`"${OWNER}"`)) await settingsCame();
  if (mine === saved && !mine.isRead) initOaFormMap(text);
}

const settingsCame = () =>
  new Promise<void>(resolve => {
    const stop = configuration.subscribe(settings => {
      if (!settings) return;
      resolve();
      queueMicrotask(() => stop());
    });
  });

/**
 * Fills the store from the saved application, once. Never fails: what can't be read now is read later.
 */
export const restoreForm = (): Promise<void> =>
  saved.isRead ? Promise.resolve() : read().catch(reportError);

/** The id of the application's user, saved beside the answers. */
const OWNER = 'uuid';
/** Answers that were saved for another customer or country don't belong to this application. */
const OPENED_FOR = ['customer_id', 'limited_country_code'] as const;

function belongsHere(answers: Record<string, unknown>): boolean {
  const user = configuration.peek()?.uuid;
  // a customer's answers count however the flow was opened
  const key = OPENED_FOR.find(key => getFormField(key));
  return (answers[OWNER] ?? user) === user && (!key || `${answers[key]}` === getFormField(key));
}

/**
 * Takes over a saved application. Answers given since the page opened are newer and stay. A broken text
 * is dropped.
 */
export function initOaFormMap(text: string) {
  saved.isRead = true;
  if (!text) return;
  try {
    const answers: unknown = JSON.parse(text);
    if (!isObject(answers)) throw new Error('the saved application is no object');
    if (belongsHere(answers)) fillGaps(answers);
  } catch (error) {
    reportError(error);
  }
}

/** The fixed country comes from the launch alone. */
function fillGaps({ [OWNER]: _, limited_country_code: __, ...kept }: Record<string, unknown>) {
  const readers: Record<string, Reader<unknown>> = answers;
  const isNewer = (key: string) => fieldOf(fields, key).peek() !== undefined && !presumed.has(key);
  const foreign = Object.entries(dependents).flatMap(([key, own]) => {
    const [now, before] = [fieldOf(fields, key).peek(), kept[key]];
    return isNewer(key) && now && before && codeOf(now) !== codeOf(before) ? own : [];
  });
  batch(() => {
    for (const [key, value] of Object.entries(kept)) {
      const field = fieldOf(fields, key);
      if (value === null || isNewer(key) || foreign.some(each => each === key)) continue;
      try {
        field.value = Object.hasOwn(readers, key) ? readers[key]!(value, key) : value;
      } catch (error) {
        reportError(error);
      }
    }
    takenOver.value++;
  });
  session.questionnaireAnswer ??= questionnaireAnswer(getFormField);
}

/** Saves every answer. The saved application is read first, so that nothing is written over it unseen. */
export async function saveFormMapToFile(): Promise<void> {
  if (!isFormMapReady()) return;
  try {
    if (!saved.isRead) await read();
    // the flow may have been left meanwhile
    if (!isFormMapReady()) return;
    const form = Object.fromEntries(given().filter(([key]) => !unsaved.has(key as string)));
    await db.setString(
      KEY,
      JSON.stringify({
        ...form,
        compliance_inquiry: form.compliance_inquiry ?? null,
        [OWNER]: configuration.peek()?.uuid ?? undefined,
      }),
    );
  } catch (error) {
    reportError(error);
  }
}

let nextSave: ReturnType<typeof setTimeout> | undefined;

/** Saves what is typed every half second: a phone short of memory ends the page without notice. */
export function saveSoon() {
  isFilledIn.value = true;
  nextSave ??= setTimeout(() => {
    nextSave = undefined;
    saveFormMapToFile();
  }, 500);
}

/** Clears the store for another run of the flow. The saved text stays. */
export function forgetForm() {
  clearTimeout(nextSave);
  nextSave = undefined;
  fields.clear();
  lastValues.clear();
  tempData.clear();
  presumed.clear();
  unsaved = new Set(NEVER_SAVED);
  reading = undefined;
  saved = { isRead: false };
  resetSharedState();
}
