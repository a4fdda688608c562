import type { AuthResponse } from './auth-response.ts';

/**
 * Asks the server about an answer that the applicant may change meanwhile, and asks again if so: a late reply
 * must not stand for another question.
 */
export async function askAgain<Q, T>(
  question: () => Q,
  ask: (asked: Q) => Promise<AuthResponse<T>>,
): Promise<AuthResponse<T>> {
  const asked = question();
  const reply = await ask(asked);
  return reply.isSuccess && asked !== question() ? askAgain(question, ask) : reply;
}
