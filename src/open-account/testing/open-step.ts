import type { ReadonlySignal } from '@preact/signals';
import { h, render } from 'preact';
import { act } from 'preact/test-utils';
import { currentLanguage, parseLanguage } from '../../strings/language.ts';
import { loadTexts } from '../../strings/text.ts';
import type { FormStepEntry } from '../flow/form-step.tsx';
import { pushPages, resetStack, topStep } from '../flow/stack.ts';
import type { StepDefinition } from '../flow/step.ts';
import { loadStepTexts } from '../flow/step-parts.ts';
import { type InputItem, nameOf } from '../form/items.ts';
import { messageOf, type Validator } from '../form/validators.ts';
import type { Answer, AnswerKey } from '../model/answers.ts';
import { forgetForm, saveFormField } from '../model/oa-model.ts';
import { type Answers, fillForm } from './fill-form.ts';

/** For tests: a form step on top of the stack, as somebody with these answers finds it. */
export async function openStep(step: unknown, answers: Answers = {}, prepare = () => {}) {
  forgetForm();
  currentLanguage.value = parseLanguage('en_US')!;
  await loadTexts('common', 'open-account', 'steps');
  fillForm(answers);
  prepare();
  resetStack(async () => {
    await loadStepTexts();
    return step as StepDefinition<never>;
  });
  await pushPages(['step']);
  const entry = topStep() as unknown as FormStepEntry;
  const { form, isReady } = entry.state;
  const becomes = <T>(signal: ReadonlySignal<T>, expected: T) =>
    new Promise<void>(resolve => {
      signal.subscribe(value => value === expected && resolve());
    });
  await becomes(isReady, true);

  const items = () => {
    const { main = [], items = [] } = form.items.value;
    return [...main, ...items].filter(({ kind }) => kind !== 'unasked') as InputItem[];
  };
  const item = (name: string) => items().find(item => nameOf(item) === name);
  return {
    /** What is shown, in its order. */
    keys: () => items().map(nameOf),
    item,
    answer<K extends AnswerKey>(key: K, value: Answer<K>) {
      saveFormField(key, value);
      form.changed(key);
    },
    /** Answers an item that stores its answer by itself. */
    tell: (name: string, value: unknown) => item(name)?.onChanged?.(value as never),
    /** Draws the step and taps a button by its text, else the one at its end. */
    async next(text?: string) {
      await becomes(entry.cover, null);
      const root = document.createElement('div');
      const View = () => entry.definition.View({ step: entry });
      await act(() => render(h(View, {}), root));
      const buttons = [...root.querySelectorAll('button')];
      const button = text ? buttons.find(each => each.textContent === text) : buttons.at(-1);
      await act(async () => button?.click());
    },
    /** The validation message for a value; the current one by default. */
    complaint: (key: string, value: unknown = item(key)?.value ?? null) =>
      messageOf(item(key)?.validators as Validator<unknown>[], value),
  };
}
