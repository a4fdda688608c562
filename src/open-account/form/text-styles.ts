import './form-theme.css';
import type { CSSProperties } from 'preact';

type PaletteKey =
  `A${1 | 2 | 3 | 4 | 5}` | `B${1 | 2 | 3 | 4 | 5 | 6 | 7}` | 'Tint' | 'warning' | 'link';

const named: Partial<Record<PaletteKey, string>> = {
  warning: 'var(--form-warning)',
  link: 'var(--form-link)',
};

/** A colour of the account opening's palette, for styles that pages hand to their items. */
export const colorOf = (key: PaletteKey): string => named[key] ?? `var(--oa-${key.toLowerCase()})`;

interface More {
  /** Ratio of the line's height to the size. */
  height?: number;
  fontWeight?: number;
}

export const getRegularTextStyle = (
  color: PaletteKey,
  fontSize: number,
  { height, fontWeight = 400 }: More = {},
): CSSProperties => ({
  color: colorOf(color),
  fontSize: `${fontSize}px`,
  fontWeight,
  ...(height && { lineHeight: height }),
});

/** As heavy as bold, in any colour. */
export const getMediumTextStyle = (color: PaletteKey, fontSize: number, more?: More) =>
  getRegularTextStyle(color, fontSize, { ...more, fontWeight: 700 });

export const getBoldTextStyle = (fontSize: number, more?: More) =>
  getMediumTextStyle('B1', fontSize, more);
