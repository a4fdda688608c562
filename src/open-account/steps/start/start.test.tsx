/*
 * Exercises the start of the flow against a simulated host: the opening notice, the country page
 * and the account page. The service answers with no account types, so pressing "Next" on the
 * country page leads to a refusal. Form, storage, recorded host calls, language and page stack are
 * shared by the whole program, so they are set back before each test. Some tests open a step
 * through a helper, others render a page from the stack and click its buttons.
 */
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { beforeEach, expect, test, vi } from 'vitest';
import { configuration } from '../../../common/common-model.ts';
import { CommonConfiguration } from '../../../platform/host-records.ts';
import { simulatedHost } from '../../../platform/simulated-host.ts';
import { currentLanguage } from '../../../strings/language.ts';
import { loadTexts } from '../../../strings/text.ts';
import { entries, isFloating } from '../../../ui/navigator.ts';
import { message } from '../../../ui/toast.ts';
import { launch } from '../../flow/launch.ts';
import { createLoads } from '../../flow/loads.ts';
import { showOpenAccountDialog } from '../../flow/opening-notice.tsx';
import { pushPages, resetStack, stack, topStep } from '../../flow/stack.ts';
import type { StepDefinition } from '../../flow/step.ts';
import { setCountryList } from '../../model/loaded/country-model.ts';
import { userInfo } from '../../model/loaded/user-info-model.ts';
import { forgetForm, getFormField } from '../../model/oa-model.ts';
import { CountryInfo } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import { fillForm } from '../../testing/fill-form.ts';
import { openStep } from '../../testing/open-step.ts';
import OaSelectAccountPage from './OaSelectAccountPage.tsx';
import OaSelectCountryPage from './OaSelectCountryPage.tsx';

// The other operations stay real. Only these two are replaced, and both succeed without data.
vi.mock('../../service/start-operations.ts', async importOriginal => ({
  ...(await importOriginal<object>()),
  getOpenAccountTypes: async () => ({ isSuccess: true, data: null }),
  openAccountTips: async () => ({ isSuccess: true, data: null }),
}));

/**
 * Pages not listed here get an empty view, which is enough where a test only needs to see that a
 * step was pushed.
 */
const steps: Record<string, unknown> = { OaSelectAccountPage };
const host = simulatedHost({ trackCommonEvent: null, closeFlutterPage: null });

beforeEach(async () => {
  forgetForm();
  localStorage.clear();
  host.calls.length = 0;
  // Set before the texts are loaded, as the tests compare English wording.
  currentLanguage.value = { language: 'en', country: 'US' };
  await loadTexts('common', 'open-account', 'steps');
  resetStack(
    async page =>
      (steps[page] ?? { section: '选择国家', View: () => null }) as StepDefinition<never>,
  );
});

const account = (value: string, name: string) => ({
  value,
  name,
  license: 'QVNZ',
  allow_singpass: false,
});

test('only a kind of account that is offered can be chosen, and who chose one answers by hand', async () => {
  // Starts with 0, so the 1 expected at the end can only come from the page itself.
  fillForm({ license: 'QVNZ', use_my_info: 0 });
  // Two types but a single kind: the page must draw one card and not two.
  session.openAccountTypes = [account('IB', 'Larger'), account('ib', 'Largest')];
  await pushPages(['OaSelectAccountPage']);
  const root = document.createElement('div');
  const step = topStep()!;
  await act(() => render(<step.definition.View step={step} />, root));
  expect(root.querySelectorAll('strong').length).toBe(1);
  const buttons = [...root.querySelectorAll('button')];
  // No card is tapped, so the kind stored at the end is the one that the page falls back to.
  buttons.find(({ textContent }) => textContent === 'Continue')!.click();
  // Moving on is asynchronous. The second entry in the stack shows that the answers have been
  // saved.
  await vi.waitFor(() => expect(stack.value).toHaveLength(2));
  expect([getFormField('open_account_type'), getFormField('use_my_info')]).toEqual(['ib', 1]);
});

test('the first event already knows who has come back', async () => {
  // The saved form has to be in storage before the launch, or the first event couldn't know about
  // it.
  localStorage.setItem('KEY_OA_FORM_MAP', '{"live_country": {"country_code": "SGP"}}');
  await launch(
    null,
    createLoads(() => true),
  );
  // Only the first event is taken, since a later one might know the residence anyway. Its
  // properties travel as a JSON string.
  const [event] = host.sent('trackCommonEvent') as { properties: string }[];
  expect(JSON.parse(event!.properties)).toMatchObject({ name: '选择国家-页面曝光', param1: '5' });
});

test.each([
  ['CorvanTrade', 'Unable to open an account in your current region.'],
  ['CorvanTradeLite', expect.stringContaining('try Corvan Trade')],
])(
  'whom no entity takes hears of the full edition only in the light one: %s',
  async (appName, text) => {
    const { next } = await openStep(OaSelectCountryPage, {}, () => {
      // The region gives the default for the four countries, so the form is complete without any
      // answers.
      configuration.value = CommonConfiguration({ appName, region: 'CAN' });
      // Together with the country list below, this spares the step its two opening requests.
      userInfo.isRequest = true;
      const items = [CountryInfo({ country_code: 'CAN', tel_code: '1' })];
      setCountryList([{ items }, { items }]);
    });
    await next();
    // The edition decides the wording: the full one gives a plain refusal, the light one points to
    // the full one.
    await vi.waitFor(() => expect(message.value?.text).toEqual(text));
  },
);

test('who has confirmed the opening notice sees it no more, though the flow opens again', async () => {
  const config = JSON.stringify({ 'brokers_tips.open_account.enabled': true });
  Object.assign(host.answers, { getSpecialConfig: config });
  // Not awaited yet: the promise settles only after the button is clicked, so waiting here would
  // hang the test.
  const notice = showOpenAccountDialog();
  await vi.waitFor(() => expect(isFloating()).toBe(true));
  const root = document.createElement('div');
  // The newest entry is the notice. It is drawn into a separate element so that its buttons can be
  // clicked.
  await act(() => render(entries.value.at(-1)!.draw(), root));
  [...root.querySelectorAll('button')].at(-1)!.click();
  await notice;
  // Forgetting the form must not bring the notice back, so the confirmation has to be kept apart
  // from the answers.
  forgetForm();
  await showOpenAccountDialog();
  expect(isFloating()).toBe(false);
});

test('questions follow a language that the host tells late', async () => {
  const { item } = await openStep(OaSelectCountryPage, {}, () => {
    userInfo.isRequest = true;
    setCountryList([{ items: [] }, { items: [CountryInfo({ country_code: 'CAN' })] }]);
  });
  expect(item('country')).toHaveProperty('title', 'Nationality');
  // Changed after the step has opened. The new texts may arrive later, hence the wait for the
  // title.
  currentLanguage.value = { language: 'zh', country: 'CN' };
  await vi.waitFor(() => expect(item('country')).toHaveProperty('title', '国籍'));
});
