import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type HttpRequest, request } from '../../common/http-client.ts';
import { HttpError } from '../../common/http-error.ts';
import { simulatedHost } from '../../platform/simulated-host.ts';
import { settleApplication } from '../flow/leave.ts';
import { pushPages, resetStack, stack, topStep } from '../flow/stack.ts';
import { forgetForm } from '../model/oa-model.ts';
import { restoreForm, saveFormMapToFile } from '../model/saved-application.ts';
import { fillForm } from '../testing/fill-form.ts';
import { randomFrom } from '../testing/random.ts';
import { submitApplication } from './submit.ts';

vi.mock('../../common/http-client.ts', () => ({ request: vi.fn() }));

/** Every run takes the same walk. */
const { below: random } = randomFrom(0);

const answer = (body: unknown) => ({ status: 200, statusText: '', body });
const refusal = answer({ is_succ: false, data: { error_code: 20001, error_description: 'No' } });
/** Of a gateway that has waited long enough; the server may have taken the application. */
const gaveUp = () =>
  Promise.reject(
    new HttpError('status', 'Gateway Timeout', { ...refusal, status: 504, statusText: '' }),
  );
const cutOff = () => Promise.reject(new HttpError('network', 'cut off'));

/** The documents whose applications the server holds, in the order in which they came. */
let held: string[];
let waited: HttpRequest['limits'];
/** The fault of the next answer, by number; null for none. */
let fault: (count: number) => number | null;

let page = 0;

async function server(call: HttpRequest) {
  const here = page;
  const outcome = outcomeOf(call);
  await new Promise(resolve => setTimeout(resolve, random(3000)));
  // a page that has ended hears nothing any more
  return here === page ? outcome() : new Promise<never>(() => {});
}

function outcomeOf({ url, body, limits }: HttpRequest) {
  const { id_no } = (body ?? {}) as { id_no: string };
  const bad = fault(7);
  if (bad === 0) return cutOff;
  if (url.endsWith('/checkinfo')) return () => (held.includes(id_no) ? refusal : answer({}));
  if (!url.endsWith('/account/open')) return cutOff;
  waited = limits;
  if (bad === 1) return () => refusal;
  held.push(id_no);
  if (bad === 2) return cutOff;
  if (bad === 3) return () => answer('<html>');
  if (bad === 4) return () => answer({ is_succ: true, data: {} });
  if (bad === 5) return gaveUp;
  return () => answer({ is_succ: true, data: { customer_id: held.length } });
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  simulatedHost({ getHostNameByKey: 'https://x.test', closeFlutterPage: true });
  vi.mocked(request).mockImplementation(server as typeof request);
  held = [];
  fault = () => null;
});
afterEach(() => void vi.useRealTimers());

async function open(idNumber?: string) {
  page++;
  forgetForm();
  if (idNumber) {
    localStorage.clear();
    fillForm({ license: 'QVNZ', oversea1_id_number: idNumber });
    await saveFormMapToFile();
  } else await restoreForm();
  resetStack(async () => ({ View: () => null }));
  await pushPages(['A', 'B']);
}
const press = () => void submitApplication(topStep()!);
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

test('no application is sent twice, whatever becomes of the line and the page', async () => {
  fault = random;
  for (let applicant = 0; applicant < 150; applicant++) {
    await open(`${applicant}`);
    for (let event = 0; event < 8; event++) {
      const what = random(6);
      if (what === 0) await open();
      else if (what === 1) topStep()!.pop();
      else press();
      await pass(random(5000));
    }
    await pass(10_000);
  }
  expect(held.length).toBeGreaterThan(100);
  expect(new Set(held).size).toBe(held.length);
});

test('an answer may take a minute, and a success needs no customer id', async () => {
  await open('1');
  fault = () => 4;
  press();
  await pass(5000);
  expect(stack.value.map(({ page }) => page)).toEqual(['B', 'OaCompletePage']);
  expect(waited).toMatchObject({ answer: 60_000 });
});

test('another document does not hide an application that the server may have', async () => {
  await open('1');
  fault = () => 2;
  press();
  await pass(5000);
  fillForm({ oversea1_id_number: '2' });
  fault = () => null;
  press();
  await pass(10_000);
  expect(held).toEqual(['1']);
});

test.each([
  ['with a customer id does not stand in the way of another', null, '2', ['1', '2']],
  ['without one is not sent again', 4, '1', ['1']],
])('an accepted application %s', async (_, bad, nextDocument, expected) => {
  await open('1');
  fault = () => bad;
  press();
  await pass(5000);
  await settleApplication();
  await open();
  fillForm({ oversea1_id_number: nextDocument });
  fault = () => null;
  press();
  await pass(10_000);
  expect(held).toEqual(expected);
});
