import { expect, test } from 'vitest';
import { fitted, needsRedraw } from './redraw.ts';

const file = (size: number, ...start: number[]) => {
  const bytes = new Uint8Array(size);
  bytes.set(start);
  return bytes;
};
const jpeg = [0xff, 0xd8, 0xff, 0xe0];
const png = [0x89, 0x50, 0x4e, 0x47];
const pdf = [0x25, 0x50, 0x44, 0x46];
const heic = [0, 0, 0, 0x24, 0x66, 0x74, 0x79, 0x70, 0x68, 0x65, 0x69, 0x63];

test.each([
  ['a small JPEG', file(1_000_000, ...jpeg), false],
  ['a small PNG', file(100, ...png), false],
  ['a large JPEG', file(1_000_001, ...jpeg), true],
  ['an iPhone picture', file(100, ...heic), true],
  ['a large PDF', file(2_000_000, ...pdf), false],
])('%s is redrawn only when it must be', (_, bytes, isNeeded) => {
  expect(needsRedraw(bytes)).toBe(isNeeded);
});

test('the longer side decides how much smaller a picture gets', () => {
  expect(fitted(4000, 3000)).toEqual({ width: 2400, height: 1800 });
  expect(fitted(1000, 4800)).toEqual({ width: 500, height: 2400 });
  expect(fitted(800, 600)).toEqual({ width: 800, height: 600 });
});
