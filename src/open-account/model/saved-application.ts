import { configuration } from '../../common/common-model.ts';
import { reportError } from '../../platform/corvan-trade-plugin.ts';
import * as db from '../../platform/db-plugin.ts';
import { inTime } from '../../platform/in-time.ts';
import { isObject } from '../../platform/record.ts';
import { isFilledIn } from '../../ui/screens.ts';
import { type AnswerKey, madeKey } from './answers.ts';
import { fillGaps, getFormField, givenAnswers, isFormMapReady, saveFormField } from './oa-model.ts';
import { option } from './option-values.ts';
import { onReset } from './shared-state.ts';

const KEY = 'KEY_OA_FORM_MAP';

/** Good for one request, and secret. */
const NEVER_SAVED = ['my_info_pass_code', 'my_info_code_challenge', 'my_info_redirect_url'];
let unsaved = new Set<string>(NEVER_SAVED);

/** Removes answers from the saved text. The running flow keeps them. */
export function saveNoLonger(keys: readonly AnswerKey[]): Promise<void> {
  unsaved = new Set([...unsaved, ...keys]);
  return saveFormMapToFile();
}

const unread = () => ({
  isRead: false,
  /** The saved text, once this run has taken it over or written it. Null for another country's or customer's. */
  own: null as string | null,
  /** Something was filled in since the last save. */
  hasNews: false,
});
/** What this run of the flow knows of the saved application. */
let saved = unread();
let reading: Promise<void> | undefined;

/**
 * Reads the saved application. Without the host's settings nobody waits for it, and for a silent host not for
 * long: a late answer still fills the gaps.
 */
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

/** The text whose damage was reported: a launch may read it twice. */
let damaged = '';

/**
 * Takes over a saved application. Answers given since the page opened are newer and stay. A broken text
 * is dropped.
 */
export function initOaFormMap(text: string) {
  saved.isRead = true;
  saved.own = text;
  if (!text) return;
  const isKnown = text === damaged;
  const report = (error: unknown) => {
    damaged = text;
    if (!isKnown) reportError(error);
  };
  try {
    const answers: unknown = JSON.parse(text);
    if (!isObject(answers)) throw new Error('the saved application is no object');
    if (!belongsHere(answers)) {
      saved.own = null;
      return;
    }
    // the fixed country comes from the launch alone
    const { [OWNER]: _, limited_country_code: __, ...kept } = answers;
    fillGaps(withGender(kept), report);
  } catch (error) {
    report(error);
  }
}

/** The newest save, which holds all that earlier ones do. */
let saving = Promise.resolve();

/** Before the page ends: saves what was typed last, and waits for the newest save, half a second at most. */
export function untilSaved(): Promise<void> {
  if (saved.hasNews) saveFormMapToFile();
  return inTime(saving, 500).catch(() => {});
}

/**
 * Saves every answer. The saved application is read first, so that nothing is written over it unseen. One that was made
 * for another country or customer is replaced only once something was filled in. So is, for somebody who just moves on
 * or leaves (`inPassing`), what another web view has saved meanwhile.
 */
export function saveFormMapToFile({ inPassing = false } = {}): Promise<void> {
  saving = save(inPassing);
  return saving;
}

async function save(inPassing: boolean) {
  if (!isFormMapReady()) return;
  try {
    if (!saved.isRead) await read();
    else if (inPassing && !saved.hasNews && saved.own !== (await db.getLatestString(KEY))) return;
    // the flow may have been left meanwhile
    if (!isFormMapReady() || (saved.own === null && !saved.hasNews)) return;
    const form = Object.fromEntries(givenAnswers().filter(([key]) => !unsaved.has(key)));
    saved.own = JSON.stringify({
      ...form,
      compliance_inquiry: form.compliance_inquiry ?? null,
      [OWNER]: configuration.peek()?.uuid ?? undefined,
    });
    saved.hasNews = false;
    await db.setString(KEY, saved.own).catch(error => {
      saved.hasNews = true;
      throw error;
    });
  } catch (error) {
    reportError(error);
  }
}

/** The key of the page from which this user's application resumes. */
export const lastPageKey = () => madeKey('LAST_PAGE_NAME', configuration.peek()?.uuid ?? '');

/** Saves every answer, and the page to resume from. */
export function saveAt(page: string) {
  saveFormField(lastPageKey(), page);
  return saveFormMapToFile({ inPassing: true });
}

/** Earlier versions saved the position of the ticked gender, with the option or alone. */
function withGender({ oversea1_gender_enum_values: ticks, ...answers }: Record<string, unknown>) {
  const { oversea1_gender: gender } = answers;
  const code = isObject(gender) ? gender.server : (ticks as unknown[] | undefined)?.[0];
  return code == null ? answers : { ...answers, oversea1_gender: option('', Number(code)) };
}

let nextSave: ReturnType<typeof setTimeout> | undefined;

/** Saves what is typed every half second: a phone short of memory ends the page without notice. */
export function saveSoon() {
  isFilledIn.value = true;
  saved.hasNews = true;
  nextSave ??= setTimeout(() => {
    nextSave = undefined;
    saveFormMapToFile();
  }, 500);
}

// another run of the flow reads the saved text anew
onReset(() => {
  clearTimeout(nextSave);
  nextSave = undefined;
  unsaved = new Set(NEVER_SAVED);
  reading = undefined;
  saved = unread();
});
