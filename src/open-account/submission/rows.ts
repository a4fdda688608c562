import type { AnswerKey } from '../model/answers.ts';
import { trimmed } from '../model/oa-model.ts';
import { type Option, serverOf } from '../model/option-values.ts';
import { getAnswer, isAsked } from '../model/questions.ts';

export type ServerRecord = Record<string, unknown>;

/** An answer and its key in the server's record. Sent only if the question was asked. */
export interface Row {
  server: string;
  field: AnswerKey;
  /** Undefined leaves the key out. */
  send: (answer: unknown) => unknown;
}

type Choice = Exclude<Option, { tradeYears: unknown }>;
const isChoice = (answer: unknown): answer is Choice =>
  typeof answer === 'object' && answer !== null && !Array.isArray(answer);

/** A text as it is, the code of a choice, several joined by ",". */
export const inServerTerms = (answer: unknown): unknown => {
  if (Array.isArray(answer)) return answer.join(',');
  return trimmed(isChoice(answer) ? serverOf(answer) : answer) ?? null;
};

/** Yes and no as the server takes them. */
export const flag = (value: unknown) => (value ? 1 : 0);

/** Always sent, without an answer as `none`. */
export const sent = (server: string, field: AnswerKey, none: unknown = null): Row => ({
  server,
  field,
  send: answer => inServerTerms(answer) ?? none,
});

/** Left out without an answer. */
export const ifAnswered = (server: string, field: AnswerKey): Row => ({
  server,
  field,
  send(answer) {
    const value = inServerTerms(answer);
    return value === null || value === '' ? undefined : value;
  },
});

/** The answers to the questions that were asked. Of several with the same key the last one is sent. */
export const answersTo = (rows: readonly Row[]): ServerRecord =>
  Object.fromEntries(
    rows
      .filter(({ field }) => isAsked(field))
      .map(({ server, field, send }) => [server, send(getAnswer(field))] as const)
      .filter(([, value]) => value !== undefined),
  );
