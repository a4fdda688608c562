import { expect, test } from 'vitest';
import { openPhone, type Phone } from './phone.ts';

/** Fields by their form keys, which are the same in every language. */
const at = ({ page }: Phone, key: string) => page.locator(`[aria-label^="${key}"]`);
const fill = async (phone: Phone, texts: Record<string, string>) => {
  for (const [key, text] of Object.entries(texts))
    await phone.page.locator(`textarea[aria-label="${key}"]`).fill(text);
};
const choose = async (phone: Phone, key: string) => {
  await at(phone, key).click();
  await phone.page.getByRole('dialog').getByRole('button').first().click();
};
/** The button below the form. */
const next = (phone: Phone) => phone.page.locator('main button').last().click();

/** Everything that a New Zealander with a job is asked, up to the agreements. */
async function fillApplication(phone: Phone) {
  await phone.page.getByRole('dialog').getByRole('button').last().click();
  await at(phone, 'tax_country').waitFor();
  await next(phone);

  await at(phone, 'oversea1_id_type_model_indexes_normal').first().click();
  await fill(phone, {
    oversea1_first_name: 'Mary',
    oversea1_last_name: 'Smith',
    oversea1_id_number: 'AB123456',
    oversea1_id_version: '123',
    email: 'mary@xtra.co.nz',
  });
  await at(phone, 'oversea1_id_long_time_valid').click();
  await at(phone, 'oversea1_birthday').click();
  await phone.page.getByRole('dialog').getByRole('button').last().click();
  await at(phone, 'oversea1_gender_enum_values_normal').first().click();
  await next(phone);

  await fill(phone, { oversea2_nzl_address: '12 Que' });
  await phone.page.getByText('12 Queen Street').click();
  await expect.poll(() => at(phone, 'oversea2_nzl_city').inputValue()).toBe('Auckland');
  await fill(phone, { oversea2_nzl_zip_code: '1010' });
  await next(phone);

  await choose(phone, 'employment_business');
  await choose(phone, 'employment_career');
  await fill(phone, { employment_cpy_name: 'Clay Ltd' });
  await next(phone);

  await at(phone, 'stk_perm').waitFor();
  await next(phone);

  await fill(phone, { tax_number: '049091850' });
  await next(phone);
  await at(phone, 'agreementId').first().waitFor();
}

const submissions = async (phone: Phone) =>
  (await phone.received()).filter(request => request.path.endsWith('/account/open'));

test.each(['en_US', 'zh_CN'])(
  'a New Zealander opens an account in %s',
  async lang => {
    const phone = await openPhone({ route: 'OaPage', lang });
    await fillApplication(phone);
    await phone.expectAccessible();
    await next(phone);
    await phone.page.getByText('Back in the host app').waitFor();
    expect(await phone.sent('closeFlutterPage')).toMatchObject([
      { customerId: '800001', license: 'QVNZ' },
    ]);
    expect(await phone.sent('updateAccountProcess')).toHaveLength(1);
    const [{ body } = { body: null }] = await submissions(phone);
    expect(body).toMatchObject({
      license: 'QVNZ',
      first_name: 'Mary',
      id_no: 'AB123456',
      home_city: 'Auckland',
      company: 'Clay Ltd',
      tax_identification_number: '049091850',
      agreement_ids: '11,12,13,14,15,16',
    });
    await phone.close();
  },
  90_000,
);

test('an application is sent once, whatever fails after it', async () => {
  const refusal = { error_code: 1, error_description: 'Too many applicants' };
  const phone = await openPhone({ route: 'OaPage' });
  await fillApplication(phone);
  await phone.spoil(
    { path: '/account/open', kind: 'answer', body: { is_succ: false, data: refusal } },
    { path: '/account/process', kind: 'html', times: 2 },
  );
  await next(phone);
  await phone.page.getByText('Too many applicants').waitFor();
  expect(await submissions(phone)).toHaveLength(1);
  await next(phone);
  for (let failure = 0; failure < 2; failure++)
    await phone.page.getByRole('button', { name: 'Retry' }).click();
  await phone.page.getByText('Back in the host app').waitFor();
  expect(await submissions(phone)).toHaveLength(2);
  await phone.close();
}, 90_000);
