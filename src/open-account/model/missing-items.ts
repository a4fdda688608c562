import type { Answer, AnswerKey } from './answers.ts';
import { saveFormField } from './oa-model.ts';
import { dropRefused } from './stored-pictures.ts';

/** Marks the items that the server reports as missing. The page that collects an item clears its mark. */
export function handleMissingData(missing: Record<string, unknown>[] | null) {
  for (const item of missing ?? []) {
    if (item.type === 'PICTURE_ID') mark('MISSING_PICTURE_ID', item);
    if (item.type === 'PICTURE_ID2') mark('MISSING_PICTURE_ID2', item);
    if (item.type === 'PROOF_OF_ADDRESS') mark('upload_pic_address_key', 'pic_residence');
    if (item.type === 'SIGNATURE') mark('upload_pic_signature_key', 'signature');
    if (item.type === 'PROOF_OF_EXEMPTION') mark('missing_entry_exit', 'entry_exit');
  }
}

function mark<K extends AnswerKey>(key: K, value: Answer<K>) {
  dropRefused(key);
  saveFormField(key, value);
}
