import type { KeyOf } from '../model/answers.ts';
import { isQVAU, isQVLX, isTUVO } from '../model/license.ts';
import { getFormField } from '../model/oa-model.ts';
import { type InvestExp, serverOf } from '../model/option-values.ts';
import { isGranted, offeredGroups } from '../model/trade-products.ts';
import { field, flag, server, when } from './applicant.ts';

const experiences: Record<string, [form: KeyOf<InvestExp>, keys: string]> = {
  stk_perm: ['stock_invest_exp', 'stk'],
  opt_perm: ['option_invest_exp', 'opt'],
  fut_perm: ['future_invest_exp', 'fut'],
  treasury_perm: ['treasury_invest_exp', 'treasury'],
};

function experience(permission: string) {
  const [key, prefix] = experiences[permission] ?? [];
  const given = key ? field(key) : null;
  if (!given) return {};
  return {
    [`${prefix}_trade_year`]: serverOf(given.tradeYears),
    [`${prefix}_trade_per_year`]: serverOf(given.tradeTimes),
    [`${prefix}_kl`]: serverOf(given.tradeKnowledge),
  };
}

/** What the account may trade, and what the applicant knows of it. */
export function tradePermissions(): object {
  if (isQVAU()) return {};
  if (isTUVO())
    return {
      stk_perm: 1,
      ...when(getFormField('stk_trade_year'), () => ({ stk_trade_year: server('stk_trade_year') })),
      ...when(field('opt_perm') === true, () => ({ opt_perm: 1 })),
    };
  const parts = offeredGroups().map(({ perm, perm_fields }) => {
    const granted = isGranted(perm);
    return {
      ...Object.fromEntries(perm_fields.map(key => [key, flag(granted)])),
      ...when(granted && !isQVLX(), () => experience(perm)),
    };
  });
  return Object.assign({}, ...parts);
}
