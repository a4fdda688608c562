/**
 * The sample documents of the simulated camera, each with the height of a picture that is 900 wide.
 * Recognition knows them by these proportions, which outlast scaling and compression.
 */
export const samples = {
  'Identity card, front': 500,
  'Identity card, back': 515,
  'Temporary card, back': 530,
  'Permit, front': 545,
  'Permit, back': 560,
  'Travel permit, front': 575,
  'Travel permit, back': 590,
  'Driving licence, front': 605,
  'Driving licence, back': 620,
  Passport: 635,
  'Passport of another country': 650,
  'Bank card': 665,
  Letter: 680,
  'Blurred picture': 695,
};
export type Sample = keyof typeof samples;

/** How the camera takes them. */
export const photos = {
  Small: { pixels: 900 * 600, bytes: 0, isTurned: false },
  '12 megapixels, turned': { pixels: 12e6, bytes: 8e6, isTurned: true },
  '15 MB': { pixels: 12e6, bytes: 15e6, isTurned: false },
};
export type Photo = keyof typeof photos;
