import regular from '@fontsource/barlow/files/barlow-latin-400-normal.woff2?url';
import medium from '@fontsource/barlow/files/barlow-latin-500-normal.woff2?url';
import bold from '@fontsource/barlow/files/barlow-latin-700-normal.woff2?url';

const unicodeRange = 'U+0000-00FF, U+2013-2014, U+2018-201A, U+201C-201E, U+2022, U+2026, U+20AC';

/**
 * DINPro is the host's, where it is installed; this font stands in for it. Named in a stylesheet, it would
 * be asked for in the midst of the first frame.
 */
export function loadFont() {
  for (const [weight, file] of Object.entries({ 400: regular, 500: medium, 700: bold })) {
    const face = new FontFace('Barlow', `url(${file})`, { weight, unicodeRange, display: 'swap' });
    document.fonts.add(face);
    face.load().catch(() => {});
  }
}
