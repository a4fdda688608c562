import styles from './badge.module.css';
import { tiers } from './tiers.ts';

const GEM = 'M0-15 13-7.5V7.5L0 15-13 7.5V-7.5Z';

/**
 * A tail feather, turned to the right by `degrees`. Its points are turned here: with a `transform` for each
 * feather, a browser spends a third of every frame of a swipe on them.
 */
function feather(degrees: number) {
  const [sin, cos] = [Math.sin, Math.cos].map(of => of((degrees * Math.PI) / 180)) as [
    number,
    number,
  ];
  const at = (x: number, y: number) =>
    `${(x * cos - y * sin).toFixed(1)} ${(x * sin + y * cos).toFixed(1)}`;
  return {
    blade: `M${at(0, -13)}C${at(-8.5, -20)} ${at(-8.5, -33)} ${at(0, -42)}C${at(8.5, -33)} ${at(8.5, -20)} ${at(0, -13)}Z`,
    rib: `M${at(0, -15)}L${at(0, -28)}`,
    eye: `M${at(0, -32)}h0`,
  };
}

const tail = (level: number) =>
  Array.from({ length: level }, (_, index) =>
    feather((index - (level - 1) / 2) * (level < 6 ? 26 : 21)),
  );

/** The SVG of a gem with a tail feather for each level. If it is lit, a band of light crosses it once. */
export function badge(level: number, isLit = false): string {
  const [bright, middle, deep] = tiers[level - 1]!.metal;
  const id = `badge-${level}`;
  const feathers = tail(level);
  const all = (part: 'blade' | 'rib' | 'eye') => feathers.map(each => each[part]).join('');
  const blades = all('blade');
  const eyes = all('eye');
  const light = `
    <clipPath id="${id}-shape"><path d="${GEM}${blades}"/></clipPath>
    <g clip-path="url(#${id}-shape)"><g transform="rotate(-45)">
      <path class="${styles.light}" d="M-70-15H70V15H-70z" fill="#fff" fill-opacity=".6"/>
    </g></g>`;
  return `<svg viewBox="-46 -46 92 66" stroke-linecap="round">
    <radialGradient id="${id}-tail" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="42">
      <stop offset=".3" stop-color="${deep}"/>
      <stop offset="1" stop-color="${bright}"/>
    </radialGradient>
    <linearGradient id="${id}-gem" x1="0" y1="0" x2="1" y2="1">
      <stop stop-color="#fff"/>
      <stop offset=".45" stop-color="${bright}"/>
      <stop offset="1" stop-color="${middle}"/>
    </linearGradient>
    <path d="${blades}" fill="url(#${id}-tail)" stroke="#fff" stroke-opacity=".5"/>
    <path d="${all('rib')}" stroke="#fff" stroke-opacity=".6"/>
    <path d="${eyes}" stroke="#fff" stroke-opacity=".85" stroke-width="6"/>
    <path d="${eyes}" stroke="${deep}" stroke-width="3.2"/>
    <path d="${GEM}" fill="url(#${id}-gem)" stroke="${deep}" stroke-width="1.5"/>
    <path d="M0-15V0M13-7.5 0 0-13-7.5M0 0V15" fill="none" stroke="#fff" stroke-opacity=".55"/>
    ${isLit ? light : ''}
  </svg>`;
}
