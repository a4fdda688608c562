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
    const { operations, getFormField, saveFormField, getCustomerImageWithPath, samplePicture } =
      window.openAccount;
    const picture = await samplePicture('Identity card, front');
    const { url = '' } = (await operations.uploadPicWithData(picture)).data ?? {};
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
      getOCRResult: [url, null, { issueCountry: 'CHN' }],
      ocrBankCard: [picture],
      getLocation: ['22.5', '114'],
      getProofExampleData: ['passport_ids'],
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
    saveFormField('license', 'QVHK');
    saveFormField('customer_id', '700001');
    const failed: unknown[] = [];
    for (const [name, call] of Object.entries(operations)) {
      const answer = await (call as (...args: unknown[]) => unknown)(...(given[name] ?? []));
      const isGood = answer === undefined || answer === true;
      if (!isGood && !(answer as { isSuccess: boolean }).isSuccess) failed.push([name, answer]);
    }
    const file = await getCustomerImageWithPath(url ?? '');
    return {
      failed,
      restored: getFormField('tax_country'),
      isSameFile: file?.join() === picture.join(),
    };
  });
  expect(answers).toMatchObject({
    failed: [],
    restored: { country_code: 'HKG' },
    isSameFile: true,
  });
  await phone.close();
});

test('recognition reads the samples of the camera however they were made smaller', async () => {
  const phone = await openOperations();
  const readings = await phone.page.evaluate(async () => {
    const { operations, samplePicture } = window.openAccount;
    const large = await samplePicture('Passport', '12 megapixels, turned');
    const upright = await createImageBitmap(new Blob([large]));
    const canvas = new OffscreenCanvas(2400, Math.round((2400 * upright.height) / upright.width));
    canvas.getContext('2d')!.drawImage(upright, 0, 0, canvas.width, canvas.height);
    const smaller = await canvas.convertToBlob({ type: 'image/jpeg', quality: 0.8 });
    const read = async (...pictures: Uint8Array[]) => {
      const urls: (string | null | undefined)[] = [];
      for (const picture of pictures)
        urls.push((await operations.uploadPicWithData(picture)).data?.url);
      const { data } = await operations.getOCRResult(urls.join(), null, { issueCountry: 'SGP' });
      return data?.id_type ?? null;
    };
    const front = await samplePicture('Permit, front');
    return {
      megabytes: [large.length / 1e6, Math.round(smaller.size / 1e5) / 10],
      read: [
        await read(new Uint8Array(await smaller.arrayBuffer())),
        await read(large),
        await read(front, await samplePicture('Permit, back')),
        await read(front, await samplePicture('Identity card, back')),
        await read(await samplePicture('Blurred picture')),
      ],
    };
  });
  expect(readings).toEqual({
    megabytes: [8, expect.any(Number)],
    // who sends it lying on its side finds nobody who turns the head
    read: ['passport_ids', null, 'employment_pass_ids', null, null],
  });
  await phone.close();
});

test('an application that the back end holds misses less with each delivery, then has checks', async () => {
  const phone = await openOperations({
    start: 'mainlandBankCard',
    missing: 'PICTURE_ID,PROOF_OF_ADDRESS,SIGNATURE',
  });
  const steps = await phone.page.evaluate(async () => {
    const { operations, saveFormField } = window.openAccount;
    saveFormField('license', 'QVNZ');
    saveFormField('customer_id', '700006');
    const missing = async () => {
      const { data } = await operations.getAccountProcess('700006');
      return data?.missing?.map(({ type }) => type).join() ?? '';
    };
    const checks = async () => {
      const { data } = await operations.getVerificationStatus();
      return [data?.phone_status, data?.bank_card_status, data?.face_status].join();
    };
    const steps = [await missing()];
    const deliver = async (field: string) => {
      await operations.updatePicUrlToServer(field, '/1');
      steps.push(await missing());
    };
    for (const field of ['pic_id_card', 'pic_id_other', 'pic_residence', 'signature'])
      await deliver(field);
    steps.push(await checks());
    steps.push((await operations.verifyCustomerPhone()).data?.status ?? '');
    steps.push((await operations.verifyBankCard('6222020000000000000')).data?.status ?? '');
    steps.push(await checks());
    return steps;
  });
  expect(steps).toEqual([
    'PICTURE_ID,PROOF_OF_ADDRESS,SIGNATURE',
    'PICTURE_ID,PROOF_OF_ADDRESS,SIGNATURE',
    'PROOF_OF_ADDRESS,SIGNATURE',
    'SIGNATURE',
    '',
    ...['0,0,0', 'REJECTED', 'PASSED', '0,1,0'],
  ]);
  await phone.close();
});
