import { tiers } from './tiers.ts';

/** Fine lines that spread from the lower left corner like an opened wing. */
const wing = Array.from({ length: 13 }, (_, at) => {
  const rise = at * 17;
  return `M-20 ${232 - at * 2}C70 ${226 - rise * 0.45} ${150 + at * 3} ${205 - rise * 0.9} ${310} ${150 - rise}`;
}).join('');

/** The SVG that lies behind a card's text. */
export function cardBackground(level: number): string {
  const { card, metal, isDark } = tiers[level - 1]!;
  const id = `card-${level}`;
  const glow = isDark ? metal[1] : '#fff';
  return `<svg viewBox="0 0 286 210" preserveAspectRatio="xMidYMid slice">
    <linearGradient id="${id}-ground" x1="0" y1="0" x2="1" y2="1">
      ${card.map((colour, at) => `<stop offset="${at / 2}" stop-color="${colour}"/>`).join('')}
    </linearGradient>
    <radialGradient id="${id}-glow" cx=".8" cy=".25" r=".6">
      <stop stop-color="${glow}" stop-opacity="${isDark ? 0.28 : 0.85}"/>
      <stop offset="1" stop-color="${glow}" stop-opacity="0"/>
    </radialGradient>
    <linearGradient id="${id}-wing">
      <stop stop-color="${metal[1]}" stop-opacity="0"/>
      <stop offset="1" stop-color="${metal[1]}" stop-opacity="${isDark ? 0.5 : 0.42}"/>
    </linearGradient>
    <path fill="url(#${id}-ground)" d="M0 0H286V210H0z"/>
    <path fill="url(#${id}-glow)" d="M0 0H286V210H0z"/>
    <path d="${wing}" fill="none" stroke="url(#${id}-wing)" stroke-width=".8"/>
  </svg>`;
}
