/** The questions that tell a professional user of market data; 0 is the answer yes. */
export const questions = Array.from(
  { length: 7 },
  (_, index) => `non_pro_self_cerf_ques${index + 1}`,
);

/** The numbers of those answered with yes, as they are sent; null while none is answered. */
export function questionnaireAnswer(answerOf: (field: string) => unknown): string | null {
  const answers = questions.map(answerOf);
  if (answers.every(answer => answer === null)) return null;
  return answers.flatMap((answer, index) => (answer === 0 ? [index + 1] : [])).join(',');
}
