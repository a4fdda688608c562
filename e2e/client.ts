import { createServer } from 'vite';
import { afterAll, beforeAll } from 'vitest';
import type { PhoneSettings } from '../preview/host/settings.ts';
import { openPhone } from './phone.ts';

/** Phones in whose page `window.client` sends requests, whatever the screens do. */
export function clientPhones() {
  let server: Awaited<ReturnType<typeof createServer>>;
  beforeAll(async () => {
    server = await createServer({
      mode: 'preview',
      server: { port: 0, hmr: false, watch: null },
      logLevel: 'warn',
    });
    await server.listen();
  });
  afterAll(() => server.close());

  return async (settings: Partial<PhoneSettings> = {}) => {
    const url = server.resolvedUrls!.local[0]!;
    const phone = await openPhone({ route: 'none', ...settings }, url);
    await phone.page.addScriptTag({ type: 'module', url: '/e2e/client-page.ts' });
    await phone.page.waitForFunction(() => window.client);
    /** The address of a back end as the host app names it. */
    const backEnd = (role: string) =>
      url.replace('//localhost', `//${role}.s-${phone.session}.localhost`).slice(0, -1);
    return { ...phone, backEnd };
  };
}
