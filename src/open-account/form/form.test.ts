import { beforeEach, expect, test } from 'vitest';
import { forgetForm, getFormField, saveFormField } from '../model/oa-model.ts';
import { OTHER_ASSET } from '../model/options/hk-options.ts';
import { otherText } from './asked.ts';
import { textItem } from './builders.ts';
import { createForm } from './form.ts';

beforeEach(forgetForm);

test('items follow the answers that they depend on, defaults are written first', () => {
  const form = createForm({
    prepare: () => getFormField('HK_ASSET_ITEM') ?? saveFormField('HK_ASSET_ITEM', [0]),
    form: () => ({
      items: [otherText('HK_ASSET_ITEM_OTHER', 'Other'), textItem('email', 'Note')],
    }),
    refreshOn: ['HK_ASSET_ITEM'],
  });
  const kinds = () => form.items.value.items?.map(item => item.kind);
  form.refresh();
  expect([getFormField('HK_ASSET_ITEM'), kinds()]).toEqual([[0], ['unasked', 'textField']]);

  saveFormField('HK_ASSET_ITEM', [0, OTHER_ASSET]);
  form.changed('email');
  expect(kinds()).toEqual(['unasked', 'textField']);
  form.changed('HK_ASSET_ITEM');
  expect(kinds()).toEqual(['textField', 'textField']);

  saveFormField('HK_ASSET_ITEM_OTHER', 'Painter');
  saveFormField('HK_ASSET_ITEM', [0]);
  form.changed('HK_ASSET_ITEM');
  expect(getFormField('HK_ASSET_ITEM_OTHER')).toBeNull();
});
