import { type ReadonlySignal, signal, untracked } from '@preact/signals';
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
  /** New items check the answer again: others may rule it out. False by default. */
  rechecks?: true;
}

const choice = { tells: ['save', 'page', 'item'], checks: 'due' } as const;
const behaviours: Record<InputItem['kind'], Behaviour> = {
  // typed texts are checked when the focus leaves them
  textField: { tells: ['save', 'item', 'page'], checks: 'by itself' },
  incomeSourceField: { ...choice, checks: 'by itself' },
  picker: { ...choice, rechecks: true },
  switch: { ...choice, rechecks: true },
  confirmField: { ...choice, rechecks: true },
  accountTypePicker: { ...choice, rechecks: true },
  checkBox: { tells: ['save', 'item', 'page'], checks: 'due', rechecks: true },
  choiceList: { tells: ['save', 'item', 'page'], checks: 'due', rechecks: true },
  nameTypePicker: choice,
  radioGroup: choice,
  singleCheckBox: { tells: ['item', 'save', 'page'], checks: 'always' },
};

/** Whether two values are the same answer, perhaps in another language. */
const isSame = (a: unknown, b: unknown) =>
  isObject(a) && isObject(b)
    ? sameOption(a as unknown as Option, b as unknown as Option)
    : JSON.stringify(a ?? null) === JSON.stringify(b ?? null);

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
  /**
   * Takes over a new item. Its value replaces the applicant's if it differs from the old item's, or if the
   * store no longer has the applicant's.
   */
  renew(next: InputItem): void;
}

/** The state of an input, between the items that the page makes and the applicant's answers. */
export function createField<I extends InputItem>(
  first: I,
  pageChanged: (key: AnswerKey | undefined) => void,
): Field<ValueOf<I>> {
  type V = ValueOf<I>;
  let item: InputItem = first;
  const inStore = (): unknown =>
    untracked(() => (item.key === undefined ? null : getFormField(item.key)));
  /** The stored answer after this field's last change or renewal. */
  let stored = inStore();
  const value = signal((first.value ?? null) as V | null);
  const error = signal('');
  const { tells, checks, rechecks } = behaviours[first.kind];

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
      if (item.key !== undefined) stored = answer;
      value.value = answer;
      for (const listener of tells) tell[listener](answer);
      if (checks === 'always') check(true);
      else if (checks === 'due') checkIfDue();
    },
    renew(next) {
      if (next === item) return;
      const fresh = (next.value ?? null) as V | null;
      const isNews =
        !isSame(item.value, fresh) ||
        !isSame(inStore(), stored) ||
        (next.kind === 'textField' && next.resetIfNeedWhenUpdate);
      item = next;
      stored = inStore();
      const isOther = !isSame(value.peek(), fresh);
      // the same answer may have today's text
      if (isNews || !isOther) value.value = fresh;
      const isReplaced = isNews && isOther;
      if (isReplaced) error.value = '';
      const isThere = value.peek() !== null && value.peek() !== '';
      if (error.peek() || (isThere && (isReplaced || rechecks))) check();
    },
  };
}
