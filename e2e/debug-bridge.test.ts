import { spawn } from 'node:child_process';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, inject, test } from 'vitest';
import { openBrowser } from './chromium.ts';

test('a tool talks on the host’s channels through the relay', async () => {
  const relay = spawn('node', ['scripts/debug-relay.mjs']);
  const start = await new Promise<string>(resolve =>
    relay.stdout.on('data', data => {
      const line = String(data).match(/{.*}/)?.[0];
      if (line) resolve(line);
    }),
  );
  const { relay: address, key } = JSON.parse(start);
  const received: string[] = [];
  const tool = createServer(async (request, response) => {
    const body = Buffer.concat(await request.toArray()).toString();
    received.push(`${request.url} ${request.headers.channel} ${body}`);
    response.end('tool');
  }).listen(0, '127.0.0.1');

  const browser = await openBrowser();
  const page = await browser.newPage();
  await page.addInitScript(initialRoute => {
    const frames: string[] = [];
    Object.assign(window, {
      frames,
      corvanInitialRoute: initialRoute,
      corvanHost: {
        postMessage(text: string) {
          frames.push(text);
          const { id, channel } = JSON.parse(text);
          if (channel === 'echo')
            this.onmessage({ data: JSON.stringify({ reply: id, message: btoa('host') }) });
        },
        onmessage: (_: unknown) => {},
      },
    });
  }, start);
  await page.goto(`${inject('previewUrl')}debug.html`);

  const call = async (path: string, headers: Record<string, string>, body = 'hello') => {
    const response = await fetch(`http://${address}${path}`, { method: 'POST', headers, body });
    return response.ok ? response.text() : response.status;
  };
  expect(await call('/InvokeChannel', { channel: 'echo', key: 'wrong' })).toBe(403);
  expect(await call('/InvokeChannel', { channel: 'echo', key })).toBe('host');
  const { port } = tool.address() as AddressInfo;
  const handler = { key, channel: 'news', ip: '127.0.0.1', port: String(port) };
  await call('/SetHandler', { ...handler, isAdd: '1' });
  await page.evaluate(() =>
    window.corvanHost!.onmessage!({
      data: JSON.stringify({ id: 9, channel: 'news', message: btoa('from host') }),
    }),
  );
  await expect
    .poll(() => page.evaluate(() => (window as unknown as { frames: string[] }).frames))
    .toContain(JSON.stringify({ reply: 9, message: btoa('tool') }));
  expect(received).toEqual(['/PublishEvent news from host']);
  await browser.close();
  relay.kill();
  tool.close();
});
