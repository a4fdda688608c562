import { beforeEach, expect, test } from 'vitest';
import { forgetForm, getFormField, saveFormField } from '../model/oa-model.ts';
import { OverseaIdTypeModel, option } from '../model/option-values.ts';
import { createField } from './field.ts';
import type { InputItem } from './items.ts';
import { required } from './validators.ts';

beforeEach(forgetForm);

const validators = [required('missing')];
const wrong = [() => 'wrong'];
const red = option('Red', 1);
const blue = option('Blue', 2);
const radio = { kind: 'radioGroup', firstOption: 'Yes', secondOption: 'No' } as const;
const ticks = { kind: 'checkBox', options: [] } as const;

/** What a field makes of new items: its value and its message. */
const renewed = (before: InputItem, after: InputItem, answer?: unknown) => {
  const field = createField(before, () => {});
  if (answer !== undefined) field.change(answer as never);
  field.renew(after);
  return [field.value.value, field.error.value];
};

test.each<
  [string, InputItem, Partial<InputItem>, answer: unknown, value: unknown, message: string]
>([
  ['what was typed stays', { kind: 'textField', value: 'a' }, {}, 'b', 'b', ''],
  ['so does a choice', { ...radio, value: 0 }, {}, 1, 1, ''],
  ['the item may insist', { kind: 'textField' }, { resetIfNeedWhenUpdate: true }, 'b', null, ''],
  ['a new value counts', { ...radio, value: 0 }, { value: 1 }, 0, 1, ''],
  ['it is checked', { kind: 'textField' }, { value: 'a', validators: wrong }, 'b', 'a', 'wrong'],
  [
    'none is not missed at once',
    { kind: 'textField', value: 'a' },
    { value: '', validators },
    'b',
    '',
    '',
  ],
  ['nor is one that was never given', ticks, { validators }, undefined, null, ''],
  ['choices follow their rules', { ...ticks, value: [] }, { validators }, undefined, [], 'missing'],
  [
    'typed texts wait',
    { kind: 'textField', value: 'a' },
    { validators: wrong },
    undefined,
    'a',
    '',
  ],
  [
    'the text of a choice follows the language',
    { kind: 'picker', value: red },
    { value: option('Rot', 1) },
    undefined,
    option('Rot', 1),
    '',
  ],
])('new items: %s', (_, before, after, answer, value, message) => {
  expect(renewed(before, { ...before, ...after } as InputItem, answer)).toEqual([value, message]);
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
