import { expect, test } from 'vitest';
import {
  decodeAnswer,
  decodeCall,
  encodeAnswer,
  encodeCall,
  encodeError,
  HostError,
  type HostValue,
} from './codec.ts';

test('writes numbers, texts and maps as the other side reads them', () => {
  const hex = (value: HostValue) => Buffer.from(encodeAnswer(value)).toString('hex');
  expect(hex(null)).toBe('0000');
  expect(hex(-1)).toBe('0003ffffffff');
  expect(hex(1_700_000_000_000)).toBe('00040068e5cf8b010000');
  expect(hex(0.5)).toBe(`0006${'00'.repeat(6)}000000000000e03f`);
  expect(hex('鸾')).toBe('000703e9b8be');
  expect(hex({ a: [true, new Uint8Array([7])] })).toBe('000d010701610c0201080107');
});

test.each<HostValue>([
  1_700_000_000_000,
  -2_147_483_649,
  3.25,
  '',
  'x'.repeat(254),
  'y'.repeat(70_000),
  [1, [2.5, null], { k: false }],
  new Uint8Array(300).fill(9),
])('a call comes back as it was sent', value => {
  expect(decodeCall(encodeCall('method', value))).toEqual({ method: 'method', args: value });
});

test('reads arrays of numbers, aligned from the start of the message', () => {
  const ints = new Uint8Array([0, 9, 1, 0, 5, 0, 0, 0]);
  const floats = new Uint8Array(16);
  floats.set([0, 11, 1]);
  new DataView(floats.buffer).setFloat64(8, 1.5, true);
  expect(decodeAnswer(ints)).toEqual([5]);
  expect(decodeAnswer(floats)).toEqual([1.5]);
});

test('a refusal and a cut message throw', () => {
  expect(() => decodeAnswer(encodeError('no', 'not today'))).toThrow(HostError);
  expect(() => decodeAnswer(encodeAnswer('long text').subarray(0, 6))).toThrow(RangeError);
});
