import { expect, test } from 'vitest';
import { acceptCountries, at, choose, fill } from './fill-application.ts';
import { openPhone, type Phone } from './phone.ts';

const button = ({ page }: Phone, name: string) => page.getByRole('button', { name, exact: true });
const goOn = (phone: Phone) => button(phone, 'Continue').click();

/** Indians, as far as the pictures of their document. */
async function openInIndia() {
  const config = JSON.stringify({ region: 'IND', location: 'IND' });
  const phone = await openPhone({ route: 'OaPage', config });
  await acceptCountries(phone, true);
  return phone;
}

/** From the work to the accepted application, whose answers are those that were certified. */
async function tellTheRest(phone: Phone) {
  const { page } = phone;
  await choose(phone, 'employment_business');
  await choose(phone, 'employment_career');
  await goOn(phone);

  await page.getByRole('heading', { name: 'Investment and Asset' }).waitFor();
  await phone.expectAccessible();
  await page.getByText('CRS').click();
  await page.getByText('Please enter the tax code').waitFor();
  await fill(phone, { tax_number: 'AFZPK7190K' });
  await page.getByText('CRS').click();
  await page.getByTitle('Content').waitFor();
  await button(phone, '‹ Back').click();
  await goOn(phone);
  await page.getByText('Back in the host app').waitFor();

  const [application] = await phone.bodies('/account/open');
  const [preview] = await phone.bodies('/agreement/preview');
  const { real_name, home_detail, ...same } = preview!.data as Record<string, unknown>;
  expect(application).toMatchObject({ license: 'QVLX', ...same });
  return { application, real_name, home_detail };
}

test('the card tells who an Indian is, and where the home is', async () => {
  const phone = await openInIndia();
  const { page } = phone;
  const sides = ['Identity card, front', 'Identity card, back'] as const;
  for (const [place, side] of sides.entries()) {
    await page.locator(`#OCR_UPLOAD_DOCUMENT_URL${place + 1}`).click();
    await button(phone, 'Take a photo').click();
    await phone.take(side);
  }
  await goOn(phone);
  await fill(phone, { email: 'mary@example.com' });
  await goOn(phone);
  await page.getByRole('heading', { name: 'Address' }).waitFor();
  await goOn(phone);
  const { application, ...certified } = await tellTheRest(phone);
  expect(certified).toEqual({
    real_name: 'MARY ANN SMITH',
    home_detail: '12 Main Street, Central Springfield',
  });
  expect(application).toMatchObject({
    ...{ first_name: 'MARY', middle_initial: 'ANN', last_name: 'SMITH' },
    ...{ home_detail: '12 Main Street', home_city: 'Springfield', home_state: 'Central' },
    ...{ pic_id_card: expect.any(String), pic_id_other: expect.any(String) },
  });
  await phone.close();
});

test('an Indian puts the pictures off', async () => {
  const phone = await openInIndia();
  const { page } = phone;
  await button(phone, 'Skip Upload').click();
  await fill(phone, {
    ...{ oversea1_first_name: 'Asha', oversea1_last_name: 'Rao' },
    ...{ oversea1_id_number: 'X1234567', email: 'asha@example.com' },
  });
  await at(phone, 'oversea1_gender_normal').first().click();
  await at(phone, 'oversea1_birthday').click();
  await page.getByRole('dialog').getByRole('button').last().click();
  await goOn(phone);
  await fill(phone, { oversea2_address_detail: '12 King Street', oversea2_zip_code: '110001' });
  await goOn(phone);
  const { application, ...certified } = await tellTheRest(phone);
  expect(certified).toEqual({ real_name: 'Asha Rao', home_detail: '12 King Street' });
  expect(application).toMatchObject({ first_name: 'Asha', home_detail: '12 King Street' });
  await phone.close();
});
