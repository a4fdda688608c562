/*
 * Runs the tax step with its network calls and the final submission replaced by mocks, so the
 * outcome depends on the stored answers alone. Each application case presses "Next" and counts how
 * often the tax check and the submission were called. The other tests look at the built form
 * itself: how a pasted number is cleaned, and whether an earlier consent still ticks the box once
 * the set of agreements has changed.
 */
import { expect, test, vi } from 'vitest';
import type { FormItemTextField } from '../../form/items.ts';
import { option, TradeProduct } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import { checkTaxNumber } from '../../service/identity-operations.ts';
import { createFormItems } from '../../submission/create-form-items.ts';
import type { Answers } from '../../testing/fill-form.ts';
import { openStep } from '../../testing/open-step.ts';
import OaTaxInfoPage from './OaTaxInfoPage.tsx';

/**
 * `vi.mock` factories are lifted above the imports, so the mock that one of them hands out has to
 * be created by `vi.hoisted`.
 */
const finish = vi.hoisted(() => vi.fn());
vi.mock('../../sending/submit.ts', () => ({ finishApplication: finish }));
// Only '000000' fails the check. Every reply is a success, so a refusal here comes from `passed`
// and not from a failed request.
vi.mock('../../service/identity-operations.ts', () => ({
  checkTaxNumber: vi.fn(async (_, number) => ({
    isSuccess: true,
    data: { passed: number !== '000000' },
  })),
}));

/** Each product has terms of its own. */
const ids: Record<string, number> = { stock: 11, option: 15, future: 16 };
vi.mock('../../service/reference-operations.ts', () => ({
  // Takes the third argument, the products joined by commas: 'stock,option' gives the ids 11 and
  // 15.
  getAgreementInfo: async (...[, , products]: string[]) => ({
    isSuccess: true,
    data: products!.split(',').map(product => ({ id: ids[product] })),
  }),
}));

const TERMS = 'OA_FORM_REGULATORY_NZ_CHECKED';
const open = (answers: Answers) =>
  openStep(OaTaxInfoPage, { license: 'QVTUVO', ...answers }, () => {
    const products = [
      ['stk_perm', 'stock'],
      ['opt_perm', 'option'],
      ['fut_perm', 'future'],
    ] as const;
    // Each product hangs on one permission field, so a case can switch options on or off through
    // `opt_perm` alone.
    session.tradeProducts = products.map(([perm, product]) =>
      TradeProduct({ perm_fields: [perm], products: [product] }),
    );
  });
/**
 * A consent is a tick plus the ids it was given for. '11' is the id of the stock terms, so this
 * one fits as long as only stocks are applied for.
 */
const accepted = { [TERMS]: true, accepted: { [TERMS]: '11' } };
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
  // Both mocks are shared by all rows. Without clearing, calls of earlier rows would be counted
  // too.
  vi.clearAllMocks();
  const { next } = await open(answers);
  await next();
  // the answers are there at once
  await new Promise(done => setTimeout(done));
  // Compares exact counts, so a second check or a double submission fails the case as well.
  expect([checkTaxNumber, finish].map(call => vi.mocked(call).mock.calls.length)).toEqual([
    Number(isChecked),
    Number(isSent),
  ]);
});

test('a pasted tax number gets plain hyphens', async () => {
  const { inputFormatters = [] } = (await open({})).item('tax_number') as FormItemTextField;
  const pasted = '\u202A12\u2013345\u2212678\u202C';
  // Each formatter gets the text that the one before it returned. The two direction marks at the
  // ends must vanish, and the en dash and the minus sign must both become '-'.
  expect(inputFormatters.reduce((text, format) => format(text), pasted)).toBe('12-345-678');
});

const experienced = { stk_trade_year: option('', 11) };
/**
 * 17 is an id that the mocked service never gives, so it can reach the result only through this
 * field.
 */
const options = { opt_perm: true, option_agreement_ids: '15,17' };
test.each<[string, Answers, sent: string, isTicked: boolean]>([
  ['who was never asked for options', {}, '11', true],
  ['who gave them up', { ...experienced, ...options, opt_perm: false }, '11', true],
  ['who has too little experience now', options, '11', true],
  ['who has options since', { ...experienced, ...options }, '11,15,17', false],
])('the terms of stocks were accepted by %s', async (_, answers, sent, isTicked) => {
  const { item } = await open({ ...accepted, ...answers });
  // In the last row the ids to send have grown from '11' to '11,15,17'. The stored consent no
  // longer matches them, so the box comes up empty.
  expect([createFormItems().agreement_ids, item(TERMS)?.value]).toEqual([sent, isTicked]);
});
