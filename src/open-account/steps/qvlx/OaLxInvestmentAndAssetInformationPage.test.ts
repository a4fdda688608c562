/*
 * Checks the investment and asset step of a QVLX application: which agreements it asks for, which
 * tax questions appear, and what the self-certification preview contains. Each test opens the page
 * with prepared answers, works its form items directly, and looks at the stored fields or at the
 * arguments the mocked services received. Changing an answer doesn't run an item's own handler, so
 * the tests call `onChanged` or `onPick` themselves. The preview is compared with the data built
 * for submission, so the two can't drift apart.
 */
import { expect, test, vi } from 'vitest';
import { getFormField } from '../../model/oa-model.ts';
import { CountryInfo, EmploymentStatus, option, TradeProduct } from '../../model/option-values.ts';
import { agreementPreview, getAgreementInfo } from '../../service/reference-operations.ts';
import { createFormItems } from '../../submission/create-form-items.ts';
import type { Answers } from '../../testing/fill-form.ts';
import { openStep } from '../../testing/open-step.ts';
import OaLxInvestmentAndAssetInformationPage from './OaLxInvestmentAndAssetInformationPage.tsx';

// The agreement's id is the length of the product list it was asked for, so the stored id tells
// which request won: "stk,opt" gives 7, "stk" gives 3 and an empty list 0.
vi.mock('../../service/reference-operations.ts', () => ({
  tradeProductDisplay: vi.fn(async () => ({
    isSuccess: true,
    data: ['stk', 'opt'].map(name =>
      TradeProduct({ name, perm_fields: [`${name}_perm`], products: [name] }),
    ),
  })),
  getAgreementInfo: vi.fn(async (...asked) => ({
    isSuccess: true,
    data: [{ id: asked[2].length, title: 'Terms', link_code: '' }],
  })),
  agreementPreview: vi.fn(async () => ({ isSuccess: true, data: null })),
}));

const taxIn = (code: string) => ({ tax_country: CountryInfo({ country_code: code }) });
const open = (answers: Answers) =>
  openStep(OaLxInvestmentAndAssetInformationPage, {
    license: 'QVLX',
    open_account_type: 'bs',
    ...answers,
  });

test('the agreements are those of the products, always for a margin account', async () => {
  const { answer, item } = await open({ ...taxIn('SGP'), account_capability: 'CASH' });
  // The answers say CASH, yet MARGIN has to be asked for.
  expect(getAgreementInfo).toHaveBeenLastCalledWith('bs', 'MARGIN', 'stk,opt', 'QVLX');
  const options = item('opt_perm');
  answer('opt_perm', false);
  if (options?.kind === 'switch') options.onChanged?.(false);
  await vi.waitFor(() => expect(getFormField('agreement_ids')).toBe('3'));
});

test('agreements that come late, for products that were switched off since, are not taken', async () => {
  const { answer, item } = await open(taxIn('SGP'));
  const tap = (key: 'stk_perm' | 'opt_perm') => {
    answer(key, false);
    const toggle = item(key);
    if (toggle?.kind === 'switch') toggle.onChanged?.(false);
  };
  let arrive = () => {};
  // Holds back only the next request, the one for "stk" after the first tap. The second tap gets
  // the usual mock again, which answers at once with id 0 for no products.
  vi.mocked(getAgreementInfo).mockImplementationOnce(
    () =>
      new Promise(resolve => {
        arrive = () => resolve({ isSuccess: true, data: [{ id: 9, title: '', link_code: '' }] });
      }),
  );
  tap('opt_perm');
  tap('stk_perm');
  await vi.waitFor(() => expect(getFormField('agreement_ids')).toBe('0'));
  arrive();
  // Lets the callbacks of the late reply run first; without this turn the check would pass before
  // id 9 had a chance to be stored.
  await new Promise(resolve => setTimeout(resolve));
  expect(getFormField('agreement_ids')).toBe('0');
});

test('"ib" accounts presume no speculation here', async () => {
  await open({ ...taxIn('SGP'), open_account_type: 'ib' });
  expect(getFormField('invest_target_enum_values')).toEqual([1]);
});

