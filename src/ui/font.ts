import regular from '@fontsource/barlow/files/barlow-latin-400-normal.woff2?url';
import medium from '@fontsource/barlow/files/barlow-latin-500-normal.woff2?url';
import bold from '@fontsource/barlow/files/barlow-latin-700-normal.woff2?url';
import regularVietnamese from '@fontsource/barlow/files/barlow-vietnamese-400-normal.woff2?url';
import mediumVietnamese from '@fontsource/barlow/files/barlow-vietnamese-500-normal.woff2?url';
import boldVietnamese from '@fontsource/barlow/files/barlow-vietnamese-700-normal.woff2?url';
import { inTime } from '../platform/in-time.ts';
import { currentLanguage } from '../strings/language.ts';

const latin = 'U+0000-00FF, U+2013-2014, U+2018-201A, U+201C-201E, U+2022, U+2026, U+20AC';
const vietnamese =
  'U+0102-0103, U+0110-0111, U+0128-0129, U+0168-0169, U+01A0-01A1, U+01AF-01B0, U+0300-0301, U+0303, U+0309, U+0323, U+1EA0-1EF9, U+20AB';

const WEIGHTS = ['400', '500', '700'];
const faces = (files: string[], unicodeRange: string) =>
  files.map(
    (file, at) => new FontFace('Barlow', `url(${file})`, { weight: WEIGHTS[at]!, unicodeRange }),
  );

/**
 * Loads Barlow, for phones without DINPro, which is the host's font. All weights are put in place together, since
 * every font that arrives has the browser lay out all texts again. A stylesheet can't name them: browsers would
 * fetch them while they draw the first screen.
 */
export function loadFont() {
  inPlace = load();
}

let inPlace = Promise.resolve();

/**
 * Resolves once the font is in place. Texts drawn before that are laid out twice, and what stands below them may
 * move; but nobody waits for a font that is still far.
 */
export const fontInPlace = () => inTime(inPlace, 100).catch(() => {});

async function load() {
  const all = faces([regular, medium, bold], latin);
  if (currentLanguage.value.language === 'vi')
    all.push(...faces([regularVietnamese, mediumVietnamese, boldVietnamese], vietnamese));
  try {
    await Promise.all(all.map(face => face.load()));
  } catch {
    return;
  }
  for (const face of all) document.fonts.add(face);
}
