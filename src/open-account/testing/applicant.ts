import type { Signal } from '@preact/signals';
import type { VNode } from 'preact';
import type { FormStepEntry } from '../flow/form-step.tsx';
import { type StackEntry, stack, topStep } from '../flow/stack.ts';
import { type FormItem, type FormItemIncomeSourceField, nameOf } from '../form/items.ts';
import { messageOf } from '../form/validators.ts';
import { OTHER_INCOME, serverOf } from '../model/option-values.ts';
import { session } from '../model/session.ts';
import type { PictureSlot } from '../pictures/slot.ts';
import { photoOf } from './back-end.ts';
import { type Input, type Inputs, inputsOf } from './inputs.ts';
import { chance } from './random.ts';

/*
 * For tests: somebody who fills in an application without a browser. Steps, forms and fields are the real
 * ones; only what is drawn is missing.
 */

/** What an applicant left on a page: enough for somebody else to leave the same. */
interface Visit {
  page: string;
  /** The shown answers by input. */
  answers: Map<string, unknown>;
  /** The keys of the questions whose inputs weren't locked. */
  questions: readonly string[];
  pictures: readonly PictureSlot[];
  /** The person on the pictures. */
  person: number;
  taps: Taps;
}
const visits = new WeakMap<StackEntry, Visit>();

/** The visits that led to the page on top. */
export const visitsSoFar = () => stack.value.flatMap(step => visits.get(step) ?? []);

/** The places of the buttons that are tapped one after the other. */
type Taps = readonly number[];
/** On all other pages the first button leads on, or any row where there is no button. */
const ways: Record<string, readonly Taps[]> = {
  // a card, then "Continue"
  OaSelectAccountPage: [
    [0, 2],
    [1, 2],
  ],
  OaOptionsTradingPage: [[0], [1]],
  // with pictures, or without
  OaUploadPicMethodPage: [[0], [2]],
  OaSGUploadDocumentPage: [[0], [1]],
  OaHKDocumentOCRPage: [[0], [1]],
  OaHKTravelDocumentPage: [[0], [1]],
};
const hasPictures = ([first]: Taps) => first === 0;

/** Who stands on the document that is scanned next. */
let scanned = 0;
export const scanDocument = async () => ({ front: photoOf(scanned), back: photoOf(scanned) });

const formOf = (step: StackEntry) =>
  (step.state as Partial<FormStepEntry['state']> | undefined)?.form;

function itemsOn(step: StackEntry): readonly FormItem[] {
  const { main = [], items = [] } = formOf(step)?.items.peek() ?? {};
  return [...main, ...items];
}

/** The page on top, once it can be used. */
export async function ready(): Promise<StackEntry> {
  for (let turn = 0; turn < 20_000; turn++) {
    // mostly the page is ready after one turn of the event loop, which is quicker than a timer
    await new Promise(resolve => (turn ? setTimeout(resolve) : setImmediate(resolve)));
    const step = topStep();
    if (step?.cover.peek() === 'retry') throw new Error(`${step.page}: ${step.reason.peek()}`);
    const isMade = !step || !formOf(step) || (step as FormStepEntry).state.isReady.peek();
    if (step && !step.cover.peek() && isMade) return step;
  }
  throw new Error(`${topStep()?.page} does not open`);
}

type Tap = () => unknown;

/** All that can be tapped in a view. */
function tapsIn(view: unknown): Tap[] {
  if (Array.isArray(view)) return view.flatMap(tapsIn);
  const props = (view as VNode | null)?.props as Record<string, unknown> | undefined;
  const own = ['onTap', 'onSkip', 'onClick', 'onChanged'].map(name => props?.[name]);
  const tap = own.find(each => typeof each === 'function') as Tap | undefined;
  return tap ? [tap] : tapsIn(props?.children ?? []);
}

const buttonsOf = (step: StackEntry) => tapsIn(step.definition.View({ step }));
const rowsOf = (step: StackEntry) =>
  (formOf(step)?.items.peek().main ?? []).flatMap((item): Tap[] => {
    if (item.kind === 'customContent') return tapsIn(item.content);
    return item.kind === 'picker' && item.arrowRight ? [() => item.onPick?.(null)] : [];
  });

