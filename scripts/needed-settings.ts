import { readFileSync } from 'node:fs';
import { loadEnv, type Plugin } from 'vite';

/** Ends a production build that lacks a setting of `.env.example`, and names it. */
export const neededSettings = (): Plugin => ({
  name: 'needed-settings',
  apply: 'build',
  configResolved({ mode, root, logger }) {
    if (mode !== 'production' && mode !== 'developer') return;
    const given = loadEnv(mode, root, 'CORVAN_');
    const names = readFileSync(`${root}/.env.example`, 'utf8').match(/^CORVAN_\w+/gm) ?? [];
    const missing = names.filter(name => !given[name]);
    if (!missing.length) return;
    logger.error(`Settings without a value (see .env.example): ${missing.join(', ')}`);
    process.exit(1);
  },
});
