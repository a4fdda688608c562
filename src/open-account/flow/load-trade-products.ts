import { getFormField } from '../model/oa-model.ts';
import { session } from '../model/session.ts';
import { ensureBondPerm } from '../model/store-rules.ts';
import { tradeProductDisplay } from '../service/reference-operations.ts';
import type { StackEntry } from './stack.ts';

/** The products that the account may trade, asked once in a run. */
export async function loadTradeProducts<S>(step: StackEntry<S>) {
  if (session.tradeProducts.length) return;
  const reply = await step.load(
    () => tradeProductDisplay(getFormField('account_capability'), getFormField('license')),
    'retry and toast',
  );
  session.tradeProducts = ensureBondPerm(reply.data ?? null);
}
