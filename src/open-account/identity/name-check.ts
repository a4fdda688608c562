import type { StackEntry } from '../flow/stack.ts';
import { getFormField } from '../model/oa-model.ts';
import { checkNamePinyin } from '../service/identity-operations.ts';

const names = () =>
  (['chinese_last_name', 'chinese_first_name', 'chinese_name'] as const).map(getFormField);

/**
 * Asks whether the Latin letters fit the characters; null while there is nothing to compare. Who is
 * typing is disturbed only by a failure, which can be repeated.
 */
export async function checkNames(
  step: Pick<StackEntry, 'load' | 'isOnTop'>,
  { isTyping = false } = {},
): Promise<boolean | null> {
  const [given, surname, full] = names();
  if (!given || !surname || !full) return null;
  const ask = () => checkNamePinyin(given, surname, full);
  let reply = isTyping ? await ask() : null;
  if (!reply?.isSuccess && step.isOnTop()) reply = await step.load(ask, 'retry');
  const isOvertaken = `${names()}` !== `${[given, surname, full]}`;
  return isOvertaken ? null : (reply?.data?.passed ?? null);
}
