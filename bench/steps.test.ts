import { readdirSync } from 'node:fs';
import { test } from 'vitest';
import { median, previewUrl, report, slowDown, slowPhone } from './slow-phone.ts';

const ROUNDS = 5;
const ASSETS = 'OaAssetInfoPage';

const country = (country_code: string, country: string) => ({ country_code, country });

/** The applicants of an entity, by the folder of its own steps; New Zealanders come to the others. */
const applicants: Record<string, [license: string, lives: ReturnType<typeof country>]> = {
  qvau: ['QVAU', country('AUS', 'Australia')],
  qvhk: ['QVHK', country('HKG', 'Hong Kong')],
  qvlx: ['QVLX', country('SGP', 'Singapore')],
  qvsg: ['QVSG', country('SGP', 'Singapore')],
  qvtuvo: ['QVTUVO', country('NZL', 'New Zealand')],
  mainland: ['QVNZ', country('CHN', 'Mainland China')],
};

const folder = 'src/open-account/steps';
const steps = readdirSync(folder).flatMap(subject =>
  readdirSync(`${folder}/${subject}`)
    .filter(file => /Page\.tsx$/.test(file) && !/SelectCountry|InitCustomer/.test(file))
    .map(file => ({ subject, step: file.replace('.tsx', '') })),
);

/** In milliseconds, from the tap that asks for a step until it can be answered. */
async function open({ subject, step }: (typeof steps)[number]) {
  const page = await slowPhone(1);
  const [license, lives] = applicants[subject] ?? ['QVNZ', country('NZL', 'New Zealand')];
  const answers = {
    ...{ license, open_account_type: 'bs' },
    ...{ country: lives, born_country: lives, live_country: lives, tax_country: lives },
  };
  // the console of a development build keeps every request
  const config = '{"buildType":0}';
  const query = new URLSearchParams({ config, answers: JSON.stringify(answers) });
  await page.goto(`${previewUrl}preview/step/index.html?${query}`);
  await page.waitForFunction(() => window.pushPages);
  // only now: the applicant has answered the first question at leisure
  await slowDown(page, 6);
  const time = await page.evaluate(
    step =>
      new Promise<number>(resolve => {
        const first = document.querySelector('main');
        const observer = new MutationObserver(() => {
          const now = document.querySelector('main:not([aria-busy=true])');
          if (now === first || !now?.querySelector(':scope > div:not([inert]) > *')) return;
          observer.disconnect();
          afterFrame(() => resolve(performance.now() - start));
        });
        const afterFrame = (run: () => void) =>
          requestAnimationFrame(() => scheduler.postTask(run, { priority: 'user-blocking' }));
        observer.observe(document, { childList: true, subtree: true, attributes: true });
        const start = performance.now();
        window.pushPages!([step]);
      }),
    step,
  );
  await page.context().close();
  return time;
}

test('the steps of the account opening', async () => {
  const assetStep = steps.find(({ step }) => step === ASSETS)!;
  // all others are compared with it, so it has several turns in a round, each with a result of its own
  const turns = steps
    .flatMap((each, index) => (index % 10 ? each : [each, assetStep]))
    .map(each => ({ ...each, times: [] as number[] }));
  for (let round = 0; round < ROUNDS; round++)
    for (const turn of turns) turn.times.push(await open(turn));
  // a busy machine only ever adds to a time
  const results = turns.map(({ step, times }) => ({ step, time: Math.min(...times) }));
  const assets = median(results.filter(({ step }) => step === ASSETS).map(({ time }) => time));
  report(`${ASSETS}: until it can be answered`, assets, 'ms');
  results.sort((a, b) => b.time - a.time);
  // whatever misses the aim, and how near the next ones come
  for (const [place, { step, time }] of results.entries())
    if (place < 3 || time > 1.5 * assets) report(`${step}: against that`, time / assets, '×', 1.5);
});
