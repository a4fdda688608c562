import { createHash } from 'node:crypto';
import type { Plugin } from 'vite';

const hashOf = (script: string) =>
  `'sha256-${createHash('sha256').update(script).digest('base64')}'`;

/** Writes the strictest content security policy under which the module works, for hosts that send one. */
export const contentPolicy = (): Plugin => ({
  name: 'content-policy',
  apply: 'build',
  enforce: 'post',
  generateBundle(_, bundle) {
    const page = bundle['index.html'];
    if (page?.type !== 'asset') return;
    const scripts = `${page.source}`.matchAll(/<script>(.*?)<\/script>/gs);
    const policy = [
      "default-src 'none'",
      `script-src 'self' ${Array.from(scripts, ([, script]) => hashOf(script!)).join(' ')}`,
      "style-src 'self'",
      // colours and alignment in the back ends' texts
      "style-src-attr 'unsafe-inline'",
      "font-src 'self'",
      "img-src 'self' https: data: blob:",
      'media-src https:',
      'connect-src https:',
      "base-uri 'none'",
      "form-action 'none'",
    ];
    this.emitFile({
      type: 'asset',
      fileName: 'content-security-policy.txt',
      source: policy.join('; '),
    });
  },
});
