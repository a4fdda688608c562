import { openWebPageWithHtmlText } from '../../../platform/corvan-trade-plugin.ts';
import type { StackEntry } from '../../flow/stack.ts';
import { agreementPreview } from '../../service/reference-operations.ts';

/**
 * Shows the self-certification that the server has written. It holds personal data: only the host shows
 * it.
 */
export async function showCrsPreview(
  { load }: Pick<StackEntry, 'load'>,
  document: 'hk_crs' | 'lx_crs',
  certified: () => object,
) {
  const { data } = await load(() => agreementPreview(document, certified()), 'toast');
  if (data) openWebPageWithHtmlText(data);
}
