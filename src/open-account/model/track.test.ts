/*
 * Checks the class computed from country, residence and entity, and the events that reach a
 * simulated host. Both tests set answers in the form store, which is emptied before each.
 */
import { beforeEach, expect, test } from 'vitest';
import { simulatedHost } from '../../platform/simulated-host.ts';
import { forgetForm, saveFormField } from './oa-model.ts';
import { CountryInfo } from './option-values.ts';
import { addTrack, getTrackParam1, trackWhatsAppShow } from './track.ts';

beforeEach(forgetForm);

// The entity matters too: CHN living in CAN gives 9 with QVNZ but 8 with QVLX.
test.each([
  ['CHN', 'CHN', 'QVNZ', '1'],
  ['NZL', 'CHN', 'QVNZ', '4'],
  ['CHN', 'CAN', 'QVNZ', '9'],
  ['CHN', 'CAN', 'QVLX', '8'],
  ['CHN', 'USA', 'QVNZ', '6'],
  ['CHN', 'HKG', 'QVLX', '7'],
])('%s living in %s with %s is of class %s', (country, lives, license, expected) => {
  saveFormField('country', CountryInfo({ country_code: country }));
  saveFormField('live_country', CountryInfo({ country_code: lives }));
  saveFormField('license', license);
  expect(getTrackParam1()).toBe(expected);
});

// Two page events and two chat calls leave three events, so one of the entities sends none for the
// chat.
test('the band of experience is told once, and the chat only where it exists', async () => {
  const host = simulatedHost({ trackCommonEvent: null, openDeepLink: true });
  saveFormField('license', 'QVTUVO');
  saveFormField('oa_form_investment_click', 2);
  addTrack('开户-投资信息', '投资信息-页面曝光');
  addTrack('开户-投资信息', '投资信息-点击下一步');
  await trackWhatsAppShow('基础信息');
  saveFormField('license', 'QVAU');
  await trackWhatsAppShow('基础信息');
  // The host receives the properties as JSON text, so they are parsed before comparing.
  const events = host
    .sent('trackCommonEvent')
    .map(args => JSON.parse((args as { properties: string }).properties));
  expect(events.map(({ param2 }) => param2)).toEqual(['2-4年投资经验', '表单', '表单']);
  expect(events.at(-1)).toMatchObject({ model: '开户-基础信息', name: '基础信息-WhatsApp曝光' });
});
