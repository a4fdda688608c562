import { buildPreview, findChromium, installPackages, runOrExit } from './prepare.mjs';

installPackages();
process.env.CHROMIUM = findChromium();
buildPreview();
const args = ['--mode', 'preview', '--project', 'bench', '--disable-console-intercept'];
runOrExit('npx', 'vitest', 'run', ...args);
