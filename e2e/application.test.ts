import { expect, test } from 'vitest';
import { fillApplication, next } from './fill-application.ts';
import { openPhone, type Phone } from './phone.ts';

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
