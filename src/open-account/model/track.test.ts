import { beforeEach, expect, test } from 'vitest';
import { updateCommonConfiguration } from '../../common/common-model.ts';
import { CommonConfiguration } from '../../platform/host-records.ts';
import { simulatedHost } from '../../platform/simulated-host.ts';
import { loadTexts } from '../../strings/text.ts';
import { ComplianceInquiry } from './compliance-inquiry.ts';
import { addServerParam } from './compliance-submission.ts';
import { resetForTests, saveFormField } from './oa-model.ts';
import { addTrack, getTrackParam1, trackWhatsAppShow } from './track.ts';
import { userInfo } from './user-info-model.ts';

beforeEach(resetForTests);

test.each([
  ['CHN', 'CHN', 'QVNZ', '1'],
  ['NZL', 'CHN', 'QVNZ', '4'],
  ['CHN', 'CAN', 'QVNZ', '9'],
  ['CHN', 'CAN', 'QVLX', '8'],
  ['CHN', 'USA', 'QVNZ', '6'],
  ['CHN', 'HKG', 'QVLX', '7'],
])('%s living in %s with %s is of class %s', (country, lives, license, expected) => {
  saveFormField('country', country);
  saveFormField('live_country', { country_code: lives });
  saveFormField('license', license);
  expect(getTrackParam1()).toBe(expected);
});

test('the band of experience is told once, and the chat only where it exists', async () => {
  const host = simulatedHost({ trackCommonEvent: null, openDeepLink: true });
  saveFormField('license', 'QVTUVO');
  saveFormField('oa_form_investment_click', 2);
  addTrack('开户-投资信息', '投资信息-页面曝光');
  addTrack('开户-投资信息', '投资信息-点击下一步');
  await trackWhatsAppShow('基础信息');
  saveFormField('license', 'QVAU');
  await trackWhatsAppShow('基础信息');
  const events = host
    .sent('trackCommonEvent')
    .map(args => JSON.parse((args as { properties: string }).properties));
  expect(events.map(({ param2 }) => param2)).toEqual(['2-4年投资经验', '表单', '表单']);
  expect(events.at(-1)).toMatchObject({ model: '开户-基础信息', name: '基础信息-WhatsApp曝光' });
});

test('the answers about a phone of the United States are sent as they were read', async () => {
  updateCommonConfiguration(CommonConfiguration({ lang: 'en_US' }));
  await loadTexts('open-account');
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
