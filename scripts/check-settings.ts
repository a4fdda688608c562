import { readFileSync } from 'node:fs';
import { loadEnv, type Plugin } from 'vite';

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

/** Ends a production build whose settings lack a value or have a wrong form, and names them. */
export const checkSettings = (): Plugin => ({
  name: 'check-settings',
  apply: 'build',
  configResolved({ mode, root, logger }) {
    if (mode !== 'production' && mode !== 'developer') return;
    const given = loadEnv(mode, root, 'CORVAN_');
    const names = readFileSync(`${root}/.env.example`, 'utf8').match(/^CORVAN_\w+/gm) ?? [];
    const faults = names.filter(name => !given[name]).map(name => `${name} has no value`);
    for (const [name, value] of Object.entries(given))
      for (const [concerned, form, words] of forms)
        if (value && concerned.test(name) && !form.test(value)) faults.push(`${name} ${words}`);
    if (!faults.length) return;
    logger.error(`Settings to mend (.env.example tells each):\n  ${faults.join('\n  ')}`);
    process.exit(1);
  },
});
