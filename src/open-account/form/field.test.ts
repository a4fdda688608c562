import { beforeEach, expect, test } from 'vitest';
import { forgetForm, getFormField, saveFormField } from '../model/oa-model.ts';
import { OverseaIdTypeModel, option } from '../model/option-values.ts';
import { createField } from './field.ts';
import type { InputItem } from './items.ts';
import { required } from './validators.ts';

beforeEach(forgetForm);

const validators = [required('missing')];
const red = option('Red', 1);
const blue = option('Blue', 2);
const radio = { kind: 'radioGroup', firstOption: 'Yes', secondOption: 'No' } as const;
const account = { kind: 'accountTypePicker', accounts: ['CASH', 'MARGIN'] } as const;

/** What a field makes of new items: its value and whether it shows a message. */
const renewed = (before: InputItem, after: InputItem, answer?: unknown) => {
  const field = createField(before, () => {});
  if (answer !== undefined) field.change(answer as never);
  field.renew(after);
  return [field.value.value, field.error.value !== ''];
};

test.each<[string, InputItem, InputItem, answer: unknown, value: unknown, message: boolean]>([
  [
    'text: what was typed stays',
    { kind: 'textField', value: 'a' },
    { kind: 'textField', value: 'a' },
    'typed',
    'typed',
    false,
  ],
  [
    'text: the item may insist',
    { kind: 'textField', value: 'a' },
    { kind: 'textField', value: 'a', resetIfNeedWhenUpdate: true },
    'typed',
    'a',
    false,
  ],
  [
    'text: a new value counts',
    { kind: 'textField', value: 'a' },
    { kind: 'textField', value: '', validators },
    'typed',
    '',
    false,
  ],
  [
    'picker: an absent value clears',
    { kind: 'picker' },
    { kind: 'picker', validators },
    red,
    null,
    false,
  ],
  [
    'picker: checked again while present',
    { kind: 'picker', value: red },
    { kind: 'picker', value: option('Rot', 1), validators: [() => 'wrong'] },
    undefined,
    red,
    true,
  ],
  [
    'picker: another value is checked on request',
    { kind: 'picker', value: red },
    { kind: 'picker', value: blue, validators: [() => 'wrong'] },
    undefined,
    blue,
    false,
  ],
  [
    'ticks: none are missed at once',
    { kind: 'checkBox', options: [], value: [] },
    { kind: 'checkBox', options: [], value: [], validators },
    undefined,
    [],
    false,
  ],
  [
    'agreement: unticked it says so',
    { kind: 'confirmField', value: false },
    { kind: 'confirmField', value: false, validators },
    undefined,
    false,
    true,
  ],
  [
    'switch: without an answer it is quiet',
    { kind: 'radioField' },
    { kind: 'radioField', validators },
    undefined,
    null,
    false,
  ],
  ['account: always checked', account, { ...account, validators }, undefined, null, true],
  [
    'one box: keeps its own',
    { kind: 'singleCheckBox', value: false },
    { kind: 'singleCheckBox', value: true },
    undefined,
    false,
    false,
  ],
  [
    'two answers: keep their own',
    { ...radio, value: 0 },
    { ...radio, value: 1 },
    undefined,
    0,
    false,
  ],
  [
    'two answers: locked ones follow',
    { ...radio, value: 0 },
    { ...radio, value: 1, enabled: false },
    undefined,
    1,
    false,
  ],
])('%s', (_, before, after, answer, value, message) => {
  expect(renewed(before, after, answer)).toEqual([value, message]);
});

test('a list that comes back from the store is no news', () => {
  const ticks = [2];
  const item = { kind: 'checkBox', key: 'HK_ASSET_ITEM', options: [] } as const;
  const field = createField({ ...item, value: [] as number[] }, () => {});
  field.change(ticks);
  field.renew({ ...item, value: ticks, validators: [() => 'wrong'] });
  expect(field.error.value).toBe('wrong');
});

test('a typed number goes from the screen, too, when another document is chosen', () => {
  const item = { kind: 'textField', key: 'oversea1_id_number' } as const;
  const field = createField(item, () => {});
  const choose = (id_type: string) =>
    saveFormField('oversea1_id_type_model', OverseaIdTypeModel({ id_type }));
  choose('passport_ids');
  field.change('AB123456');
  field.renew({ ...item });
  expect(field.value.value).toBe('AB123456');
  choose('driving_license_ids');
  field.renew({ ...item, validators });
  expect([field.value.value, field.check()]).toEqual([null, false]);
});

test.each<[InputItem, answer: unknown, order: string[]]>([
  [{ kind: 'textField' }, 'a', ['item, saved', 'page']],
  [{ kind: 'checkBox', options: [] }, [1], ['item, saved', 'page']],
  [{ kind: 'picker' }, red, ['page', 'item, saved']],
  [{ kind: 'confirmField' }, true, ['page', 'item, saved']],
  [{ kind: 'singleCheckBox' }, true, ['item, not saved', 'page']],
])('who hears of a change first: %j', (item, answer, order) => {
  const heard: string[] = [];
  const onChanged = () => heard.push(`item, ${getFormField('email') === null ? 'not ' : ''}saved`);
  const field = createField({ ...item, key: 'email', onChanged } as InputItem, () =>
    heard.push('page'),
  );
  field.change(answer as never);
  expect(heard).toEqual(order);
  expect(getFormField('email')).toBe(answer);
});

test('a message goes as soon as the answer is right, a new one waits for the whole form', () => {
  const field = createField({ kind: 'picker', validators }, () => {});
  expect([field.check(), field.error.value]).toEqual([false, 'missing']);
  field.change(red);
  expect(field.error.value).toBe('');

  const late = createField({ kind: 'picker', value: red, validators: [() => 'wrong'] }, () => {});
  late.change(blue);
  expect(late.error.value).toBe('');
});
