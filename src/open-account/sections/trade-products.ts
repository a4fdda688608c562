import { t } from '../../strings/text.ts';
import type { StackEntry } from '../flow/stack.ts';
import { getFormField } from '../model/oa-model.ts';
import { session } from '../model/session.ts';
import { ensureBondPerm } from '../model/store-rules.ts';
import { failure } from '../service/auth-response.ts';
import { tradeProductDisplay } from '../service/reference-operations.ts';

/** What the chosen kind of account may trade. Where products are chosen there have to be some. */
export async function loadTradeProducts(
  { load }: Pick<StackEntry, 'load'>,
  { needsSome = false } = {},
) {
  const reply = await load(async () => {
    const products = await tradeProductDisplay(
      getFormField('account_capability'),
      getFormField('license'),
    );
    if (products.data || !products.isSuccess || !needsSome) return products;
    return { isSuccess: false, ...failure(t('tradeTypesMissing')) };
  }, 'retry and toast');
  session.tradeProducts = ensureBondPerm(reply.data ?? null);
}
