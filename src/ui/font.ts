import regular from '@fontsource/barlow/files/barlow-latin-400-normal.woff2?url';
import medium from '@fontsource/barlow/files/barlow-latin-500-normal.woff2?url';

const unicodeRange = 'U+0000-00FF, U+2013-2014, U+2018-201A, U+201C-201E, U+2022, U+2026, U+20AC';

/**
 * DINPro is the host's, where it is installed; this font stands in for it. The stylesheet names only its bold
 * face: the others would be asked for in the midst of the first frame.
 */
export async function loadFont() {
  const faces = Object.entries({ 400: regular, 500: medium }).map(
    ([weight, file]) => new FontFace('Barlow', `url(${file})`, { weight, unicodeRange }),
  );
  try {
    await Promise.all(faces.map(face => face.load()));
  } catch {
    return;
  }
  for (const face of faces) document.fonts.add(face);
  document.documentElement.dataset.hasFont = '';
}
