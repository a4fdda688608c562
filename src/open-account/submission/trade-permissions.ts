import { isQVAU, isQVLX, isTUVO } from '../model/license.ts';
import { getFormField } from '../model/oa-model.ts';
import { serverOf } from '../model/option-values.ts';
import { productExperience } from '../model/options/product-experience.ts';
import { isGranted, offeredGroups } from '../model/trade-products.ts';
import { flag, server, when } from './applicant.ts';

function experience(permission: string) {
  const product = productExperience[permission];
  const given = product && getFormField(product.experience);
  if (!given) return {};
  return {
    [product.years]: serverOf(given.tradeYears),
    [product.tradesPerYear]: serverOf(given.tradeTimes),
    [product.knowledge]: serverOf(given.tradeKnowledge),
  };
}

/** The products that the account may trade, and the applicant's experience with them. */
export function tradePermissions(): object {
  if (isQVAU()) return {};
  if (isTUVO())
    return {
      stk_perm: 1,
      ...when(getFormField('stk_trade_year'), () => ({ stk_trade_year: server('stk_trade_year') })),
      ...when(getFormField('opt_perm') === true, () => ({ opt_perm: 1 })),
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
