import regular from '@fontsource/barlow/files/barlow-latin-400-normal.woff2?url';
import medium from '@fontsource/barlow/files/barlow-latin-500-normal.woff2?url';
import regularVietnamese from '@fontsource/barlow/files/barlow-vietnamese-400-normal.woff2?url';
import mediumVietnamese from '@fontsource/barlow/files/barlow-vietnamese-500-normal.woff2?url';
import { currentLanguage } from '../strings/language.ts';

const latin = 'U+0000-00FF, U+2013-2014, U+2018-201A, U+201C-201E, U+2022, U+2026, U+20AC';
/** As in the stylesheet. */
const vietnamese =
  'U+0102-0103, U+0110-0111, U+0128-0129, U+0168-0169, U+01A0-01A1, U+01AF-01B0, U+0300-0301, U+0303, U+0309, U+0323, U+1EA0-1EF9, U+20AB';

const face = (file: string, weight: string, unicodeRange: string) =>
  new FontFace('Barlow', `url(${file})`, { weight, unicodeRange });

/**
 * DINPro is the host's, where it is installed; this font stands in for it. The stylesheet names only its bold
 * face, so that the others aren't fetched during the first frame. A new font lays out all texts again: that costs
 * least while the page still waits for its code.
 */
export async function loadFont() {
  const faces = [face(regular, '400', latin), face(medium, '500', latin)];
  if (currentLanguage.value.language === 'vi')
    faces.push(
      face(regularVietnamese, '400', vietnamese),
      face(mediumVietnamese, '500', vietnamese),
    );
  try {
    await Promise.all(faces.map(face => face.load()));
  } catch {
    return;
  }
  for (const face of faces) document.fonts.add(face);
  document.documentElement.dataset.hasFont = '';
}
