import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Plugin } from 'vite';

const licence = createRequire(import.meta.url).resolve('@fontsource/barlow/LICENSE');

/** The font may only be handed on together with its licence. */
export const fontLicence = (): Plugin => ({
  name: 'font-licence',
  apply: 'build',
  generateBundle() {
    const source = readFileSync(licence, 'utf8');
    this.emitFile({ type: 'asset', fileName: 'assets/barlow-licence.txt', source });
  },
});
