/** The questions that identify professional users of market data; 0 is yes. */
export const questions = ([1, 2, 3, 4, 5, 6, 7] as const).map(
  number => `non_pro_self_cerf_ques${number}` as const,
);

/** The numbers of those answered with yes, as they are sent. Null if none is answered. */
export function questionnaireAnswer(
  answerOf: (question: (typeof questions)[number]) => number | null,
): string | null {
  const answers = questions.map(answerOf);
  if (answers.every(answer => answer === null)) return null;
  return answers.flatMap((answer, index) => (answer === 0 ? [index + 1] : [])).join(',');
}
