/** Drawn in place of the photographs that a real shop would send. */
const shapes = {
  voucher:
    '<path d="M38 30h92a4 4 0 0 1 4 4v10a7 7 0 0 0 0 14v10a4 4 0 0 1-4 4H38a4 4 0 0 1-4-4V58a7 7 0 0 0 0-14V34a4 4 0 0 1 4-4z" fill="#fff"/><path d="M66 34v34" stroke="INK" stroke-width="2" stroke-dasharray="3 4"/>',
  book: '<path d="M84 32c-10-6-22-7-32-5v44c10-2 22-1 32 5 10-6 22-7 32-5V27c-10-2-22-1-32 5z" fill="#fff"/><path d="M84 32v44" stroke="INK" stroke-width="2"/>',
  mug: '<path d="M58 32h42v30a12 12 0 0 1-12 12H70a12 12 0 0 1-12-12z" fill="#fff"/><path d="M100 40h6a9 9 0 0 1 0 18h-6" fill="none" stroke="#fff" stroke-width="5"/><path d="M72 25v-8M84 25v-8" stroke="#fff" stroke-width="3" stroke-linecap="round"/>',
  headphones:
    '<path d="M56 58V50a28 28 0 0 1 56 0v8" fill="none" stroke="#fff" stroke-width="6"/><rect x="49" y="53" width="15" height="24" rx="6" fill="#fff"/><rect x="104" y="53" width="15" height="24" rx="6" fill="#fff"/>',
  frame:
    '<circle cx="84" cy="50" r="28" fill="none" stroke="#fff" stroke-width="6"/><circle cx="84" cy="44" r="9" fill="#fff"/><path d="M66 66a18 18 0 0 1 36 0" fill="#fff"/><path d="m84 12 4 7 8 1-6 6 2 8-8-4-8 4 2-8-6-6 8-1z" fill="INK"/>',
  chart:
    '<path d="M40 72 66 48l16 12 34-34" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/><path d="M102 24h16v16" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>',
  speech:
    '<path d="M46 28h54a8 8 0 0 1 8 8v22a8 8 0 0 1-8 8H74L60 78V66H46a8 8 0 0 1-8-8V36a8 8 0 0 1 8-8z" fill="#fff"/><path d="M54 42h38M54 52h24" stroke="INK" stroke-width="4" stroke-linecap="round"/>',
};

/**
 * The type follows the keys of `shapes`, so a drawing added there can be asked for at once, and a
 * misspelt name fails to compile instead of drawing "undefined".
 */
type Shape = keyof typeof shapes;

/** `place` moves the shape out of the way of what the screen writes on the picture. */
export function picture(shape: Shape, from: string, to: string, place = ''): string {
  // The gradient runs from the top left corner to the bottom right. INK in a drawing becomes the
  // end colour, so details on the white shape match the background. An empty `place` leaves the
  // shape in the middle. The tiles' 'translate(62 32) scale(.68)' takes the point 84,50 to about
  // 119,66, towards the lower right, while the background stays put.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="168" height="101" viewBox="0 0 168 101"><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><path d="M0 0h168v101H0z" fill="url(#g)"/><circle cx="150" cy="8" r="46" fill="#fff" opacity=".12"/><circle cx="14" cy="98" r="34" fill="#fff" opacity=".1"/><g transform="${place}">${shapes[shape].replaceAll('INK', to)}</g></svg>`;
  // The escaping is needed because "#" in a colour or in url(#g) would otherwise begin the
  // fragment of the address and cut the picture short.
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}

/** For the tiles of the community. */
export const tilePicture = (shape: Shape, from: string, to: string) =>
  picture(shape, from, to, 'translate(62 32) scale(.68)');
