import regular from '@fontsource/barlow/files/barlow-latin-400-normal.woff2?url';
import medium from '@fontsource/barlow/files/barlow-latin-500-normal.woff2?url';
import bold from '@fontsource/barlow/files/barlow-latin-700-normal.woff2?url';
import regularVietnamese from '@fontsource/barlow/files/barlow-vietnamese-400-normal.woff2?url';
import mediumVietnamese from '@fontsource/barlow/files/barlow-vietnamese-500-normal.woff2?url';
import boldVietnamese from '@fontsource/barlow/files/barlow-vietnamese-700-normal.woff2?url';
import { inTime } from '../platform/in-time.ts';
import { currentLanguage } from '../strings/language.ts';
import type { LanguageCode } from '../strings/tables.ts';

interface Letters {
  /** For the weights 400, 500 and 700. */
  files: string[];
  unicodeRange: string;
}

const latin: Letters = {
  files: [regular, medium, bold],
  unicodeRange: 'U+0000-00FF, U+2013-2014, U+2018-201A, U+201C-201E, U+2022, U+2026, U+20AC',
};
const vietnamese: Letters = {
  files: [regularVietnamese, mediumVietnamese, boldVietnamese],
  unicodeRange:
    'U+0102-0103, U+0110-0111, U+0128-0129, U+0168-0169, U+01A0-01A1, U+01AF-01B0, U+0300-0301, U+0303, U+0309, U+0323, U+1EA0-1EF9, U+20AB',
};

/** The letters that each language needs beside the Latin ones. Barlow has no Chinese or Thai characters. */
const ownLetters: Record<string, Letters | null> = {
  en: null,
  zh: null,
  id: null,
  th: null,
  vi: vietnamese,
  es: null,
  pt: null,
} satisfies Record<LanguageCode, Letters | null>;

const WEIGHTS = ['400', '500', '700'];
const facesOf = ({ files, unicodeRange }: Letters) =>
  files.map(
    (file, at) => new FontFace('Barlow', `url(${file})`, { weight: WEIGHTS[at]!, unicodeRange }),
  );

/** Resolves when the font is in place or can't be loaded. */
let inPlace = Promise.resolve();

/**
 * Loads Barlow, for phones without DINPro, which is the host's font. All weights are put in place together, since
 * every font that arrives has the browser lay out all texts again. A stylesheet can't name them: browsers would
 * fetch them while they draw the first screen.
 */
export function loadFont() {
  inPlace = load();
}

/**
 * Waits a moment for the font. Texts that are drawn before it has come are laid out twice, and what stands below them
 * may move.
 */
export const waitForFont = () => inTime(inPlace, 100).catch(() => {});

async function load() {
  const own = ownLetters[currentLanguage.value.language];
  const all = [latin, own].flatMap(letters => (letters ? facesOf(letters) : []));
  try {
    await Promise.all(all.map(face => face.load()));
  } catch {
    return;
  }
  for (const face of all) document.fonts.add(face);
}
