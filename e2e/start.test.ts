import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { routes } from '../preview/host/settings.ts';
import type { PreviewHost } from '../preview/host/start.ts';
import { openPhone } from './phone.ts';

test.each(routes)('the host opens %s under its content security policy', async route => {
  const phone = await openPhone({ route: 'unknown' });
  const { page } = phone;
  const policy = await (
    await page.request.get(new URL('content-security-policy.txt', phone.url).href)
  ).text();
  // the preview adds a script to the page, and its back ends speak http
  const headers = {
    'Content-Security-Policy': policy
      .replace("'self'", "'self' 'nonce-preview'")
      .replaceAll('https:', 'https: http:'),
  };
  await page.route(
    url => url.pathname === '/',
    async request => {
      const response = await request.fetch();
      const html = (await response.text()).replace('<script>', '<script nonce="preview">');
      await request.fulfill({
        response,
        body: html,
        headers: { ...response.headers(), ...headers },
      });
    },
  );
  await page.addInitScript(() => {
    const refused: string[] = [];
    Object.assign(window, { refused });
    addEventListener('securitypolicyviolation', ({ sourceFile, violatedDirective, blockedURI }) => {
      if (!sourceFile.includes('/preview/')) refused.push(`${violatedDirective} ${blockedURI}`);
    });
  });
  await page.goto(phone.url.replace('unknown', route));
  const back = page.getByRole('button', { name: 'Back' }).first();
  // until the code has taken the first screen over
  await page.locator('#app > [role=status]').waitFor({ state: 'attached' });
  expect((await back.locator('svg').boundingBox())?.width).toBe(18);
  await phone.expectAccessible();
  expect(await page.evaluate(() => window.corvanInitialRoute)).toBeUndefined();
  const colour = await page.evaluate(() => {
    const text = document.createElement('p');
    text.innerHTML = '<b style="color: red">from a back end</b>';
    document.body.append(text);
    return getComputedStyle(text.firstElementChild!).color;
  });
  expect(colour).toBe('rgb(255, 0, 0)');
  expect(await page.evaluate(() => (window as unknown as { refused: string[] }).refused)).toEqual(
    [],
  );
  await phone.close();
});

test('the first screen that comes with the page is the one that its code draws', async () => {
  const phone = await openPhone({ route: 'unknown' });
  await phone.page.addInitScript(() => {
    const observer = new MutationObserver(() => {
      const screen = document.querySelector('#app > div')?.cloneNode(true) as HTMLElement;
      if (!screen) return;
      observer.disconnect();
      // the browser words colours in its own way once they are set by code
      for (const { style } of screen.querySelectorAll<HTMLElement>('[style]'))
        style.cssText = `${style.cssText}`;
      // a canvas has its size once it is looked at
      for (const canvas of screen.querySelectorAll('canvas')) {
        canvas.removeAttribute('width');
        canvas.removeAttribute('height');
      }
      const by = document.querySelector('#app > [role=status]') ? 'code' : 'page';
      const styles = document.querySelectorAll('link[rel=stylesheet]').length;
      Object.assign(window, { first: { by, styles, html: screen.outerHTML } });
    });
    observer.observe(document, { childList: true, subtree: true });
  });
  const open = async (settings: Record<string, string>) => {
    await phone.page.goto(`${phone.url}&${new URLSearchParams(settings)}`);
    await phone.page.waitForFunction(() => 'first' in window);
    return phone.page.evaluate(() => (window as unknown as { first: object }).first);
  };
  for (const settings of [
    { lang: 'zh_HK', colorMode: '0' },
    { lang: 'en_US', colorMode: '1' },
  ])
    for (const route of routes) {
      const drawn = await open({ ...settings, route });
      // without settings the page cannot know the language
      expect(await open({ ...settings, route, params: 'none' })).toEqual({ ...drawn, by: 'code' });
      expect(drawn).toHaveProperty('by', 'page');
    }
  await phone.close();
});

test.each(['OaPage', 'scoreMallHome', 'membershipHome'])(
  '%s comes with connections to the back ends that it asks first',
  async route => {
    const phone = await openPhone({ route: 'unknown' });
    const { page } = phone;
    // the host knows no addresses
    await page.evaluate(() => window.previewHost!.change('getHostNameByKey', { value: null }));
    const asked = new Set<string>();
    await page.route(/\.invalid\//, request => {
      asked.add(new URL(request.request().url()).origin);
      return request.abort();
    });
    for (const isTest of [true, false]) {
      await page.goto(`${phone.url.replace('unknown', route)}&config={"isTest":${isTest}}`);
      const links = await page
        .locator('link[rel=preconnect]')
        .evaluateAll(found => found.map(link => link.getAttribute('href')));
      expect(links).not.toHaveLength(0);
      await expect.poll(() => [...asked]).toEqual(expect.arrayContaining(links));
    }
    await phone.close();
  },
);

test('before the code has come, its first screen is painted; what is tapped there is answered later', async () => {
  const phone = await openPhone({ route: 'unknown' });
  const release = await phone.hold(/\/(start|membership)-[^/]*\.js/);
  await phone.page.goto(phone.url.replace('unknown', 'membershipHome'), { waitUntil: 'commit' });
  const painted = () => performance.getEntriesByName('first-contentful-paint').length;
  await expect.poll(() => phone.page.evaluate(painted)).toBe(1);
  await phone.page.getByRole('button', { name: 'Back' }).click();
  await phone.page.getByRole('heading').click();
  release();
  await phone.page.getByText('Back in the host app').waitFor();
  await phone.close();
});

