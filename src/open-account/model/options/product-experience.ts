import type { TextKey } from '../../../strings/text.ts';
import type { KeyOf } from '../answers.ts';
import type { InvestExp } from '../option-values.ts';

/** A product group whose traders say how experienced they are. */
interface ProductExperience {
  /** For how long, how often and how well they have traded. */
  experience: KeyOf<InvestExp>;
  /** The least years of experience. */
  leastYears: number;
  /** The name in messages; the server's by default. */
  name?: TextKey;
  /** The server's keys. Hong Kong asks for the years only, and stores them under the same key. */
  years: `${Prefix}_trade_year`;
  tradesPerYear: string;
  knowledge: string;
}
type Prefix = 'stk' | 'opt' | 'fut' | 'treasury';

const product = (
  prefix: Prefix,
  experience: KeyOf<InvestExp>,
  leastYears: number,
  name?: TextKey,
): ProductExperience => ({
  experience,
  leastYears,
  ...(name && { name }),
  years: `${prefix}_trade_year`,
  tradesPerYear: `${prefix}_trade_per_year`,
  knowledge: `${prefix}_kl`,
});

/** By the switch of the group. Other groups ask for no experience. */
export const productExperience: Record<string, ProductExperience> = {
  stk_perm: product('stk', 'stock_invest_exp', 1, 'oaStock'),
  opt_perm: product('opt', 'option_invest_exp', 2, 'oaOptions'),
  fut_perm: product('fut', 'future_invest_exp', 2, 'oaFutures'),
  treasury_perm: product('treasury', 'treasury_invest_exp', 1),
};
