import { beforeEach, expect, test } from 'vitest';
import { getFormField, resetForTests, saveFormField } from '../model/oa-model.ts';
import { otherText, textItem } from './builders.ts';
import { createForm } from './form.ts';

beforeEach(resetForTests);

test('items follow the answers that they depend on, defaults are written first', () => {
  const form = createForm({
    prepare: () => getFormField('kind') ?? saveFormField('kind', [0]),
    form: () => ({ items: [otherText('kind', 2, 'other', 'Other'), textItem('note', 'Note')] }),
    refreshOn: ['kind'],
  });
  const kinds = () => form.items.value.items?.map(item => item.kind);
  form.refresh();
  expect([getFormField('kind'), kinds()]).toEqual([[0], ['unasked', 'textField']]);

  saveFormField('kind', [0, 2]);
  form.changed('note');
  expect(kinds()).toEqual(['unasked', 'textField']);
  form.changed('kind');
  expect(kinds()).toEqual(['textField', 'textField']);

  saveFormField('other', 'Painter');
  saveFormField('kind', [0]);
  form.changed('kind');
  expect(getFormField('other')).toBeNull();
});
