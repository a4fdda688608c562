import { currentLanguage, parseLanguage } from '../../strings/language.ts';
import { loadTexts } from '../../strings/text.ts';
import type { FormStepEntry } from '../flow/form-step.tsx';
import { pushPages, resetStack, topStep } from '../flow/stack.ts';
import type { Step } from '../flow/step.ts';
import type { InputItem } from '../form/items.ts';
import { messageOf, type Validator } from '../form/validators.ts';
import { resetForTests, saveFormField } from '../model/oa-model.ts';

/** For tests: a form step on top of the stack, as somebody with these answers finds it. */
export async function openStep(
  step: unknown,
  answers: Record<string, unknown> = {},
  prepare = () => {},
) {
  resetForTests();
  currentLanguage.value = parseLanguage('en_US')!;
  await Promise.all([loadTexts('common'), loadTexts('open-account')]);
  for (const [key, value] of Object.entries(answers)) saveFormField(key, value);
  prepare();
  resetStack(async () => step as Step<never>);
  await pushPages(['step']);
  const { form, isReady } = (topStep() as unknown as FormStepEntry).state;
  await new Promise<void>(resolve => {
    isReady.subscribe(ready => ready && resolve());
  });

  const items = () => {
    const { main = [], items = [] } = form.items.value;
    return [...main, ...items].filter(({ kind }) => kind !== 'unasked') as InputItem[];
  };
  const item = (key: string) => items().find(item => item.key === key);
  return {
    /** What is shown, in its order. */
    keys: () => items().map(({ key }) => key),
    item,
    answer(key: string, value: unknown) {
      saveFormField(key, value);
      form.changed(key);
    },
    /** What is said to an answer, by default to the one that stands there. */
    complaint: (key: string, value: unknown = item(key)?.value ?? null) =>
      messageOf(item(key)?.validators as Validator<unknown>[], value),
  };
}
