/*
 * Opens the background page for a QVAU applicant taxed in Australia and checks which questions
 * appear, how the funds exclude each other and when an answer brings a complaint.
 */
import { expect, test } from 'vitest';
import { setIndustries } from '../../model/loaded/industry-model.ts';
import { getFormField } from '../../model/oa-model.ts';
import { CountryInfo, EmploymentStatus, option } from '../../model/option-values.ts';
import type { Answers } from '../../testing/fill-form.ts';
import { openStep } from '../../testing/open-step.ts';
import OaBackgroundInformationPage from './OaBackgroundInformationPage.tsx';

/**
 * `answers` come last and override the defaults. The only industry has no careers.
 */
const open = (answers: Answers = {}) =>
  openStep(
    OaBackgroundInformationPage,
    { license: 'QVAU', tax_country: CountryInfo({ country_code: 'AUS' }), ...answers },
    () => setIndustries([{ code: 1, name: 'IT', careers: [] }]),
  );
const working = (server: number) => EmploymentStatus({ server });

// Each row has a status and the employment fields expected after it. The whole list is compared in
// order, so a question about the company would make the test fail.
test.each([
  [0, ['employment_business', 'employment_career']],
  [7, ['employment_business']],
  [3, ['employment_income_source']],
])(
  'Australians with the status %i are asked neither for the company nor its business',
  async (status, asked) => {
    const { keys } = await open({ employment_status: working(status) });
    expect(keys().filter(key => key.startsWith('employment_'))).toEqual([
      'employment_status',
      ...asked,
    ]);
  },
);

// Ticking 0 beside 1 leaves `[0]` and disables the rest. Unticking gives an empty list, which must
// not fall back to the initial `[1]`.
test('all funds leave no other, until they are unticked', async () => {
  const { answer, item } = await open();
  const funds = () => getFormField('open_account_fund_trade_indexes');
  const disabled = () => {
    const box = item('open_account_fund_trade_indexes');
    return box?.kind === 'checkBox' && box.disableValue;
  };
  expect(funds()).toEqual([1]);
  answer('open_account_fund_trade_indexes', [1, 0]);
  expect([funds(), disabled()]).toEqual([[0], [1, 2, 3, 4]]);
  answer('open_account_fund_trade_indexes', []);
  expect([funds(), disabled()]).toEqual([[], []]);
});

// The label is Chinese whatever the page's language, so the reason has to be recognised by
// `other`. The confirmation starts ticked and brings a complaint only when given false.
test('another reason for no tax number is explained, in whatever language it was chosen', async () => {
  const { complaint } = await open({
    tax_number_switch: false,
    no_tax_reason: option('其他原因，需要说明', 'other'),
  });
  expect(complaint('no_tax_reason_description')).toBeTruthy();
  expect(complaint('oa_asset_info_checkbox_tips')).toBe('');
  expect(complaint('oa_asset_info_checkbox_tips', false)).toBeTruthy();
});
