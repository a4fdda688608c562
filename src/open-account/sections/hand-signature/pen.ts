import type { Point, Signature } from './signature.ts';

/** A resting palm moves less than this, in pixels. */
const REST = 10;

/** One pointer on its way over the pad. */
interface Stroke {
  pointer: number;
  start: { x: number; y: number };
  points: Point[];
  isOutside: boolean;
}

type Pointer = Pick<PointerEvent, 'pointerId' | 'offsetX' | 'offsetY'>;

/**
 * Turns pointer events into a signature. Only one pointer draws: of several that are down it is the first
 * to move or to lift, since a palm rests. Until then the first one's point is shown.
 */
export function createPen({ points, size }: Signature) {
  let strokes: Stroke[] = [];
  let isDrawing = false;

  function add(stroke: Stroke, { offsetX: x, offsetY: y }: Pointer, type: Point['type']) {
    const { width, height } = size.peek();
    const isInside = x > 0 && y > 0 && x < width && y < height;
    // coming back over the edge starts a new stroke
    const point: Point = { x, y, type: stroke.isOutside ? 'tap' : type };
    stroke.isOutside = !isInside;
    if (!isInside) return;
    stroke.points.push(point);
    if (stroke === strokes[0]) points.value = [...points.peek(), point];
  }

  function choose(stroke: Stroke) {
    isDrawing = true;
    const resting = strokes[0]!;
    strokes = [stroke];
    if (stroke === resting) return;
    const others = points.peek().filter(point => !resting.points.includes(point));
    points.value = [...others, ...stroke.points];
  }

  const strokeOf = ({ pointerId }: Pointer) => strokes.find(({ pointer }) => pointer === pointerId);

  return {
    down(event: Pointer) {
      if (isDrawing) return;
      const start = { x: event.offsetX, y: event.offsetY };
      const stroke = { pointer: event.pointerId, start, points: [], isOutside: false };
      strokes.push(stroke);
      add(stroke, event, 'tap');
    },
    move(event: Pointer) {
      const stroke = strokeOf(event);
      if (!stroke) return;
      add(stroke, event, 'move');
      const { x, y } = stroke.start;
      if (!isDrawing && Math.hypot(event.offsetX - x, event.offsetY - y) > REST) choose(stroke);
    },
    up(event: Pointer) {
      const stroke = strokeOf(event);
      if (!stroke) return;
      add(stroke, event, 'tap');
      if (!isDrawing) choose(stroke);
      strokes = [];
      isDrawing = false;
    },
    /** The system has claimed the pointer, for instance because it is a palm. */
    cancel(event: Pointer) {
      const stroke = strokeOf(event);
      if (!stroke) return;
      const next = strokes.find(other => other !== stroke);
      if (next && stroke === strokes[0]) return choose(next);
      if (!isDrawing) points.value = points.peek().filter(point => !stroke.points.includes(point));
      strokes = strokes.filter(other => other !== stroke);
      isDrawing = false;
    },
  };
}