test('a plain route name starts white and gets its settings from the host', async () => {
  const phone = await openPhone({ route: 'unknown' });
  const release = await phone.hold('**/start-*.js');
  const plain = phone.url.replace('unknown', 'membershipHome&params=none&colorMode=0');
  await phone.page.goto(plain, { waitUntil: 'commit' });
  const theme = () => phone.page.locator('html').getAttribute('data-theme');
  await expect.poll(theme).toBe('white');
  release();
  await phone.page.getByRole('heading', { name: 'Corvan Membership' }).waitFor();
  expect(await phone.sent('getCommonConfiguration')).toHaveLength(1);
  expect(await theme()).toBe('dark');
  await phone.close();
});

test('settings that are empty in the route are asked for like those that are missing', async () => {
  const phone = await openPhone({ route: 'unknown' });
  await phone.page.addInitScript(() => {
    const get = () => '{"name":"membershipHome","configuration":""}';
    Object.defineProperty(window, 'corvanInitialRoute', { get, set() {} });
  });
  await phone.page.goto(phone.url);
  await phone.page.getByRole('heading', { name: 'Corvan Membership' }).waitFor();
  await phone.close();
});

test('a silent host delays the first screen, an unknown route leaves it empty', async () => {
  const phone = await openPhone({ route: 'unknown' });
  await expect
    .poll(() => phone.sent('loganWrite'))
    .toContainEqual({ type: 'code', message: 'no screen for route unknown' });
  await phone.page.addInitScript(() => {
    Object.defineProperty(window, 'corvanHost', { get: () => ({ postMessage() {} }), set() {} });
  });
  await phone.page.goto(phone.url.replace('unknown', 'scoreMallHome&params=none'));
  await phone.page.getByRole('button').first().waitFor();
  await phone.close();
});

test('back from the first screen closes the module', async () => {
  const phone = await openPhone({ route: 'membershipVip', platform: 'ios' });
  await phone.page.getByRole('button', { name: 'Back' }).first().click();
  await phone.page.getByText('Back in the host app').waitFor();
  expect(await phone.sent('isRootPage')).toEqual([{ isRootPage: true }]);
  await phone.close();
});

test.each(['start-*.js', '*.css', 'score-mall-*.js'])(
  'a module that lacks %s leaves a way to try again',
  async file => {
    const phone = await openPhone({ route: 'unknown' });
    let broken = true;
    await phone.page.route(`**/assets/${file}`, route =>
      broken ? route.abort() : route.continue(),
    );
    await phone.page.goto(phone.url.replace('unknown', 'scoreMallHome'));
    const retry = phone.page.getByRole('button', { name: 'Retry' });
    await retry.waitFor();
    expect(await phone.page.getByRole('button').count()).toBe(1);
    broken = false;
    await retry.click();
    await phone.page.getByRole('button', { name: 'Back' }).first().waitFor();
    await phone.close();
  },
);

test('a start that fails leaves a way to try again', async () => {
  const phone = await openPhone({ route: 'unknown' });
  await phone.page.addInitScript(() =>
    Object.defineProperty(window, 'corvanInitialRoute', { value: '{"name":"OaPage"}' }),
  );
  await phone.page.goto(phone.url);
  await phone.page.getByRole('button', { name: 'Retry' }).waitFor();
  await phone.close();
});

test('a user agent that names neither Android nor iOS is reported to the host', async () => {
  const phone = await openPhone({ route: 'membershipVip', platform: 'other' });
  await expect
    .poll(() => phone.sent('postException'))
    .toMatchObject([{ crash_message: 'Error: neither Android nor iOS: Mozilla/5.0 Preview' }]);
  await phone.close();
});

test('a web view too old for the module tells what to update', async () => {
  const phone = await openPhone({ route: 'unknown' });
  await phone.page.route('**/assets/start-*.js', route =>
    route.fulfill({ contentType: 'text/javascript', body: 'syntax of tomorrow' }),
  );
  await phone.page.goto(phone.url.replace('unknown', 'OaPage'));
  await phone.page.getByRole('button', { name: /update this app/ }).waitFor();
  // below Chromium 80 these would end the lines that say it
  expect(readFileSync('index.html', 'utf8')).not.toMatch(/\?[.?]/);
  await phone.close();
});

test('settings that come late open the screen again, and are asked for on return', async () => {
  const phone = await openPhone({ route: 'unknown' });
  await phone.page.addInitScript(() => {
    let answer = () => {};
    const late = new Promise<void>(resolve => {
      answer = resolve;
    });
    Object.defineProperty(window, 'previewHost', {
      configurable: true,
      set(host: PreviewHost) {
        Object.defineProperty(window, 'previewHost', { value: host });
        const usual = host.answers.getCommonConfiguration as () => string;
        host.answers.getCommonConfiguration = async () => {
          if (location.search.includes('refused') && host.sent('getCommonConfiguration').length < 2)
            throw new Error('not yet');
          await late;
          return usual();
        };
      },
    });
    Object.assign(window, { answer });
  });
  for (const session of ['late', 'refused']) {
    await phone.page.goto(
      `${phone.url.replace('unknown', 'membershipHome')}&params=none&x=${session}`,
    );
    await phone.page.getByRole('heading', { name: '青鸾会员' }).waitFor();
    await phone.page.evaluate(() => {
      (window as unknown as { answer: () => void }).answer();
      if (location.search.includes('refused'))
        document.dispatchEvent(new Event('visibilitychange'));
    });
    await phone.page.getByRole('heading', { name: 'Corvan Membership' }).waitFor();
  }
  await phone.close();
});
