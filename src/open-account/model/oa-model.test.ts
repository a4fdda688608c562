/*
 * Checks that an effect which reads one form field runs again for that field alone.
 */
import { effect } from '@preact/signals';
import { expect, test } from 'vitest';
import { getFormField, saveFormField } from './oa-model.ts';

test('who reads a field hears of its changes, and of no other field', () => {
  const seen: unknown[] = [];
  const stop = effect(() => {
    seen.push(getFormField('email'));
  });
  // The effect has already run once and seen null; if this write woke it, `seen` would hold a
  // second null.
  saveFormField('chinese_name', '1');
  saveFormField('email', 'a@b.c');
  stop();
  expect(seen).toEqual([null, 'a@b.c']);
});
