import { installPackages, runOrExit } from './prepare.mjs';

installPackages();
runOrExit('npx', 'vite', 'build', ...process.argv.slice(2));
