import { type ReadonlySignal, signal } from '@preact/signals';
import { isObject } from '../../platform/record.ts';
import type { AnswerKey } from '../model/answers.ts';
import { getFormField, saveFormField } from '../model/oa-model.ts';
import { type Option, sameOption } from '../model/option-values.ts';
import type { InputItem } from './items.ts';
import { messageOf, type Validator } from './validators.ts';

interface Behaviour {
  /** The order in which a change reaches the store, the item's own `onChanged`, and the page. */
  tells: readonly ('save' | 'item' | 'page')[];
  /** When a changed answer is checked. "due": if the item has `autoValidate` or shows a message. */
  checks: 'always' | 'due' | 'by itself';
  /** When another value in new items is checked. "not taken" keeps the applicant's value. */
  another: 'always' | 'auto' | 'first filled' | 'never' | 'not taken';
  /** When the applicant's value is checked again if the items' value is the same as before. */
  same: 'always' | 'present' | 'never';
}

const itemLast = { tells: ['save', 'page', 'item'], checks: 'due' } as const;
const pageLast = { tells: ['save', 'item', 'page'], checks: 'due' } as const;
const behaviours: Record<InputItem['kind'], Behaviour> = {
  // typed texts are checked when the focus leaves them
  textField: { ...pageLast, checks: 'by itself', another: 'first filled', same: 'never' },
  picker: { ...itemLast, another: 'auto', same: 'present' },
  checkBox: { ...pageLast, another: 'auto', same: 'always' },
  choiceList: { ...pageLast, another: 'auto', same: 'present' },
  radioField: { ...itemLast, another: 'always', same: 'present' },
  confirmField: { ...itemLast, another: 'always', same: 'present' },
  accountTypePicker: { ...itemLast, another: 'always', same: 'always' },
  incomeSourceField: { ...itemLast, checks: 'by itself', another: 'always', same: 'never' },
  nameTypePicker: { ...itemLast, another: 'never', same: 'never' },
  singleCheckBox: {
    tells: ['item', 'save', 'page'],
    checks: 'always',
    another: 'not taken',
    same: 'never',
  },
  radioGroup: { ...itemLast, another: 'not taken', same: 'never' },
};

/** Items whose value always replaces the applicant's. */
const putsBack = (item: InputItem): boolean =>
  (item.kind === 'textField' && item.resetIfNeedWhenUpdate === true) ||
  (item.kind === 'radioGroup' && item.enabled === false) ||
  (item.kind === 'picker' && item.value == null);

const isSame = (a: unknown, b: unknown) =>
  a === b ||
  (isObject(a) && isObject(b) && sameOption(a as unknown as Option, b as unknown as Option));

export type ValueOf<I extends InputItem> = NonNullable<I['value']>;

export interface Field<V> {
  value: ReadonlySignal<V | null>;
  /** The validation message; empty if there is none. */
  error: ReadonlySignal<string>;
  /**
   * Screen readers announce the message at once: it answers a change of this field, not a check of the
   * whole form.
   */
  readonly isSpoken: boolean;
  /** Takes the applicant's answer and tells the store, the item and the page. */
  change(value: V): void;
  check(): boolean;
  checkIfDue(): void;
  /** Takes over the item that the page has made anew. */
  renew(next: InputItem): void;
}

/** The state of an input, between the items that the page makes and the applicant's answers. */
export function createField<I extends InputItem>(
  first: I,
  pageChanged: (key: AnswerKey | undefined) => void,
): Field<ValueOf<I>> {
  type V = ValueOf<I>;
  let item: InputItem = first;
  /** The applicant's answer. Getting a list back from the store is no other value. */
  let reported: unknown;
  /** The store has given the answer up, with another one that it belonged to. */
  const isForgotten = () =>
    item.key !== undefined && reported !== undefined && !isSame(getFormField(item.key), reported);
  const value = signal((first.value ?? null) as V | null);
  const error = signal('');
  const { tells, checks, another, same } = behaviours[first.kind];

  const tell = {
    save: (answer: V) => item.key !== undefined && saveFormField(item.key, answer as never),
    item: (answer: V) => (item.onChanged as ((answer: V) => void) | undefined)?.(answer),
    page: () => pageChanged(item.key),
  };
  let isSpoken = false;
  const check = (aloud = false) => {
    const message = messageOf(item.validators as readonly Validator<V | null>[], value.peek());
    if (message !== error.peek()) isSpoken = aloud;
    error.value = message;
    return !message;
  };
  const checkIfDue = () => {
    if (item.autoValidate || error.peek()) check(true);
  };

  return {
    value,
    error,
    get isSpoken() {
      return isSpoken;
    },
    check: () => check(),
    checkIfDue,
    change(answer) {
      reported = answer;
      value.value = answer;
      for (const listener of tells) tell[listener](answer);
      if (checks === 'always') check(true);
      else if (checks === 'due') checkIfDue();
    },
    renew(next) {
      if (next === item) return;
      const before = item.value ?? null;
      const now = (next.value ?? null) as V | null;
      item = next;
      if (isForgotten()) {
        reported = undefined;
        value.value = now;
        error.value = '';
        return;
      }
      const isNews = !isSame(before, now) && !(Array.isArray(now) && now === reported);
      if (putsBack(next) || (isNews && another !== 'not taken')) value.value = now;
      const due = isNews
        ? another === 'always' ||
          (another === 'auto' && next.autoValidate) ||
          (another === 'first filled' && !before && now)
        : same === 'always' || (same === 'present' && now !== null);
      // without validators an earlier message goes
      if (due || !next.validators?.length) check();
    },
  };
}
