import { readFileSync } from 'node:fs';
import { buildPreview, findChromium, installPackages, run, runOrExit } from './prepare.mjs';

installPackages();
process.env.CHROMIUM = findChromium();
runOrExit('npx', 'tsc', '--noEmit');
runOrExit('npx', 'biome', 'check', '--error-on-warnings', '.');
buildPreview();

let [good, passed, failed] = [true, 0, 0];
for (const project of ['unit', 'e2e']) {
  const report = `.cache/${project}.json`;
  const reporters = ['--reporter=default', '--reporter=json', `--outputFile.json=${report}`];
  const args = ['vitest', 'run', '--mode', 'preview', '--project', project, ...reporters];
  good = run('npx', ...args) && good;
  const result = JSON.parse(readFileSync(report, 'utf8'));
  passed += result.numPassedTests;
  failed += result.numFailedTests;
}
console.log(`${passed} passed, ${failed} failed`);
process.exit(good ? 0 : 1);
