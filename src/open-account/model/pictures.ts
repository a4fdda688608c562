import type { AnswerKey, KeyOf } from './answers.ts';

interface Picture {
  document: 'identity' | 'travel' | 'proof of address' | 'exit record';
  /** The answer that marks the document as missing in the submitted application. */
  mark: AnswerKey;
  /** When one of these answers changes, the picture is cleared. */
  belongsTo: readonly ('license' | 'country' | 'oversea1_issue_country')[];
  /** The answer that holds the picture's address. */
  address: KeyOf<string>;
}

const identity = {
  document: 'identity',
  mark: 'MISSING_PICTURE_ID',
  belongsTo: ['license', 'oversea1_issue_country'],
} as const;
/** Goes with a Hong Kong residence permit. The country of the nationality issues it. */
const travel = {
  document: 'travel',
  mark: 'MISSING_PICTURE_ID2',
  belongsTo: ['license', 'country'],
} as const;
const proof = {
  document: 'proof of address',
  mark: 'upload_pic_address_key',
  belongsTo: [],
} as const;

/**
 * The pictures of an application, by the server's field for their address. What is sent, restored, cleared
 * and asked for again follows from this table.
 */
export const pictures = {
  pic_id_card: { ...identity, address: 'OCR_UPLOAD_DOCUMENT_URL1' },
  pic_id_other: { ...identity, address: 'OCR_UPLOAD_DOCUMENT_URL2' },
  pic_id_card2: { ...travel, address: 'OCR_UPLOAD_TRAVEL_DOCUMENT_URL1' },
  pic_id_other2: { ...travel, address: 'OCR_UPLOAD_TRAVEL_DOCUMENT_URL2' },
  pic_residence: { ...proof, address: 'pic_residence' },
  pic_residence_other: { ...proof, address: 'pic_residence_other' },
  pic_exemption: {
    document: 'exit record',
    mark: 'missing_entry_exit',
    belongsTo: [],
    address: 'pic_exemption',
  },
} as const satisfies Record<string, Picture>;

export type ServerPicture = keyof typeof pictures;

/** The pictures that are cleared when the answer changes. */
export const picturesFor = (answer: Picture['belongsTo'][number]) =>
  Object.values<Picture>(pictures)
    .filter(({ belongsTo }) => belongsTo.includes(answer))
    .map(({ address }) => address);
