import { openNativeCustomerService } from '../../platform/corvan-trade-plugin.ts';
import { isQVAU, isQVLX } from '../model/license.ts';
import { getFormField } from '../model/oa-model.ts';
import { addTrack, openWhatsAppDeepLink } from '../model/track.ts';
import type { StackEntry } from './stack.ts';

/** Opens customer support: a WhatsApp chat for QVAU where there is one, else the host's own screen. */
export async function openCustomerService({ definition }: StackEntry) {
  const license = getFormField('license');
  const { section, event, source } = definition.customerService || {};
  const track = (what: string) => {
    if (section && event) addTrack(`开户-${section}`, event + what);
  };
  if (isQVAU()) {
    const hasChat = await openWhatsAppDeepLink({ dryRun: true });
    track(hasChat ? 'WhatsApp点击' : '点击客服');
    if (hasChat) openWhatsAppDeepLink();
    else openNativeCustomerService(license);
    return;
  }
  track('点击客服');
  openNativeCustomerService(license, {
    ...(isQVLX() && source && { source }),
    otherInfo: isQVLX() ? documentState() : {},
  });
}

/** What QVLX's support wants to know. Unanswered questions are left out. */
function documentState() {
  const skipped = getFormField('SG_SKIP_UPLOAD_DOCUMENT');
  const idType = getFormField('oversea1_id_type_model')?.id_type;
  const same = getFormField('oversea2_sg_address_same_as_id_card');
  return {
    ...(skipped !== null && { complete_uploading_documents: skipped ? 0 : 1 }),
    ...(idType && { document_type: idType }),
    ...(same !== null && { address_is_the_same_as_id_card: same ? 1 : 0 }),
  };
}
