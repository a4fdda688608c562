/*
 * Replays the pointer events of a finger and a palm through a pen and compares the points that are
 * left in the signature. Each row lists its events in order and the expected points as type and x.
 * A separate test checks how a drawing is scaled to a smaller pad.
 */
import { expect, test } from 'vitest';
import { createPen } from './pen.ts';
import { createSignature, fitted } from './signature.ts';

type Event = [what: 'down' | 'move' | 'up' | 'cancel', pointer: number, x: number, y?: number];
const [PALM, FINGER] = [1, 2];

const palmDown: Event = ['down', PALM, 90];
const stroke: Event[] = [
  ['down', FINGER, 10],
  ['move', FINGER, 30],
  ['up', FINGER, 31],
];

// In the last row x = 100 equals the pad's width and y = 0 is its edge, so both points are
// dropped. The move back to 40 then starts a new stroke as a "tap", and lifting at 120 adds
// nothing.
test.each<[name: string, events: Event[], drawn: string]>([
  [
    'a tap',
    [
      ['down', FINGER, 10],
      ['up', FINGER, 10],
    ],
    'tap 10, tap 10',
  ],
  ['a stroke', stroke, 'tap 10, move 30, tap 31'],
  ['a palm before the finger', [palmDown, ...stroke], 'tap 10, move 30, tap 31'],
  [
    'a palm after the finger, which then rolls',
    [stroke[0]!, palmDown, stroke[1]!, ['move', PALM, 60], stroke[2]!, ['up', PALM, 60]],
    'tap 10, move 30, tap 31',
  ],
  [
    'a dot beside a resting palm',
    [palmDown, ['down', FINGER, 10], ['up', FINGER, 10]],
    'tap 10, tap 10',
  ],
  [
    'a palm that the system takes away',
    [palmDown, stroke[0]!, ['cancel', PALM, 90], ...stroke.slice(1)],
    'tap 10, move 30, tap 31',
  ],
  [
    'over the edge and back',
    [
      stroke[0]!,
      ['move', FINGER, 100],
      ['move', FINGER, 40, 0],
      ['move', FINGER, 40],
      ['up', FINGER, 120],
    ],
    'tap 10, tap 40',
  ],
])('%s', (_, events, drawn) => {
  const signature = createSignature();
  signature.size.value = { width: 100, height: 50 };
  const pen = createPen(signature);
  // The event's name is also the pen's method. A y that is left out becomes 20, well inside the
  // height of 50.
  for (const [what, pointerId, offsetX, offsetY = 20] of events)
    pen[what]({ pointerId, offsetX, offsetY });
  expect(signature.points.value.map(({ type, x }) => `${type} ${x}`).join(', ')).toBe(drawn);
});

test('a drawing shrinks with its pad, as a whole, and only when it must', () => {
  const points = [{ x: 80, y: 40, type: 'tap' as const }];
  // The scale is min(90 / 80, 50 / 40) = 1.125, so the very same array comes back.
  expect(fitted(points, { width: 90, height: 50 })).toBe(points);
  // Here it is min(200 / 80, 20 / 40) = 0.5, which halves both coordinates.
  expect(fitted(points, { width: 200, height: 20 })).toEqual([{ x: 40, y: 20, type: 'tap' }]);
  expect(fitted([], { width: 9, height: 9 })).toEqual([]);
});
