import { expect, test, vi } from 'vitest';
import { option } from '../../model/option-values.ts';
import { checkTaxNumber } from '../../service/identity-operations.ts';
import type { Answers } from '../../testing/fill-form.ts';
import { openStep } from '../../testing/open-step.ts';
import OaTaxInfoPage from './OaTaxInfoPage.tsx';

const finish = vi.hoisted(() => vi.fn());
vi.mock('../../sending/submit.ts', () => ({ finishApplication: finish }));
vi.mock('../../service/identity-operations.ts', () => ({
  checkTaxNumber: vi.fn(async (_, number) => ({
    isSuccess: true,
    data: { passed: number !== '000000' },
  })),
}));

const open = (answers: Answers) => openStep(OaTaxInfoPage, { license: 'QVTUVO', ...answers });
const accepted = { OA_FORM_REGULATORY_NZ_CHECKED: true };
const other = { tax_number_switch: false, no_tax_reason: option('其他原因，需要说明', 'other') };

test.each<[string, Answers, isChecked: boolean, isSent: boolean]>([
  ['the terms are not accepted', { tax_number: '123456' }, false, false],
  ['there is no number yet', accepted, false, true],
  ['the number is short', { ...accepted, tax_number: '12345' }, false, true],
  ['the number is right', { ...accepted, tax_number: '123456' }, true, true],
  ['the number is wrong', { ...accepted, tax_number: '000000' }, true, false],
  ['another reason is not explained', { ...accepted, ...other }, false, false],
  ['it is', { ...accepted, ...other, no_tax_reason_description: 'New here' }, false, true],
])('the application when %s', async (_, answers, isChecked, isSent) => {
  vi.clearAllMocks();
  const { next } = await open(answers);
  await next();
  // the answers are there at once
  await new Promise(done => setTimeout(done));
  expect([checkTaxNumber, finish].map(call => vi.mocked(call).mock.calls.length)).toEqual([
    Number(isChecked),
    Number(isSent),
  ]);
});
