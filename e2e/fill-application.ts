import { expect } from 'vitest';
import type { AnyPhone as Phone } from './webkit.ts';

/** Fields by their form keys, which are the same in every language. */
export const at = ({ page }: Phone, key: string) => page.locator(`[aria-label^="${key}"]`);
export const fill = async (phone: Phone, texts: Record<string, string>) => {
  for (const [key, text] of Object.entries(texts))
    await phone.page.locator(`textarea[aria-label="${key}"]`).fill(text);
};
export const choose = async (phone: Phone, key: string) => {
  await at(phone, key).click();
  await phone.page.getByRole('dialog').getByRole('button').first().click();
};
/** The button below the form. */
export const next = (phone: Phone) => phone.page.locator('main button').last().click();

export async function acceptCountries(phone: Phone, isAbroad = false) {
  await phone.page.getByRole('dialog').getByRole('button').last().click();
  await at(phone, 'tax_country').waitFor();
  // the phone is from New Zealand
  if (isAbroad) await fill(phone, { tel_code_explain: 'I moved last month' });
  await next(phone);
}

/** Somebody with a driving licence that never ends. */
async function identify(phone: Phone, licence: () => Promise<void>) {
  await at(phone, 'oversea1_id_type_model_normal').first().click();
  await fill(phone, { oversea1_first_name: 'Mary', oversea1_last_name: 'Smith' });
  await licence();
  await at(phone, 'oversea1_id_long_time_valid').click();
  await at(phone, 'oversea1_birthday').click();
  await phone.page.getByRole('dialog').getByRole('button').last().click();
  await at(phone, 'oversea1_gender_normal').first().click();
  await next(phone);
}

const newZealandLicence = (phone: Phone) =>
  fill(phone, {
    oversea1_id_number: 'AB123456',
    oversea1_id_version: '123',
    email: 'mary@xtra.co.nz',
  });

export async function liveInAuckland(phone: Phone) {
  await fill(phone, { oversea2_nzl_address: '12 Que' });
  await phone.page.getByText('12 Queen Street').click();
  await expect.poll(() => at(phone, 'oversea2_nzl_city').inputValue()).toBe('Auckland');
  await fill(phone, { oversea2_nzl_zip_code: '1010' });
  await next(phone);
}

/** And which products to trade. */
async function work(phone: Phone, email?: string) {
  await choose(phone, 'employment_business');
  await choose(phone, 'employment_career');
  await fill(phone, { employment_cpy_name: 'Clay Ltd', ...(email && { email }) });
  await next(phone);
  await at(phone, 'stk_perm').waitFor();
  await next(phone);
}

/** Everything that a New Zealander with a job is asked, up to the agreements. */
export async function fillApplication(phone: Phone) {
  await acceptCountries(phone);
  await identify(phone, () => newZealandLicence(phone));
  await liveInAuckland(phone);

  await work(phone);
  await at(phone, 'open_account_purpose_enum_values_normal').first().click();
  await fill(phone, { tax_number: '049091850' });
  await next(phone);
  await at(phone, 'agreementId').first().waitFor();
}

/** The same of an Australian. */
export async function fillAustralianApplication(phone: Phone) {
  await acceptCountries(phone, true);
  await identify(phone, async () => {
    await choose(phone, 'oversea1_id_issue_state');
    await fill(phone, {
      oversea1_id_number: '12345678',
      oversea1_id_driving_number: '1234567890',
      email: 'mary@bigpond.com',
    });
  });
  await fill(phone, { oversea2_aus_address: '12 Geo' });
  await phone.page.getByText('12 George Street').click();
  await fill(phone, { oversea2_aus_street_type: 'Street' });
  await next(phone);

  await choose(phone, 'employment_business');
  await choose(phone, 'employment_career');
  await phone.page.getByText('Algorithm Trading').click();
  await fill(phone, { tax_number: '123456782' });
  await next(phone);
  await at(phone, 'agreementId').first().waitFor();
}

/** The same where the account opening is for New Zealand alone: up to the taxes, which end it. */
export async function fillShortApplication(phone: Phone) {
  await phone.page.getByRole('dialog').getByRole('button').last().click();
  await identify(phone, () => newZealandLicence(phone));
  await liveInAuckland(phone);
  await phone.page.getByText('2-4 years').click();
}

/** The same of somebody from mainland China who is abroad and shows the identity card in one of its ways. */
export async function fillMainlandApplication(
  phone: Phone,
  { showCard, isRead = true }: { showCard: () => Promise<void>; isRead?: boolean },
) {
  const email = 'lilei@qq.com';
  await acceptCountries(phone, true);
  await phone.page.locator('main [role=status]').waitFor();
  await phone.page.locator('main button').first().click();
  await showCard();
  await at(phone, 'id_number').waitFor();
  if (!isRead) {
    await fill(phone, {
      ...{ chinese_name: '李雷', chinese_first_name: 'LI', chinese_last_name: 'LEI' },
      ...{ id_number: '110101 19900131 1234', chinese_home_address_detail: '建国路1号', email },
    });
    await at(phone, 'chinese_home_address').first().click();
    for (const area of ['广东省', '深圳市', '南山区'])
      await phone.page.getByText(area).last().click();
  }
  await next(phone);
  await work(phone, isRead ? email : undefined);
  await at(phone, 'net_asset').waitFor();
  await next(phone);
  await at(phone, 'agreementId').first().waitFor();
}
