const MOST_BYTES = 1_000_000;
const LONGEST_SIDE = 2400;
const QUALITY = 0.85;

const startsWith = (bytes: Uint8Array, ...start: number[]) =>
  start.every((byte, place) => bytes[place] === byte);
const isJpeg = (bytes: Uint8Array) => startsWith(bytes, 0xff, 0xd8, 0xff);
const isPng = (bytes: Uint8Array) => startsWith(bytes, 0x89, 0x50, 0x4e, 0x47);
export const isPdf = (bytes: Uint8Array) => startsWith(bytes, 0x25, 0x50, 0x44, 0x46);

export const needsRedraw = (bytes: Uint8Array) =>
  !isPdf(bytes) && (bytes.length > MOST_BYTES || !(isJpeg(bytes) || isPng(bytes)));

export function fitted(width: number, height: number) {
  const scale = Math.min(1, LONGEST_SIDE / Math.max(width, height));
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}

/**
 * Turns large pictures, and those that are neither JPEG nor PNG, into small upright JPEGs, which cross a bad
 * line sooner. A picture that the web view can't read stays as it is.
 */
export async function redrawn(bytes: Uint8Array): Promise<Uint8Array> {
  if (!needsRedraw(bytes)) return bytes;
  const image = new Image();
  const canvas = document.createElement('canvas');
  image.src = URL.createObjectURL(new Blob([bytes as BlobPart]));
  try {
    // decode() would unpack every pixel of a large photo; to draw it small takes only some of them
    await new Promise((resolve, reject) => {
      image.onload = resolve;
      image.onerror = reject;
    });
    // size and drawing follow the orientation that the camera has stored
    const { width, height } = fitted(image.naturalWidth, image.naturalHeight);
    Object.assign(canvas, { width, height });
    const context = canvas.getContext('2d')!;
    context.fillStyle = 'white';
    context.fillRect(0, 0, width, height);
    context.drawImage(image, 0, 0, width, height);
    const jpeg = await new Promise<Blob | null>(resolve =>
      canvas.toBlob(resolve, 'image/jpeg', QUALITY),
    );
    return jpeg ? new Uint8Array(await jpeg.arrayBuffer()) : bytes;
  } catch {
    return bytes;
  } finally {
    URL.revokeObjectURL(image.src);
    // some web views keep a canvas's memory long after its last use
    canvas.width = 0;
  }
}
