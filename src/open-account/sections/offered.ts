import type { ChoiceKey } from '../form/builders.ts';
import type { Answer } from '../model/answers.ts';
import { getFormField, saveFormField } from '../model/oa-model.ts';
import { type Option, sameOption } from '../model/option-values.ts';

/**
 * Takes the stored choice from the current list, in its language. One that isn't offered is cleared, so
 * that it is asked for again.
 */
export function keepOffered<K extends ChoiceKey>(key: K, options: readonly (Answer<K> & Option)[]) {
  const chosen = getFormField(key) as Option | null;
  if (chosen) saveFormField(key, options.find(option => sameOption(option, chosen)) ?? null);
}
