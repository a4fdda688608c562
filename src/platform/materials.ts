import { int, list, optional, type Read, record, text } from './record.ts';

/** A banner that the host manages. Most fields are only sent back to it. */
export const StreamPopupMaterial = record({
  materialInfo: optional(
    record({
      materialId: optional(text()),
      materialType: optional(text()),
      appRedirect: optional(text()),
      linkAddrLink: optional(text()),
      linkType: optional(text()),
      symbols: optional(list(text())),
      image: optional(text()),
      text: optional(text()),
      description: optional(text()),
    }),
  ),
  materialSettings: optional(
    record({
      materialId: text(''),
      concurrent: optional(int()),
      order: optional(int()),
      displaySettings: optional(
        record({ type: text(''), maxTimes: optional(int()), forceClose: int(0) }),
      ),
      abGroup: optional(text()),
    }),
  ),
});
export type StreamPopupMaterial = Read<typeof StreamPopupMaterial>;
