import { webSite } from '../../common/corvan-host.ts';
import { openWeb } from '../../common/open-web.ts';
import type { StackEntry } from '../flow/stack.ts';
import { linkRow } from '../form/builders.ts';
import { getRegularTextStyle } from '../form/text-styles.ts';
import { accountCapability } from '../model/account-capability.ts';
import { isQVNZCountryChina } from '../model/country-rules.ts';
import { isQVAU } from '../model/license.ts';
import { getFormField, saveFormField } from '../model/oa-model.ts';
import type { AgreementInfo } from '../model/option-values.ts';
import { session } from '../model/session.ts';
import { chosenProducts } from '../model/trade-products.ts';
import { askAgain } from '../service/ask-again.ts';
import { baseUrl } from '../service/channel.ts';
import { getAgreementInfo } from '../service/reference-operations.ts';
import { loadTradeProducts } from './finance/product-items.ts';

const products = () => (isQVAU() ? '' : chosenProducts());

/** Loads the agreements for the account and its products, and stores their ids. */
export async function loadAgreements(step: Pick<StackEntry, 'load'>) {
  if (!isQVAU() && !session.tradeProducts.length) await loadTradeProducts(step);
  const ask = (products: string) =>
    getAgreementInfo(
      getFormField('open_account_type'),
      accountCapability(),
      products,
      getFormField('license'),
    );
  const { data } = await step.load(() => askAgain(products, ask), 'retry');
  session.agreementInfo = data ?? [];
  saveFormField('agreement_ids', session.agreementInfo.map(({ id }) => id).join(','));
}

/** A row for each agreement. A tap opens its text. */
export const agreementItems = (padding?: string) =>
  session.agreementInfo.map(agreement =>
    linkRow(agreement.title ?? '', async () => openWeb(await addressOf(agreement)), {
      name: `agreementId:${agreement.id}`,
      textStyle: getRegularTextStyle('B2', 14, { height: 18 / 14 }),
      padding,
    }),
  );

async function addressOf({ id, link_code }: AgreementInfo): Promise<string> {
  const isPublic = isQVNZCountryChina() && link_code === 'ALL-PrivacyPolicy-QV';
  return isPublic
    ? `${webSite()}/agreement/${encodeURIComponent(link_code)}`
    : `${await baseUrl('support')}/api/v1/agreement/${id}`;
}
