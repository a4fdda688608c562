import { batch, type Signal, signal } from '@preact/signals';
import { reportError } from '../../platform/corvan-trade-plugin.ts';
import { isObject, type Reader } from '../../platform/record.ts';
import { type Answer, type AnswerKey, answers } from './answers.ts';
import { dependents, recognisedFor } from './dependents.ts';
import { type CountryInfo, serverOf } from './option-values.ts';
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

/** An answer as it is judged, signed and sent: a text without the blanks around it. */
export const trimmed = <T>(answer: T): T =>
  (typeof answer === 'string' ? answer.trim() : answer) as T;

/** Defaults that the applicant has not confirmed: a saved answer that arrives late replaces them. */
const presumed = new Set<string>();
let isPresuming = false;

/** Marks all that `write` saves as defaults. */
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

const contentOf = (answer: unknown) =>
  JSON.stringify(isObject(answer) ? serverOf(answer as unknown as CountryInfo) : (answer ?? null));
/** The text of a choice doesn't count: it may be in another language. */
const isSame = (a: unknown, b: unknown) => contentOf(a) === contentOf(b);

/** Saves an answer, and clears those that were given for the old one. */
export function saveFormField<K extends AnswerKey>(key: K, value: Answer<K> | null | undefined) {
  if (session.isContinueStatus && !isPresuming) noteCorrection(key, value);
  write(key, value);
}

const corrections = () => (fieldOf(fields, 'unsent_corrections').peek() ?? []) as string[];

function noteCorrection(key: AnswerKey, value: unknown) {
  if (isSame(fieldOf(fields, key).peek(), value)) return;
  const keys = new Set([...corrections(), key, ...(dependents[key] ?? [])]);
  fieldOf(fields, 'unsent_corrections').value = [...keys];
}

/** Takes over an answer of the submitted application, unless a correction of it waits to be sent. */
export function restoreFormField<K extends AnswerKey>(key: K, value: Answer<K> | null | undefined) {
  if (!corrections().includes(key)) write(key, value);
  else if (!isSame(fieldOf(fields, key).peek(), value)) session.hasRestoredCorrections = true;
}

/** The server has the corrections: `restoreFormField` takes over its answers again. */
export function correctionsSent() {
  session.hasRestoredCorrections = false;
  write('unsent_corrections', null);
}

/**
 * The last value of each answer that has dependents: who clears the country and picks the same one again keeps
 * the answers that belong to it.
 */
const lastValues = new Map<string, unknown>();

function write<K extends AnswerKey>(key: K, value: Answer<K> | null | undefined) {
  const field = fieldOf(fields, key);
  if (!isPresuming) presumed.delete(key);
  else if (field.peek() === undefined) presumed.add(key);
  const own = dependents[key];
  batch(() => {
    const before = field.peek() || lastValues.get(key);
    if (own && value && before && !isSame(before, value)) {
      own.forEach(forgetAnswer);
      if (recognisedFor.includes(key)) session.isOCR = false;
    }
    if (own) lastValues.set(key, value || before);
    field.value = value ?? null;
  });
}

/** Where a picture waits until it is delivered. */
export const unsentKey = (key: string) => `${key}_tmp`;

/** Clears an answer, and the picture whose address it is. */
export function forgetAnswer(key: AnswerKey) {
  for (const [map, name] of [
    [fields, key],
    [tempData, key],
    [tempData, unsentKey(key)],
  ] as const)
    if (map.get(name)?.peek() != null) fieldOf(map, name).value = null;
}

export const getTempDataField = <T = unknown>(key: string) =>
  (fieldOf(tempData, key).value ?? null) as T | null;

export function saveTempDataField(key: string, value: unknown) {
  fieldOf(tempData, key).value = value ?? null;
}

/** Every answer with its key, cleared ones as null. */
export const givenAnswers = () =>
  [...fields]
    .map(([key, field]) => [key, field.peek()] as const)
    .filter(([, answer]) => answer !== undefined);

export const isFormMapReady = () => givenAnswers().length > 0;

/** Counts the saved applications that were taken over: an open form then has new answers. */
export const takenOver = signal(0);

/** Takes over saved answers. Those that were given since the page opened are newer and stay. */
export function fillGaps(kept: Record<string, unknown>, report = reportError) {
  const readers: Record<string, Reader<unknown>> = answers;
  const isNewer = (key: string) => fieldOf(fields, key).peek() !== undefined && !presumed.has(key);
  const foreign = Object.entries(dependents).flatMap(([key, own]) => {
    const [now, before] = [fieldOf(fields, key).peek(), kept[key]];
    return isNewer(key) && now && before && !isSame(now, before) ? own : [];
  });
  batch(() => {
    for (const [key, value] of Object.entries(kept)) {
      const field = fieldOf(fields, key);
      if (value === null || isNewer(key) || foreign.some(each => each === key)) continue;
      try {
        field.value = Object.hasOwn(readers, key) ? readers[key]!(value, key) : value;
      } catch (error) {
        report(error);
      }
    }
    takenOver.value++;
  });
}

/** Clears the store for another run of the flow. The saved text stays. */
export function forgetForm() {
  fields.clear();
  lastValues.clear();
  tempData.clear();
  presumed.clear();
  resetSharedState();
}
