import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';

const forms: [names: RegExp, form: RegExp, words: string][] = [
  [/_BODY_KEY$/, /^[\x21-\x7e]{16}$/, 'is not 16 ASCII characters'],
  [
    /_HOST$|_(MEDIA|AUSTRALIAN|HONG_KONG)_SITE$/,
    // the preview's back ends are simulated, without certificates
    /^(https:\/\/[\w.-]+(:\d+)?|http:\/\/[\w.-]+\.invalid)$/,
    'is not an https address without a path or a closing slash',
  ],
  [
    /_OAUTH_HOST$/,
    /^https?:\/\/(test-)?oauth/i,
    'does not begin with https://oauth or https://test-oauth: requests to it would go out unsigned',
  ],
];

/**
 * Keeps all but the settings that `.env.example` names out of the module's files, whatever else the environment holds.
 * Ends a production build whose settings lack a value or have a wrong form, and names them.
 */
export const checkSettings = (): Plugin => ({
  name: 'check-settings',
  configResolved({ command, mode, env, root, logger }) {
    const example = readFileSync(`${root}/.env.example`, 'utf8');
    const needed = example.match(/^CORVAN_\w+/gm) ?? [];
    const known = [...needed, ...(example.match(/(?<=^# )CORVAN_\w+/gm) ?? [])];
    for (const name of Object.keys(env))
      if (name.startsWith('CORVAN_') && !known.includes(name)) delete env[name];

    if (command === 'serve' || (mode !== 'production' && mode !== 'developer')) return;
    const faults = needed.filter(name => !env[name]).map(name => `${name} has no value`);
    for (const [name, value] of Object.entries(env))
      for (const [concerned, form, words] of forms)
        if (value && concerned.test(name) && !form.test(value)) faults.push(`${name} ${words}`);
    if (!faults.length) return;
    logger.error(`Settings to mend (.env.example tells each):\n  ${faults.join('\n  ')}`);
    process.exit(1);
  },
});
