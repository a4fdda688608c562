import { installPackages, runOrExit } from './prepare.mjs';

installPackages();
const args = ['--mode', 'preview', '--project', 'unit', ...process.argv.slice(2)];
runOrExit('npx', 'vitest', 'run', ...args);