const waysOn = (step: StackEntry): readonly Taps[] =>
  ways[step.page] ?? (buttonsOf(step).length ? [[0]] : rowsOf(step).map((_, place) => [place]));

async function tap(step: StackEntry, taps: Taps) {
  const buttons = () => (buttonsOf(step).length ? buttonsOf(step) : rowsOf(step));
  for (const place of taps) await buttons()[place]?.();
  await ready();
}

/** Opens the sections that are folded. */
async function unfold(step: StackEntry) {
  for (const item of itemsOn(step)) if (item.kind === 'foldableTitle' && item.folded) item.onFold();
  await ready();
}

/** Taps the link that unlocks what was read from a document. */
async function unlock(step: StackEntry) {
  const { own } = (step.state ?? {}) as { own?: { isEditing?: Signal<boolean> } };
  const links = itemsOn(step).flatMap((item): Tap[] => {
    if (item.kind === 'textDesc' && item.onClickDesc) return [item.onClickDesc];
    const isCorrection = item.kind === 'hint' && step.page === 'OaBaseInfoPage';
    return (isCorrection && item.richTextSpans?.flatMap(({ onTap }) => onTap ?? [])) || [];
  });
  if (!(own?.isEditing?.peek() ?? session.enableModified)) links[0]?.();
  await ready();
}

/** The pictures that the page asks for. */
const slotsOn = (step: StackEntry) =>
  itemsOn(step).flatMap(item => {
    const content = item.kind === 'customContent' ? item.content : null;
    return (content as VNode<{ slot?: PictureSlot }> | null)?.props?.slot ?? [];
  });

async function photograph(step: StackEntry, person: number) {
  scanned = person;
  for (const slot of slotsOn(step)) await slot.take(photoOf(person));
  await ready();
}

const complaint = ({ item, field }: Input, value = field.value.peek()) =>
  messageOf(item.validators as never, value as never);

const isLocked = ({ item }: Input) =>
  ('enabled' in item && item.enabled === false) ||
  (item.kind === 'picker' && (!item.onPick || item.arrowRight === true)) ||
  (item.kind === 'accountTypePicker' && item.accounts.length < 2);

const typed = [
  ...['Mary', 'Smith', 'Lee', 'LEI', '李雷', 'Te Aro', '12 Cuba Street', 'Clay Ltd', '7', '123'],
  ...['110101199001311234', '11010119851231124X', 'A123456(7)', 'AB123456', 'E1234567', '1010'],
  ...['123456782', '876543210', '049091850', 'mary@xtra.co.nz'],
];

/** An answer that could be given; nothing if the applicant closes the picker. */
function invented({ item, field }: Input): unknown {
  const { one, below } = chance.random;
  switch (item.kind) {
    case 'textField':
      return (item.inputFormatters ?? []).reduce((text, format) => format(text), one(typed));
    case 'picker':
      return item.onPick?.(field.value.peek() as never);
    case 'choiceList':
      // a tap on the chosen one does nothing
      return one(item.options.filter(option => option !== field.value.peek()));
    case 'nameTypePicker':
      return one(item.nameTypes);
    case 'accountTypePicker':
      return one(item.accounts);
    case 'radioGroup':
      return below(2);
    case 'incomeSourceField':
      return incomes(item);
    case 'checkBox': {
      const codes = item.options.map((option, place) =>
        typeof option === 'string' ? place : Number(serverOf(option as never)),
      );
      const free = codes.filter(code => !item.disableValue?.includes(code));
      return item.isMultiple === false ? [one(free)] : free.filter(() => !below(3));
    }
    default:
      return !below(2);
  }
}

