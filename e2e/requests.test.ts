import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, test } from 'vitest';
import type { HttpRequest } from '../src/common/http-client.ts';
import type { HttpError } from '../src/common/http-error.ts';
import { clientPhones } from './client.ts';

const openPhone = clientPhones();
type Phone = Awaited<ReturnType<typeof openPhone>>;

const limits = { connect: 5000, answer: 5000 };

/** The answer's body, or how the request failed. */
const send = ({ page }: Phone, call: Partial<HttpRequest> & { url: string }) =>
  page.evaluate(
    request =>
      window.client.request(request).then(
        ({ body }) => body,
        ({ kind, message, answer }: HttpError) => [kind, message, answer?.body],
      ),
    { method: 'GET' as const, limits, ...call },
  );

test('the back ends accept signature, digest and encrypted bodies', async () => {
  const phone = await openPhone({ config: '{"enableCorvanEncryption": true}' });
  await phone.spoil({ path: '/ok', kind: 'answer', times: 9, body: { name: 'Zoë' } });
  const url = `${phone.backEnd('oauth')}/ok/%C3%A9`;
  const query = { b: "a b+c/d&e=é!'()*~", appName: '', B: '1' };
  const body = { name: '李 — “Zoë”', note: 'x'.repeat(4096) };
  for (const call of [{}, { query }, { method: 'POST', body }, { method: 'PUT', query, body }])
    for (const encrypt of [false, true])
      expect(await send(phone, { ...call, url, encrypt } as HttpRequest)).toEqual({
        name: 'Zoë',
      });

  const received = await phone.received();
  expect(received[2]!.query).toEqual(query);
  expect(received.map(call => [call.body, call.headers['corvan-encryption-type']])).toEqual([
    ...Array(4).fill([null, undefined]),
    [body, undefined],
    [body, 'v2'],
    [body, undefined],
    [body, 'v2'],
  ]);
  await phone.close();
});

test('a form arrives with its files, and what takes time is timed', async () => {
  const phone = await openPhone();
  await phone.spoil({ path: '/file', kind: 'answer', body: 'stored' });
  const url = `${phone.backEnd('customer')}/file`;
  const answer = await phone.page.evaluate(
    async ([url, limits]) => {
      const body = new FormData();
      body.append('compose_id', '7');
      body.append('file', new File([new Uint8Array(300_000)], 'file.jpeg', { type: 'image/jpeg' }));
      const headers = { 'content-type': 'multipart/form-data' };
      return window.client.request({ method: 'POST', url, headers, body, limits });
    },
    [url, limits] as const,
  );
  expect(answer).toEqual({ status: 200, statusText: 'OK', body: 'stored' });
  expect((await phone.received())[0]!.body).toMatchObject({
    compose_id: '7',
    file: { name: 'file.jpeg', type: 'image/jpeg', size: 300_000 },
  });
  expect(await phone.sent('reportNetworkEvent')).toContainEqual({
    host: new URL(url).hostname,
    type: 'requestTTFB',
    durationMs: expect.any(Number),
    message: null,
  });
  await phone.close();
});

test('no request stays open for ever', async () => {
  const phone = await openPhone();
  const url = `${phone.backEnd('customer')}/slow`;
  const short = { connect: 5000, answer: 300 };
  const silence = ['answer', 'Receiving data timeout[300ms]', undefined];
  const cases = [
    ['stall', { limits: short }, silence],
    ['stall', { limits: short, method: 'POST', body: {} }, silence],
    ['stall', { limits: { total: 300 } }, silence],
    ['stall-midway', { limits: short }, silence],
    ['break', {}, ['network', 'Network error', undefined]],
  ] as const;
  for (const [at, [kind, call, outcome]] of cases.entries()) {
    // A request that times out early may leave its fault unused, so each case has its own path. Twice, because a
    // browser sends a request again when a reused connection breaks.
    await phone.spoil({ path: `/slow/${at}`, kind, times: 2 });
    expect(await send(phone, { url: `${url}/${at}`, ...call }), kind).toEqual(outcome);
  }
  await phone.close();
});

