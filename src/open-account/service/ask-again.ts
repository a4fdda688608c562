import type { Result } from '../../common/result.ts';

/**
 * Asks the server for something that depends on the applicant's answers. If they change before the reply comes, it
 * no longer fits them, and the server is asked again.
 */
export async function askAgain<Q, T>(
  question: () => Q,
  ask: (asked: Q) => Promise<Result<T>>,
): Promise<Result<T>> {
  const asked = question();
  const reply = await ask(asked);
  return reply.isSuccess && asked !== question() ? askAgain(question, ask) : reply;
}
