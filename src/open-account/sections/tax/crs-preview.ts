import { openWebPageWithHtmlText } from '../../../platform/corvan-trade-plugin.ts';
import type { StackEntry } from '../../flow/stack.ts';
import { agreementPreview } from '../../service/reference-operations.ts';

/**
 * Opens the self-certification that the server writes. It holds personal data, so the host shows it, not
 * a browser.
 */
export async function showCrsPreview(
  { load }: Pick<StackEntry, 'load'>,
  document: 'hk_crs' | 'lx_crs',
  certified: () => object,
) {
  const { data } = await load(() => agreementPreview(document, certified()), 'toast');
  if (data) openWebPageWithHtmlText(data);
}
