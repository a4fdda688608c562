import type { StackEntry } from '../flow/stack.ts';
import { getFormField } from '../model/oa-model.ts';
import { checkNamePinyin } from '../service/identity-operations.ts';

const names = () =>
  (['chinese_last_name', 'chinese_first_name', 'chinese_name'] as const).map(getFormField);

/**
 * Asks the server whether the Latin letters match the Chinese characters. Null if a name is missing or
 * has changed meanwhile. With `isTyping` there is no loading view, only a retry view after a failure.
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
