import { beforeEach, expect, test } from 'vitest';
import { updateCommonConfiguration } from '../../common/common-model.ts';
import { CommonConfiguration } from '../../platform/host-records.ts';
import { loadTexts } from '../../strings/text.ts';
import { ComplianceInquiry } from '../model/compliance-inquiry.ts';
import { userInfo } from '../model/loaded/user-info-model.ts';
import { forgetForm, saveFormField } from '../model/oa-model.ts';
import { addServerParam } from './compliance-submission.ts';

beforeEach(forgetForm);

test('the answers about a phone of the United States are sent as they were read', async () => {
  updateCommonConfiguration(CommonConfiguration({ lang: 'en_US' }));
  await loadTexts('open-account', 'steps');
  const params: Record<string, unknown> = {};
  const inquiry = ComplianceInquiry({
    residential_address: '',
    same_with_id: true,
    phone_number_reason: 'otherReasonSpecify',
    other_phone_number_reason: 'work',
    is_us_tax: true,
    tax_number: '12',
  });
  userInfo.telCode = '1';
  saveFormField('license', 'QVAU');
  addServerParam(inquiry, params);
  expect(params).toEqual({});
  saveFormField('license', 'QVNZ');
  addServerParam(inquiry, params);
  const answers = [
    'Same address as ID card',
    'Other: Please specify the reason+work',
    'No',
    'Yes+12',
  ];
  expect(params).toEqual({
    inquiries: [{ template_id: 67, content: { answers: answers.map(value => ({ value })) } }],
  });
});
