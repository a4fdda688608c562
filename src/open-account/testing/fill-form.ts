import type { Reader } from '../../platform/record.ts';
import { type AnswerKey, answers } from '../model/answers.ts';
import { saveFormField } from '../model/oa-model.ts';

/** Of an option only the members that matter need be given. */
export type Answers = { [K in keyof typeof answers]?: unknown };

/** For tests: answers as a saved application brings them. */
export function fillForm(given: Answers) {
  const readers: Record<string, Reader<unknown>> = answers;
  for (const [key, value] of Object.entries(given)) {
    const answer = value == null ? null : readers[key]!(value, key);
    saveFormField(key as AnswerKey, answer as never);
  }
}
