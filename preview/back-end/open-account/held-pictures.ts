/*
 * Draws small PNG pictures in memory, so that no image files are needed. Four are built once, when
 * the module loads, and go into each session's file map under fixed addresses.
 */
import { crc32, deflateSync } from 'node:zlib';

/** A document as good as nobody can read: lines on paper. */
function drawnPicture([red, green, blue]: [number, number, number]): File {
  const [width, height] = [450, 280];
  // A PNG row begins with a filter byte, here 0 for none, then has three bytes per pixel.
  const paper = Buffer.concat([Buffer.of(0), Buffer.alloc(width * 3, Buffer.of(red, green, blue))]);
  // Darkens pixels 40 to 299; the added 1 skips the filter byte.
  const line = Buffer.from(paper).fill(90, 1 + 40 * 3, 1 + 300 * 3);
  const rows = Array.from({ length: height }, (_, row) => (row % 32 < 8 ? line : paper));
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  // Eight bits per channel, colour type 2 for plain RGB.
  header.set([8, 2], 8);
  const parts = [
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    part('IHDR', header),
    part('IDAT', deflateSync(Buffer.concat(rows))),
    part('IEND', Buffer.alloc(0)),
  ];
  return new File(parts as Uint8Array<ArrayBuffer>[], 'held.png', { type: 'image/png' });
}

/**
 * The length counts the data alone, but the checksum covers name and data.
 */
function part(name: string, data: Buffer) {
  const body = Buffer.concat([Buffer.from(name), data]);
  const [length, check] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(data.length);
  check.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, check]);
}

/** What came with the applications that the back end holds from the start. */
export const heldPictures: [url: string, picture: File][] = [
  ['/held-front', drawnPicture([205, 222, 245])],
  ['/held-back', drawnPicture([222, 236, 214])],
  ['/held-passport', drawnPicture([245, 224, 205])],
  ['/held-letter', drawnPicture([250, 250, 246])],
];
