import { expect, test } from 'vitest';
import { placeTip } from './place-tip.ts';

const screen = { top: 47, width: 360, height: 700 };

test.each([
  [
    'above its target',
    { x: 180, y: 400 },
    { width: 200, height: 80 },
    { below: false, top: 296, left: 80 },
  ],
  [
    'just fits above',
    { x: 180, y: 161 },
    { width: 200, height: 80 },
    { below: false, top: 57, left: 80 },
  ],
  [
    'below near the top',
    { x: 20, y: 160 },
    { width: 200, height: 80 },
    { below: true, top: 184, left: 10 },
  ],
  [
    'off the right edge',
    { x: 350, y: 400 },
    { width: 200, height: 80 },
    { below: false, top: 296, left: 150 },
  ],
  [
    'too wide for the screen',
    { x: 20, y: 400 },
    { width: 350, height: 80 },
    { below: false, top: 296, left: 5 },
  ],
  [
    'fits nowhere',
    { x: 180, y: 350 },
    { width: 200, height: 600 },
    { below: false, top: 57, left: 80 },
  ],
])('a tip stands %s', (_, point, tip, place) => {
  expect(placeTip(point, tip, screen)).toEqual(place);
});
