interface Size {
  width: number;
  height: number;
}

/** Between the tip and the middle of its target. */
const OFFSET = 24;
/** Between the tip and the edges of the screen. */
const MARGIN = 10;

/**
 * Where a tip stands for a target point: above it, or below where only that fits; centred on the point,
 * moved inward from the edges of the screen, which begins at `top`.
 */
export function placeTip(
  point: { x: number; y: number },
  tip: Size,
  screen: Size & { top: number },
) {
  const highest = screen.top + MARGIN;
  const fitsAbove = point.y - OFFSET - tip.height >= highest;
  const fitsBelow = point.y + OFFSET + tip.height <= screen.height - MARGIN;
  const below = !fitsAbove && fitsBelow;
  const room = screen.width - tip.width;
  return {
    below,
    top: below
      ? Math.min(point.y + OFFSET, screen.height - MARGIN)
      : Math.max(point.y - OFFSET - tip.height, highest),
    left:
      room < 2 * MARGIN
        ? room / 2
        : Math.min(Math.max(point.x - tip.width / 2, MARGIN), room - MARGIN),
  };
}
