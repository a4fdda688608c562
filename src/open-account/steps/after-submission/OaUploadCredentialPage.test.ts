import { expect, test, vi } from 'vitest';
import { setCustomerInfo } from '../../model/loaded/customer-info-model.ts';
import { openStep } from '../../testing/open-step.ts';
import page from './OaUploadCredentialPage.tsx';

vi.mock('../../model/track.ts');

test('a mainland address that the identity card shows needs no proof, nor its type', async () => {
  const step = await openStep(page, { license: 'QVNZ' }, () =>
    setCustomerInfo({
      ...{ country: 'CHN', legal_residence_country: 'CHN', id_type: 'domestic_ids' },
      same_residence_addr: 1,
    }),
  );
  expect(step.keys()).not.toContain('credential_proof_type');
  step.answer('chinese_home_address_no_same_id_card', true);
  expect(step.keys()).toContain('credential_proof_type');
});
