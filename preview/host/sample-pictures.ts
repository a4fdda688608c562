import { type Photo, photos, type Sample, samples } from '../samples.ts';

/** A photo of a sample document, as a phone's camera gives it. */
export async function samplePicture(
  sample: Sample,
  photo: Photo = 'Small',
): Promise<Uint8Array<ArrayBuffer>> {
  const { pixels, bytes, isTurned } = photos[photo];
  const scale = Math.sqrt(pixels / (900 * samples[sample]));
  const [width, height] = [900, samples[sample]].map(side => Math.round(side * scale));
  const canvas = document.createElement('canvas');
  canvas.width = isTurned ? height! : width!;
  canvas.height = isTurned ? width! : height!;
  const context = canvas.getContext('2d')!;
  if (isTurned) {
    context.translate(0, width!);
    context.rotate(-Math.PI / 2);
  }
  context.scale(scale, scale);
  drawDocument(context, sample);
  if (bytes) addGrain(context, canvas);
  const jpeg = await new Promise<Blob>(resolve =>
    canvas.toBlob(blob => resolve(blob!), 'image/jpeg', bytes ? 0.92 : 0.85),
  );
  const turn = isTurned ? TURNED : new Uint8Array();
  // phones put more behind a photo, such as the seconds before it
  const rest = new Uint8Array(Math.max(0, bytes - jpeg.size - turn.length));
  const parts = [jpeg.slice(0, 2), turn, jpeg.slice(2), rest];
  return new Uint8Array(await new Blob(parts).arrayBuffer());
}

function drawDocument(context: CanvasRenderingContext2D, sample: Sample) {
  const height = samples[sample];
  if (sample === 'Blurred picture') context.filter = 'blur(16px)';
  context.fillStyle = '#cfe0f5';
  context.fillRect(-50, -50, 1000, height + 100);
  context.fillStyle = '#2c3e50';
  context.font = '56px sans-serif';
  context.fillText(sample, 50, 100);
  context.font = '28px sans-serif';
  context.fillText('Sample, for the preview only', 50, 150);
  context.fillStyle = '#8fa9c8';
  for (let line = 200; line < height - 60; line += 50) context.fillRect(50, line, 500, 20);
  context.fillRect(640, 190, 210, height - 250);
}

/** Without it a photo would shrink to almost nothing when it is made smaller. */
function addGrain(context: CanvasRenderingContext2D, { width, height }: HTMLCanvasElement) {
  const side = 512;
  const tile = new OffscreenCanvas(side, side);
  const grain = new ImageData(side, side);
  for (let at = 0; at < grain.data.length; at += 4) {
    grain.data.fill(Math.random() * 255, at, at + 3);
    grain.data[at + 3] = 40;
  }
  tile.getContext('2d')!.putImageData(grain, 0, 0);
  context.resetTransform();
  context.fillStyle = context.createPattern(tile, 'repeat')!;
  context.fillRect(0, 0, width, height);
}

/** The part of a JPEG that says: turn me to the right by a quarter. */
const TURNED = Uint8Array.from([
  ...[0xff, 0xe1, 0, 34, ...new TextEncoder().encode('Exif\0\0MM'), 0, 42, 0, 0, 0, 8],
  ...[0, 1, 0x01, 0x12, 0, 3, 0, 0, 0, 1, 0, 6, 0, 0, 0, 0, 0, 0],
]);
