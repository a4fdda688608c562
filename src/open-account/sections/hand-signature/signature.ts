import { type Signal, signal } from '@preact/signals';

/** A "move" is joined to the point before it. A "tap" starts or ends a stroke. */
export interface Point {
  x: number;
  y: number;
  type: 'tap' | 'move';
}

interface Size {
  width: number;
  height: number;
}

/** A drawing, and the size of the pad that it was last shown on. */
export interface Signature {
  readonly points: Signal<readonly Point[]>;
  readonly size: Signal<Size>;
}

export const createSignature = (): Signature => ({
  points: signal([]),
  size: signal({ width: 0, height: 0 }),
});

/** The same in every theme: the picture goes to the server. */
const INK = '#2c2e3b';
const PAPER = '#ffffff';
const PEN_WIDTH = 3;
const DOT_RADIUS = 2;

/** Draws the points from index `from` on. A point without a "move" after it is a dot. */
export function paint(context: CanvasRenderingContext2D, points: readonly Point[], from = 0) {
  Object.assign(context, { strokeStyle: INK, fillStyle: INK, lineWidth: PEN_WIDTH });
  for (let at = Math.max(from, 0); at < points.length - 1; at++) {
    const [point, next] = [points[at]!, points[at + 1]!];
    context.beginPath();
    if (next.type === 'move') {
      context.moveTo(point.x, point.y);
      context.lineTo(next.x, next.y);
      context.stroke();
    } else {
      context.arc(point.x, point.y, DOT_RADIUS, 0, 2 * Math.PI);
      context.fill();
    }
  }
}

/** Shrinks a drawing that is larger than its pad. */
export function fitted(points: readonly Point[], { width, height }: Size): readonly Point[] {
  const right = Math.max(...points.map(({ x }) => x));
  const bottom = Math.max(...points.map(({ y }) => y));
  const scale = Math.min(width / right, height / bottom);
  if (!points.length || scale >= 1) return points;
  return points.map(({ x, y, type }) => ({ x: x * scale, y: y * scale, type }));
}

/** The picture of a drawing. */
export async function toPngBytes({ points, size }: Signature): Promise<Uint8Array> {
  const canvas = document.createElement('canvas');
  canvas.width = Math.trunc(size.peek().width + 2 * PEN_WIDTH);
  canvas.height = Math.trunc(size.peek().height + 2 * PEN_WIDTH);
  const context = canvas.getContext('2d')!;
  context.fillStyle = PAPER;
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.translate(PEN_WIDTH, PEN_WIDTH);
  paint(context, points.peek());
  const png = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve));
  return new Uint8Array(await png!.arrayBuffer());
}
