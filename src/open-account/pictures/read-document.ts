import type { Result } from '../../common/result.ts';
import { inTime } from '../../platform/in-time.ts';
import { t } from '../../strings/text.ts';
import { endCountdown, showCountdown } from '../../ui/toast.ts';
import { topStep } from '../flow/stack.ts';
import type { OCRUserInfo } from '../model/loaded/server-records.ts';
import { getFormField } from '../model/oa-model.ts';
import { getOCRResult } from '../service/identity-operations.ts';
import { areDelivered, askedSlots, type PictureSlot } from './slot.ts';

const MOST_SECONDS = 10;
let lastReading = 0;

interface Document {
  /** The document's sides. It is read once all that are asked for have been delivered. */
  slots: readonly PictureSlot[];
  idType: string | null;
  issueCountry: string | null;
}

/**
 * Reads a document from its stored pictures. Null if a side is missing, a picture was replaced or the
 * step was left meanwhile.
 */
export async function readDocument({
  slots,
  idType,
  issueCountry,
}: Document): Promise<Result<OCRUserInfo> | null> {
  const addresses = () =>
    askedSlots(slots)
      .map(({ address }) => address.peek())
      .join();
  if (!areDelivered(slots)) return null;
  const [step, url, reading] = [topStep(), addresses(), ++lastReading];
  showCountdown(t('oaSgUploadDocumentInProcess'), MOST_SECONDS);
  const reply = await getOCRResult(url, getFormField('license'), { idType, issueCountry });
  if (reading !== lastReading) return null;
  endCountdown();
  return topStep() === step && addresses() === url ? reply : null;
}

/** For "next": waits until what was read is in the form, but no longer than the count-down. */
export const untilRead = (reading: Promise<void>) =>
  inTime(reading, MOST_SECONDS * 1000).catch(() => {});
