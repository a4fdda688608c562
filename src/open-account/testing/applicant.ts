import type { Signal } from '@preact/signals';
import type { VNode } from 'preact';
import type { FormStepEntry } from '../flow/form-step.tsx';
import { type StackEntry, stack, topStep } from '../flow/stack.ts';
import type { FormItem, FormItemIncomeSourceField, FormItemTextField } from '../form/items.ts';
import { messageOf } from '../form/validators.ts';
import { OTHER_INCOME, serverOf } from '../model/option-values.ts';
import { session } from '../model/session.ts';
import type { PictureSlot } from '../pictures/slot.ts';
import { type Input, inputsOf } from './inputs.ts';
import type { Random } from './random.ts';

/** What an applicant left on a page: enough for somebody else to leave the same. */
interface Visit {
  page: string;
  /** The shown answers by input. */
  answers: Map<string, unknown>;
  pictures: number[];
  /** What was read from a document is unlocked. */
  isEditing: boolean;
  /** The places of the tapped buttons. */
  taps: readonly number[];
}
/** Who stands on the document that is scanned next. */
export const scanner = { person: 0 };
const visits = new WeakMap<StackEntry, Visit>();

/** The visits that led to the page on top. */
export const visitsSoFar = () => stack.value.flatMap(step => visits.get(step) ?? []);

const typed = [
  ...['Mary', 'Smith', 'Lee', 'LEI', '李雷', 'Te Aro', '12 Cuba Street', 'Clay Ltd', '7', '123'],
  ...['110101199001311234', '11010119851231124X', 'A123456(7)', 'AB123456', 'E1234567', '1010'],
  ...['123456782', '876543210', '049091850', 'mary@xtra.co.nz'],
];

/** Pictures of a document that tells who somebody is; the number names the person. */
export const photoOf = (person: number) => new Uint8Array([0xff, 0xd8, 0xff, person]);

const turn = () => new Promise(resolve => setTimeout(resolve));
const formOf = (step: StackEntry) =>
  (step.state as Partial<FormStepEntry['state']> | undefined)?.form;