test('a server that takes nothing ends connecting and sending', async () => {
  const phone = await openPhone();
  const server = createServer((request, response) => {
    if (request.url === '/deaf' || request.method !== 'OPTIONS') return;
    const [origin, headers] = ['Access-Control-Allow-Origin', 'Access-Control-Allow-Headers'];
    response.writeHead(204, { [origin]: '*', [headers]: 'authorization' }).end();
  });
  await new Promise<void>(resolve => server.listen(0, resolve));
  const outcome = (path: string, connect: number) =>
    phone.page.evaluate(
      ([url, connect]) => {
        const body = new FormData();
        body.append('file', new Blob([new Uint8Array(30_000_000)]));
        const limits = { connect, send: 500, answer: 100 };
        return window.client
          .request({ method: 'POST', url, body, limits })
          .catch(({ message }: Error) => message);
      },
      [
        `http://customer.localhost:${(server.address() as AddressInfo).port}/${path}`,
        connect,
      ] as const,
    );
  expect(await outcome('deaf', 500)).toBe('Connecting timed out [500ms]');
  expect(await outcome('full', 15_000)).toBe('Sending timeout[500ms]');
  expect(await phone.sent('reportNetworkEvent')).toMatchObject([
    { type: 'connectionFailed', message: 'Network error' },
    { type: 'requestTTFB' },
  ]);
  server.closeAllConnections();
  server.close();
  await phone.close();
});

test('time behind a native screen does not count against an answer', async () => {
  const phone = await openPhone();
  const { page } = phone;
  let answer = () => {};
  const late = new Promise<void>(resolve => {
    answer = resolve;
  });
  await page.route('**/late', async route => {
    await late;
    await route.fulfill({ body: 'here', headers: { 'Access-Control-Allow-Origin': '*' } });
  });
  await page.clock.install();
  const request = send(phone, { url: `${phone.backEnd('membership')}/late` });
  await page.waitForRequest('**/late');
  // stopped, since the answer may come no later than a second after the return, and a busy machine is slower
  await page.clock.pauseAt(Date.now() + 600_000);
  answer();
  expect(await request).toBe('here');
  await phone.close();
});

test('every call of a service ends in a result and words for the user', async () => {
  const phone = await openPhone();
  const networkError = 'Network connection failed, please check network settings';
  const cases = [
    [{ kind: 'answer', body: { is_succ: true, data: { name: 'Ana' } } }, null, { name: 'Ana' }],
    [{ kind: 'answer', status: 500, body: { is_succ: false, message: 'Full' } }, 'Full', null],
    [{ kind: 'answer' }, networkError, null, 1],
    [{ kind: 'html' }, networkError, null, 1],
    [{ kind: 'answer', body: { is_succ: true, data: { name: 5 } } }, networkError, null, 1],
    [{ kind: 'break', times: 2 }, networkError, null],
  ] as const;
  let reported = 0;
  for (const [fault, message, data, reports = 0] of cases) {
    await phone.spoil({ path: '/name', ...fault });
    const result = await phone.page.evaluate(() => window.client.getName());
    expect(result).toMatchObject({ isSuccess: !!data, message, data });
    if (message) await phone.page.getByRole('status').getByText(message).waitFor();
    reported += reports;
    expect(await phone.sent('postException')).toHaveLength(reported);
  }
  await phone.page.evaluate(() => window.client.setName('Bo'));
  expect((await phone.received()).at(-1)).toMatchObject({
    role: 'membership',
    method: 'POST',
    body: { name: 'Bo' },
    headers: {
      authorization: 'Bearer preview-access-token',
      'content-type': 'application/json; charset=utf-8',
    },
    query: { edition: 'full', region: 'NZL', lang: 'en_US' },
  });
  expect(await phone.sent('getHostNameByKey')).toEqual(['membership']);
  await phone.close();
});

test('equal reads share an answer, unless something was sent meanwhile', async () => {
  const phone = await openPhone();
  let asked = 0;
  let answer = () => {};
  const held = new Promise<void>(resolve => {
    answer = resolve;
  });
  await phone.page.route(/\/name\b/, async route => {
    if (route.request().method() === 'GET') {
      asked += 1;
      await held;
    }
    await route.fulfill({ json: { is_succ: true, data: { name: 'Bo' } } });
  });
  const reads = phone.page.evaluate(async () => {
    const { getName, setName } = window.client;
    const before = [getName(), getName()];
    await setName('Bo');
    return Promise.all([...before, getName()]);
  });
  await expect.poll(() => asked).toBe(2);
  answer();
  expect((await reads).map(({ data }) => data?.name)).toEqual(['Bo', 'Bo', 'Bo']);
  await phone.close();
});