async function incomes({ onPick, hasProportion }: FormItemIncomeSourceField) {
  const { one, below } = chance.random;
  const none = { name: '', index: null, percent: 0, description: '' };
  const [first, second] = [await onPick?.(none), below(2) ? await onPick?.(none) : null];
  const rows = second && second.index !== first?.index ? [first, second] : [first];
  return rows.map((kind, place) => ({
    ...kind,
    description: kind?.index === OTHER_INCOME ? one(['Rent', 'Odd jobs']) : '',
    percent: hasProportion ? [rows.length > 1 ? 60 : 100, 40][place] : kind?.percent,
  }));
}

/** Changes some answers, and all that the page complains about. */
async function answerAtRandom(inputs: Inputs) {
  for (const name of inputs.names()) {
    const first = inputs.find(name);
    if (!first || isLocked(first) || (chance.random.below(2) && !complaint(first))) continue;
    for (let attempt = 0; attempt < 60; attempt++) {
      const input = inputs.find(name);
      const answer = input && (await invented(input));
      if (answer == null) break;
      if (complaint(input!, answer as never)) continue;
      input!.field.change(answer);
      await ready();
      break;
    }
  }
}

/** Answers the page on top at random, until it lets the applicant go on. */
export async function goOnAtRandom(isFinished: () => boolean) {
  const { one, below } = chance.random;
  const step = await ready();
  const form = formOf(step);
  const inputs = form && inputsOf(form);
  await unfold(step);
  for (let attempt = 0; attempt < 200; attempt++) {
    const taps = one(waysOn(step));
    await unlock(step);
    if (inputs) await answerAtRandom(inputs);
    const person = below(20);
    if (hasPictures(taps)) await photograph(step, person);
    const answers = new Map(inputs?.shown());
    const asked = (inputs?.all() ?? []).filter(input => !isLocked(input));
    const pictures = hasPictures(taps) ? slotsOn(step) : [];
    const questions = asked.map(({ item }) => nameOf(item));
    visits.set(step, { page: step.page, answers, questions, pictures, person, taps });
    await tap(step, taps);
    if (isFinished() || topStep() !== step) return inputs?.stop();
  }
  const complaints = inputs?.names().map(name => `${name}: ${complaint(inputs.find(name)!)}`);
  throw new Error(`stuck on ${step.page}: ${complaints}`);
}

const text = (value: unknown) => JSON.stringify(value);

/** Leaves a page as somebody else left it. Returns what it shows or asks otherwise. */
export async function leaveAlike(visit: Visit): Promise<string[]> {
  const step = await ready();
  if (step.page === 'OaUploadPicMethodPage' && visit.page === 'OaBaseInfoPage') {
    // the card was put off on an earlier visit, which the page remembers
    await tap(step, [2]);
    return leaveAlike(visit);
  }
  // a document that was read in part counts as read if the rest had been typed before
  const kind = ({ page }: { page: string }) => page.replace('BaseInfoOcr', 'BaseInfo');
  if (kind(step) !== kind(visit)) return [`${step.page}, not ${visit.page}`];
  const form = formOf(step);
  const inputs = form && inputsOf(form);
  await unfold(step);

  const differences = () => {
    const shown = new Map(inputs?.shown());
    const names = new Set([...shown.keys(), ...visit.answers.keys()]);
    return [...names].flatMap(name => {
      const [wanted, found] = [visit.answers, shown].map(answers => text(answers.get(name)));
      return wanted === found ? [] : [{ name, wanted, found }];
    });
  };
  async function answerAlike() {
    for (let turn = 0; turn < 60 && differences().length; turn++) {
      const { name } = differences()[turn % differences().length]!;
      const [input, answer] = [inputs?.find(name), visit.answers.get(name)];
      if (input && answer != null && !isLocked(input)) input.field.change(answer);
      await ready();
    }
  }

  await answerAlike();
  if (hasPictures(visit.taps)) await photograph(step, visit.person);
  await unlock(step);
  await answerAlike();
  const left = differences();
  await tap(step, visit.taps);
  inputs?.stop();
  return left.map(
    ({ name, wanted, found }) => `${visit.page}, ${name}: ${wanted} | newcomer ${found}`,
  );
}