const unemployed = { employment_status: EmploymentStatus({ server: 3 }) };
const card = {
  oversea1_issue_country: { country_code: 'IDN' },
  oversea1_id_type_model: { id_type: 'national_ids' },
  oversea1_id_number: 'K1',
};
// Each row gives the country, further answers, the tax items expected in order, and the value of
// the last of them. The Indonesian card is issued where the taxes are paid, so its number K1 is
// already filled in. In the Brazilian row the number is asked for even though the switch is off.
test.each<[string, Answers, string[], unknown]>([
  ['SGP', {}, [], null],
  ['IND', {}, ['tax_number_switch', 'tax_number'], null],
  ['IND', unemployed, ['tax_number_switch', 'no_tax_reason'], { server: '1' }],
  ['IDN', card, ['tax_number_switch', 'tax_number'], 'K1'],
  ['BRA', { ...unemployed, tax_number_switch: false }, ['tax_number'], null],
])('who pays taxes in %s with %o is asked %o', async (country, answers, asked, value) => {
  const { keys, item } = await open({ ...taxIn(country), ...answers });
  expect(keys().filter(key => key.includes('tax'))).toEqual(asked);
  // When nothing is asked, the empty key finds no item and the value counts as null.
  const last = item(asked.at(-1) ?? '')?.value ?? null;
  if (value && typeof value === 'object') expect(last).toMatchObject(value);
  else expect(last).toBe(value);
});

const asha = {
  name_type: option('', 0),
  oversea1_first_name: 'Asha',
  oversea1_last_name: 'Rao',
  oversea1_id_number: 'K1',
  oversea1_birthday: option('1990/01/31', '1990-01-31'),
  born_country: CountryInfo({ country_code: 'IND' }),
  oversea2_address_detail: '12 King Street',
  oversea2_zip_code: '110001',
};
const reason = { tax_number_switch: false, no_tax_reason: option('', 'other') };
// The last column holds only what differs from the common expectation below.
test.each<[string, Answers, object]>([
  ['a number', { ...taxIn('IND'), tax_number: 'P1' }, { tax_identification_number: 'P1' }],
  ['none asked', { ...taxIn('SGP'), tax_number: 'P1' }, { tax_identification_number: null }],
  [
    'a reason',
    { ...taxIn('IND'), ...reason, no_tax_reason_description: 'New' },
    { reason: 'other', description: 'New' },
  ],
  [
    'a full name, and no city that was told elsewhere',
    { ...taxIn('SGP'), name_type: option('', 1), chinese_name: 'Asha R', oversea2_city: 'Delhi' },
    { real_name: 'Asha R' },
  ],
  [
    'a Chinese name',
    {
      ...{ ...taxIn('SGP'), country: CountryInfo({ country_code: 'CHN' }), chinese_name: '李雷' },
      ...{ chinese_first_name: 'LI', chinese_last_name: 'LEI' },
    },
    { real_name: '李雷' },
  ],
])('the self-certification says what is sent: %s', async (_, answers, expected) => {
  const { item } = await open({ ...asha, ...answers });
  const entry = item('CRS');
  if (entry?.kind === 'picker') await entry.onPick?.(null);
  // Calls from earlier rows are still recorded, so only the latest one counts.
  const [linkCode, data] = vi.mocked(agreementPreview).mock.lastCall ?? [];
  const { id_no, birthday, home_postal, tax_residence_country } = createFormItems();
  expect(linkCode).toBe('lx_crs');
  // Later spreads win, so a row's own tax number replaces the null. A row with a reason expects no
  // tax number entry at all, and the city from the full-name row would fail the comparison if it
  // were sent.
  expect(data).toEqual({
    ...{ real_name: 'Asha Rao', home_detail: '12 King Street', born_country: 'IND' },
    ...{ id_no, birthday, home_postal, tax_residence_country },
    ...('reason' in expected ? {} : { tax_identification_number: null }),
    ...expected,
  });
});
