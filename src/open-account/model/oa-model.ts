import { batch, type Signal, signal } from '@preact/signals';
import { configuration } from '../../common/common-model.ts';
import { reportError } from '../../platform/corvan-trade-plugin.ts';
import * as db from '../../platform/db-plugin.ts';
import { inTime } from '../../platform/in-time.ts';
import { isObject, type Reader } from '../../platform/record.ts';
import { isFilledIn } from '../../ui/screens.ts';
import { type Answer, type AnswerKey, answers } from './answers.ts';
import { belongings, readFor } from './belongings.ts';
import { type CountryInfo, serverOf } from './option-values.ts';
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

/** Defaults that nobody has confirmed: a saved answer that comes late takes their place. */
const presumed = new Set<string>();
let isPresuming = false;

/** What is written meanwhile are defaults. */
export function presume(write: () => void) {
  isPresuming = true;
  try {
    write();
  } finally {
    isPresuming = false;
  }
}

/** Who goes on has seen the defaults and left them. */
export const confirmPresumed = () => presumed.clear();

/**
 * Option values and lists are stored as they are: give a new one instead of changing a stored one. What was
 * answered for the value before is forgotten.
 */
export function saveFormField<K extends AnswerKey>(key: K, value: Answer<K> | null | undefined) {
  const field = fieldOf(fields, key);
  if (!isPresuming) presumed.delete(key);
  else if (field.peek() === undefined) presumed.add(key);
  const mine = value ? belongings[key] : undefined;
  batch(() => {
    const before = field.peek() || lastOwners.get(key);
    if (mine && before && codeOf(before) !== codeOf(value)) {
      mine.forEach(forget);
      if (readFor.includes(key)) session.isOCR = false;
    }
    if (mine) lastOwners.set(key, value);
    field.value = value ?? null;
  });
}

/** What others belong to, kept while it is cleared: the same answer may come back. */
const lastOwners = new Map<string, unknown>();
const codeOf = (answer: unknown) =>
  JSON.stringify(isObject(answer) ? serverOf(answer as unknown as CountryInfo) : answer);

/** With the picture that the answer is the address of. */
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

/** They are good for one request, and for whoever holds them. */
const NEVER_SAVED = ['my_info_pass_code', 'my_info_code_challenge', 'my_info_redirect_url'];
let unsaved = new Set<string>(NEVER_SAVED);

/** These answers leave the saved text; the running flow keeps them. */
export function saveNoLonger(keys: readonly AnswerKey[]): Promise<void> {
  unsaved = new Set([...unsaved, ...keys]);
  return saveFormMapToFile();
}

/** The saved application, as this opening of the flow knows it. */
let saved = { isRead: false };
let reading: Promise<void> | undefined;
/** Counts how often a saved application was taken over: a form that is shown has new answers then. */
export const takenOver = signal(0);

/** A silent host must not keep the applicant waiting; what it says later still fills the gaps. */
function read(): Promise<void> {
  reading ??= inTime(takeOver(saved)).finally(() => {
    reading = undefined;
  });
  return reading;
}

async function takeOver(mine: typeof saved) {
  const text = await db.getString(KEY);
  if (mine !== saved || mine.isRead) return;
  // whose it is can't be told yet
  if (text.includes(`"${OWNER}"`) && !configuration.peek()) throw new Error('no settings yet');
  initOaFormMap(text);
}

/** Fills the store from the saved application, once. Never fails: what can't be read now is read later. */
export const restoreForm = (): Promise<void> =>
  saved.isRead ? Promise.resolve() : read().catch(reportError);

/** The user whose application it is, saved beside the answers. */
const OWNER = 'uuid';
/** What the flow was opened for: answers of another country or customer are none of this application. */
const OPENED_FOR = ['customer_id', 'limited_country_code'] as const;

function belongsHere(answers: Record<string, unknown>): boolean {
  const user = configuration.peek()?.uuid;
  // the customer's own answers, however the flow was opened
  const key = OPENED_FOR.find(key => getFormField(key));
  return (answers[OWNER] ?? user) === user && (!key || `${answers[key]}` === getFormField(key));
}

/**
 * Takes over a saved application. What was answered since the page opened is newer and stays; a broken
 * text is given up.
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

/** The launch alone says for which country it is. */
function fillGaps({ [OWNER]: _, limited_country_code: __, ...kept }: Record<string, unknown>) {
  const readers: Record<string, Reader<unknown>> = answers;
  const isNewer = (key: string) => fieldOf(fields, key).peek() !== undefined && !presumed.has(key);
  const foreign = Object.entries(belongings).flatMap(([owner, mine]) => {
    const [now, before] = [fieldOf(fields, owner).peek(), kept[owner]];
    return isNewer(owner) && now && before && codeOf(now) !== codeOf(before) ? mine : [];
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

/**
 * Saves every answer. Nobody need wait for it. As long as the saved application has not been read, that
 * comes first: nothing is written over it unseen.
 */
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

/** Saves what is typed every half second: a phone short of memory ends the page without a word. */
export function saveSoon() {
  isFilledIn.value = true;
  nextSave ??= setTimeout(() => {
    nextSave = undefined;
    saveFormMapToFile();
  }, 500);
}

/** The account opening begins anew; what is saved stays and will be read again. */
export function forgetForm() {
  clearTimeout(nextSave);
  nextSave = undefined;
  fields.clear();
  lastOwners.clear();
  tempData.clear();
  presumed.clear();
  unsaved = new Set(NEVER_SAVED);
  reading = undefined;
  saved = { isRead: false };
  resetSharedState();
}

export const resetForTests = forgetForm;
