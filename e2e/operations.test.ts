import { expect, test } from 'vitest';
import { clientPhones } from './client.ts';

const openPhone = clientPhones();

async function openOperations(settings: Parameters<typeof openPhone>[0] = {}) {
  const phone = await openPhone(settings);
  await phone.page.addScriptTag({ type: 'module', url: '/e2e/operations-page.ts' });
  await phone.page.waitForFunction(() => window.openAccount);
  return phone;
}

test('the back end answers every operation in a form that the module reads', async () => {
  const phone = await openOperations({ config: '{"enableCorvanEncryption": true}' });
  const answers = await phone.page.evaluate(async () => {
    const picture = new Uint8Array([1, 2, 3]);
    const idNo = { idNo: 'A1', idType: 'passport_ids', accountType: 'bs' };
    const given: Record<string, unknown[]> = {
      checkEmail: ['a@b.c'],
      bindEmail: ['a@b.c'],
      sendPhoneCode: ['1', '64'],
      verifyPhone: ['1', '64', '123456'],
      checkBaseInfo: [idNo],
      checkNamePinyin: ['Lei', 'Li', '李雷'],
      checkTaxNumber: ['NZL', '123456789', 'QVTUVO'],
      getOCRBaseInfo: [picture],
      getOCRResult: ['/1', null],
      ocrBankCard: [picture],
      getLocation: ['22.5', '114'],
      getProofExampleData: ['passport_ids'],
      getChinesePostalCode: ['广东省', '深圳市', '南山区'],
      getOpenAccountTypes: ['CHN', 'HKG', 'CHN', 'HKG'],
      getAgreementInfo: ['bs', 'CASH', 'stock', 'QVHK'],
      agreementPreview: ['hk_crs', {}],
      uploadPicWithData: [picture, { isPdf: true }],
      uploadPicWithPhoto: [picture],
      updatePicUrlToServer: ['pic_id_card', '/1'],
      modifyProfile: [{ home_detail: 'x' }],
      getAccountProcess: ['700001'],
      openAccount: [{ license: 'QVNZ' }],
    };
    const { operations, getFormField, saveFormField, getCustomerImageWithPath } =
      window.openAccount;
    saveFormField('license', 'QVHK');
    saveFormField('customer_id', '700001');
    const failed: unknown[] = [];
    for (const [name, call] of Object.entries(operations)) {
      const answer = await (call as (...args: unknown[]) => unknown)(...(given[name] ?? []));
      const isGood = answer === undefined || answer === true;
      if (!isGood && !(answer as { isSuccess: boolean }).isSuccess) failed.push([name, answer]);
    }
    const stored = await operations.uploadPicWithData(picture);
    const file = await getCustomerImageWithPath(stored.data?.url ?? '');
    return { failed, restored: getFormField('tax_country'), file: file?.join() };
  });
  expect(answers).toMatchObject({
    failed: [],
    restored: { country_code: 'HKG' },
    file: '1,2,3',
  });
  await phone.close();
});
