import type { CSSProperties } from 'preact';

/** A colour of the account opening's palette, or 'warning' or 'link'. */
type Colour = `A${1 | 2 | 3 | 4 | 5}` | `B${1 | 2 | 3 | 4 | 5 | 6 | 7}` | 'warning' | 'link';

export const colorOf = (colour: Colour): string =>
  `var(--${{ warning: 'b9', link: 'b5' }[colour as string] ?? colour.toLowerCase()})`;

interface More {
  /** Ratio of the line's height to the size. */
  height?: number;
  fontWeight?: number;
}

/** Styles that steps pass to their items. The default looks are in the items' style sheets. */
export const getRegularTextStyle = (
  colour: Colour,
  fontSize: number,
  { height, fontWeight = 400 }: More = {},
): CSSProperties => ({
  color: colorOf(colour),
  fontSize: `${fontSize}px`,
  fontWeight,
  ...(height && { lineHeight: height }),
});

/** Bold, whatever the name says, and in any colour. */
export const getMediumTextStyle = (colour: Colour, fontSize: number, more?: More) =>
  getRegularTextStyle(colour, fontSize, { ...more, fontWeight: 700 });

export const subtitleTextStyle = getMediumTextStyle('B1', 16);

export const getBoldTextStyle = (fontSize: number, more?: More) =>
  getMediumTextStyle('B1', fontSize, more);
