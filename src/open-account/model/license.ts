/** The licensed entities, by the code in the field "license". */
const is = (code: string) => (license: unknown) =>
  typeof license === 'string' && license.toUpperCase() === code;

export const isQVHK = is('QVHK');
export const isQVSG = is('QVSG');
export const isQVAU = is('QVAU');
/** The first New Zealand entity. */
export const isQVNZ = is('QVNZ');
/** The second New Zealand entity. */
export const isTUVO = is('QVTUVO');
/** Takes applicants from several countries. */
export const isQVLX = is('QVLX');
/** Their identity documents are read by recognition. */
export const isOcr = (license: unknown) => isQVSG(license) || isQVLX(license) || isQVHK(license);