/** The page on top, once it can be used. */
export async function ready(): Promise<StackEntry> {
  for (let turns = 0; turns < 2000; turns++) {
    await turn();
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

/** The buttons of a page, or the rows that lead on where it has none. */
function buttonsOf(step: StackEntry): Tap[] {
  const items = formOf(step)?.items.peek().main ?? [];
  const inForm = items.flatMap(item => {
    if (item.kind === 'customContent') return tapsIn(item.content);
    return item.kind === 'picker' && item.arrowRight ? [() => item.onPick?.(null)] : [];
  });
  const buttons = tapsIn(step.definition.View({ step }));
  return buttons.length && step.page !== 'OaSelectMyInfoPage' ? buttons : inForm;
}

/** The links that unlock what was read from a document. */
const editsOf = (step: StackEntry): Tap[] => {
  const { main = [], items = [] } = formOf(step)?.items.peek() ?? {};
  return [...main, ...items].flatMap((item: FormItem): Tap[] => {
    if (item.kind === 'textDesc' && item.onClickDesc) return [item.onClickDesc];
    const link = item.kind === 'hint' && step.page === 'OaBaseInfoPage' && item.richTextSpans;
    return link ? link.flatMap(({ onTap }) => onTap ?? []).slice(0, 1) : [];
  });
};

const slotsOf = (step: StackEntry): PictureSlot[] => {
  const own = (
    step.state as { own?: { slots?: PictureSlot[]; document?: { slots: PictureSlot[] } } }
  )?.own;
  return [...(own?.slots ?? own?.document?.slots ?? [])].filter(slot => slot.isAsked());
};

const text = (value: unknown) => JSON.stringify(value);
const complaint = ({ item, field }: Input, value = field.value.peek()) =>
  messageOf(item.validators as never, value as never);

const isLocked = ({ item }: Input) =>
  ('enabled' in item && item.enabled === false) ||
  (item.kind === 'picker' && (!item.onPick || item.arrowRight === true)) ||
  (item.kind === 'accountTypePicker' && item.accounts.length < 2);

/** An answer that could be given; nothing if the applicant closes the picker. */
function invented({ item, field }: Input, random: Random): unknown {
  switch (item.kind) {
    case 'textField':
      return textFor(item, random);
    case 'picker':
      return item.onPick?.(field.value.peek() as never);
    case 'choiceList':
      // a tap on the chosen one does nothing
      return random.one(item.options.filter(option => option !== field.value.peek()));
    case 'nameTypePicker':
      return random.one(item.nameTypes);
    case 'accountTypePicker':
      return random.one(item.accounts);
    case 'radioGroup':
      return random.below(2);
    case 'incomeSourceField':
      return incomes(item, random);
    case 'checkBox': {
      const codes = item.options.map((option, place) =>
        typeof option === 'string' ? place : Number(serverOf(option as never)),
      );
      const free = codes.filter(code => !item.disableValue?.includes(code));
      return item.isMultiple === false ? [random.one(free)] : free.filter(() => !random.below(3));
    }
    default:
      return !random.below(2);
  }
}

const textFor = ({ inputFormatters = [] }: FormItemTextField, random: Random) =>
  inputFormatters.reduce((text, format) => format(text), random.one(typed));

async function incomes({ onPick, hasProportion }: FormItemIncomeSourceField, random: Random) {
  const none = { name: '', index: null, percent: 0, description: '' };
  const kinds = [await onPick?.(none), random.below(2) ? await onPick?.(none) : null];
  const rows = kinds.filter((kind, place) => kind && kind.index !== kinds[place - 1]?.index);
  return rows.map((kind, place) => ({
    ...kind,
    description: kind?.index === OTHER_INCOME ? random.one(['Rent', 'Odd jobs']) : '',
    percent: hasProportion ? [rows.length > 1 ? 60 : 100, 40][place] : kind?.percent,
  }));
}

/** Changes some answers, and all that the page complains about. */
async function answerAtRandom(inputs: ReturnType<typeof inputsOf>, random: Random) {
  for (const [name] of inputs.all()) {
    const first = inputs.find(name);
    if (!first || isLocked(first) || (random.below(2) && !complaint(first))) continue;
    for (let attempt = 0; attempt < 60; attempt++) {
      const input = inputs.find(name);
      const answer = input && (await invented(input, random));
      if (answer == null) break;
      if (complaint(input!, answer as never)) continue;
      input!.field.change(answer);
      await ready();
      break;
    }
  }
}

const take = async (step: StackEntry, pictures: number[]) => {
  const slots = slotsOf(step);
  for (const [place, picture] of pictures.entries()) await slots[place]?.take(photoOf(picture));
  await ready();
};

const isEditing = (step: StackEntry) =>
  (
    step as FormStepEntry<Partial<{ isEditing: Signal<boolean> }> | undefined>
  ).state?.own?.isEditing?.peek() ?? session.enableModified;

const edit = async (step: StackEntry, wanted: boolean) => {
  if (wanted !== isEditing(step)) editsOf(step)[0]?.();
  await ready();
};

const tap = async (step: StackEntry, taps: readonly number[]) => {
  for (const place of taps) await buttonsOf(step)[place]?.();
};

const shownIn = (inputs?: ReturnType<typeof inputsOf>) =>
  new Map(inputs?.all().map(([name, { field }]) => [name, field.value.peek()]));

const open = (step: StackEntry) => {
  const form = formOf(step);
  return form && inputsOf(form);
};

/** Answers the page on top and goes on, by one of these series of taps; on the first button by default. */
export async function goOnAtRandom(
  random: Random,
  ways: Record<string, readonly (readonly number[])[]>,
  isFinished: () => boolean,
) {
  const step = await ready();
  const inputs = open(step);
  for (let attempt = 0; attempt < 40; attempt++) {
    const taps = random.one(ways[step.page] ?? [[0]]);
    const person = random.below(20);
    const pictures = slotsOf(step).map(() => person);
    scanner.person = person;
    if (taps[0] === 0 && attempt % 3 === 0) await take(step, pictures);
    await edit(step, !random.below(2));
    if (inputs) await answerAtRandom(inputs, random);
    visits.set(step, {
      page: step.page,
      answers: shownIn(inputs),
      pictures: slotsOf(step).length
        ? slotsOf(step).map(({ picture }) => picture.peek()?.[3] ?? 0)
        : [person],
      isEditing: isEditing(step),
      taps,
    });
    await tap(step, taps);
    await ready();
    if (isFinished() || topStep() !== step) return inputs?.stop();
    if (attempt === 39) {
      const wrong = inputs
        ?.all()
        .flatMap(([name, { field }]) =>
          field.error.peek() ? `${name}: ${field.error.peek()}` : [],
        );
      throw new Error(`stuck on ${step.page}: ${wrong}`);
    }
  }
}

/** Leaves a page as somebody else left it. Returns what it shows or asks otherwise. */
export async function leaveAlike(visit: Visit): Promise<string[]> {
  const step = await ready();
  if (step.page === 'OaUploadPicMethodPage' && visit.page === 'OaBaseInfoPage') {
    // put off on an earlier visit
    await tap(step, [2]);
    return leaveAlike(visit);
  }
  if (step.page !== visit.page) return [`${step.page}, not ${visit.page}`];
  const inputs = open(step);
  const different = () =>
    [...shownIn(inputs)].filter(([name, value]) => text(value) !== text(visit.answers.get(name)));
  const adjust = async () => {
    for (let turns = 0; turns < 60 && different().length; turns++) {
      const [name] = different()[turns % different().length]!;
      const input = inputs!.find(name)!;
      const answer = visit.answers.get(name);
      if (answer != null && !isLocked(input)) input.field.change(answer);
      await ready();
    }
  };
  await adjust();
  scanner.person = visit.pictures[0] ?? 0;
  if (visit.taps[0] === 0) await take(step, visit.pictures);
  await edit(step, visit.isEditing);
  await adjust();
  const shown = shownIn(inputs);
  const names = new Set([...shown.keys(), ...visit.answers.keys()]);
  const others = [...names].filter(name => text(shown.get(name)) !== text(visit.answers.get(name)));
  await tap(step, visit.taps);
  inputs?.stop();
  await ready();
  return others.map(
    name =>
      `${visit.page}, ${name}: ${text(visit.answers.get(name))} | newcomer ${text(shown.get(name))}`,
  );
}
