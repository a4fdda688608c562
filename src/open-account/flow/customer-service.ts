import { openNativeCustomerService } from '../../platform/corvan-trade-plugin.ts';
import { type Entity, ofEntity } from '../model/license.ts';
import { getFormField } from '../model/oa-model.ts';
import { getAnswer } from '../model/questions.ts';
import { addTrack, canOpenWhatsApp, openWhatsAppDeepLink } from '../model/track.ts';
import type { StackEntry } from './stack.ts';
import type { StepDefinition } from './step.ts';

type Service = Exclude<StepDefinition['customerService'], false>;
const nothing = () => ({ otherInfo: {} });

/** What the support of each entity wants to know from the host's screen. */
const information: Record<Entity, (service: Service) => object> = {
  QVNZ: nothing,
  QVTUVO: nothing,
  QVAU: () => ({}),
  QVSG: nothing,
  QVLX: service => ({
    ...(service?.source && { source: service.source }),
    otherInfo: documentState(),
  }),
  QVHK: nothing,
};

/** Opens customer support: a WhatsApp chat where there is one, else the host's own screen. */
export async function openCustomerService({ definition }: StackEntry) {
  const service = definition.customerService || {};
  const { section, event } = service;
  const hasChat = await canOpenWhatsApp();
  if (section && event)
    addTrack(`开户-${section}`, event + (hasChat ? 'WhatsApp点击' : '点击客服'));
  if (hasChat) openWhatsAppDeepLink();
  else openNativeCustomerService(getFormField('license'), ofEntity(information)(service));
}

/** Unanswered questions are left out. */
function documentState() {
  const skipped = getAnswer('SG_SKIP_UPLOAD_DOCUMENT');
  const idType = getFormField('oversea1_id_type_model')?.id_type;
  const same = getAnswer('oversea2_sg_address_same_as_id_card');
  return {
    ...(skipped !== null && { complete_uploading_documents: skipped ? 0 : 1 }),
    ...(idType && { document_type: idType }),
    ...(same !== null && { address_is_the_same_as_id_card: same ? 1 : 0 }),
  };
}
