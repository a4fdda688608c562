import { expect, test } from 'vitest';
import { getFormField } from '../../model/oa-model.ts';
import { openStep } from '../../testing/open-step.ts';
import page from './OaComplianceInquiriesPage.tsx';

const inquiry = () => getFormField('compliance_inquiry');

test('an explanation goes with the answer that it explained', async () => {
  const compliance_inquiry = {
    residential_address: '12 Queen Street',
    phone_number_reason: 'otherReasonSpecify',
    other_phone_number_reason: 'A gift',
    is_us_tax: true,
    tax_number: '123456789',
  };
  const step = await openStep(page, { license: 'QVNZ', compliance_inquiry });
  expect(inquiry()).toMatchObject(compliance_inquiry);

  step.tell('same_with_id', true);
  step.tell('phone_number_reason', { value: 'Travel', server: 'travel' });
  step.tell('is_us_tax', 0);
  expect(inquiry()).toEqual({
    ...{ residential_address: null, same_with_id: true, over180_day: false },
    ...{ phone_number_reason: 'travel', other_phone_number_reason: null },
    ...{ is_us_tax: false, tax_number: null },
  });
  expect(step.keys()).not.toContain('tax_number');
  expect([step.complaint('residential_address'), step.item('residential_address')]).toMatchObject([
    '',
    { enabled: false },
  ]);
});
