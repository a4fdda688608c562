import { failure } from '../../../common/result.ts';
import { t } from '../../../strings/text.ts';
import { showBaseExplainDialog } from '../../../ui/dialog.tsx';
import type { StackEntry } from '../../flow/stack.ts';
import type { FormItem, FormItemRadioField } from '../../form/items.ts';
import { accountCapability } from '../../model/account-capability.ts';
import type { AnswerKey } from '../../model/answers.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { session } from '../../model/session.ts';
import {
  ensureBondPerm,
  isGranted,
  offeredGroups,
  type ProductGroup,
} from '../../model/trade-products.ts';
import { askAgain } from '../../service/ask-again.ts';
import { tradeProductDisplay } from '../../service/reference-operations.ts';
import type { SectionStep } from '../section-step.ts';

/** Loads the products of the chosen kind of account. An empty list is a failure. */
export async function loadTradeProducts({ load }: Pick<StackEntry, 'load'>) {
  const reply = await load(async () => {
    const products = await askAgain(accountCapability, account =>
      tradeProductDisplay(account, getFormField('license')),
    );
    if (products.data || !products.isSuccess) return products;
    return failure(t('tradeTypesMissing'));
  }, 'retry');
  session.tradeProducts = ensureBondPerm(reply.data ?? null);
}

/** For the step's `onChange`: cash and margin accounts have different products. */
export async function followAccountType(key: AnswerKey | undefined, step: SectionStep) {
  if (key !== 'account_capability') return;
  await loadTradeProducts(step);
  step.state.form.refresh();
}

/** Switches on every product that the applicant hasn't switched off. */
export function prepareTradeProducts() {
  for (const { perm } of offeredGroups()) if (isGranted(perm)) saveFormField(perm, true);
}

interface TradeProducts {
  /** Further questions about a product that is switched on. */
  more?: (group: ProductGroup) => FormItem[];
  onChanged?: () => void;
}

/** A switch for each group of products. */
export const tradeProductItems = ({ more, onChanged }: TradeProducts = {}): FormItem[] =>
  offeredGroups().flatMap(group => [
    productSwitch(group, onChanged),
    ...(isGranted(group.perm) ? (more?.(group) ?? []) : []),
  ]);

const productSwitch = (
  { perm, name, is_disable }: ProductGroup,
  onChanged?: () => void,
): FormItemRadioField => ({
  kind: 'switch',
  key: perm,
  title: name ?? '',
  value: isGranted(perm),
  enabled: !is_disable,
  mainAxisAlignment: 'start',
  ...(onChanged && { onChanged }),
  ...(perm === 'enhance_perm' && { onClickFormField: explainLending }),
});

const explainLending = () =>
  showBaseExplainDialog({ content: t('oaOpenEnhanceTips'), buttonText: t('oaIKnow') });
