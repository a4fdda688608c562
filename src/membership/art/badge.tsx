/*
 * Draws a badge as inline SVG, coloured by the metal of its tier. One upright feather is rotated
 * about the origin, the gem's centre, once for each level. When lit, the same outlines are used
 * again as a clip, so that the moving band shows on the badge's shape alone.
 */
import styles from './badge.module.css';
import { tiers } from './tiers.ts';

const FEATHER = 'M0-13C-8.500-20-8.500-33 0-42C8.500-33 8.500-20 0-13Z';
/**
 * Reaches up to -15 while feathers start at -13, so the gem, drawn after them, covers their roots.
 */
const GEM = 'M0-15 13-7.500V7.500L0 15-13 7.500V-7.500Z';

/** The angles of a tail that gains a feather with each level. */
const angles = (level: number) =>
  Array.from({ length: level }, (_, at) => (at - (level - 1) / 2) * (level < 6 ? 26 : 21));

interface BadgeProps {
  /**
   * Starts at 1, as `tiers` is read at `level - 1`. Level 3 gives angles -26, 0 and 26; from 6 on
   * the step is 21, so six feathers span -52.5 to 52.5.
   */
  level: number;
  /**
   * The height follows from the view box: 92 wide gives 66 high.
   */
  width: number;
  /** A band of light crosses it once. */
  isLit?: boolean;
}

/** A gem with a tail feather for each level. */
export function Badge({ level, width, isLit = false }: BadgeProps) {
  const [bright, middle, deep] = tiers[level - 1]!.metal;
  // Badges of the same level on a page share these ids, so what they define must depend on the
  // level alone.
  const id = `badge-${level}`;
  return (
    <svg width={width} viewBox="-46 -46 92 66" aria-hidden="true">
      <defs>
        <linearGradient id={`${id}-feather`} x1="0" y1="0" x2="0" y2="1">
          <stop stop-color={bright} />
          <stop offset="1" stop-color={deep} />
        </linearGradient>
        <linearGradient id={`${id}-gem`} x1="0" y1="0" x2="1" y2="1">
          <stop stop-color="#fff" />
          <stop offset=".45" stop-color={bright} />
          <stop offset="1" stop-color={middle} />
        </linearGradient>
      </defs>
      {angles(level).map(angle => (
        <g key={angle} transform={`rotate(${angle})`}>
          <path d={FEATHER} fill={`url(#${id}-feather)`} stroke="#fff" stroke-opacity=".5" />
          <path d="M0-15V-28" stroke="#fff" stroke-opacity=".6" stroke-linecap="round" />
          <circle cy="-32" r="3" fill="#fff" fill-opacity=".85" />
          <circle cy="-32" r="1.600" fill={deep} />
        </g>
      ))}
      <path d={GEM} fill={`url(#${id}-gem)`} stroke={deep} stroke-width="1.500" />
      <path
        d="M0-15V0M13-7.500 0 0-13-7.500M0 0V15"
        stroke="#fff"
        stroke-opacity=".55"
        fill="none"
      />
      {isLit && (
        <>
          <clipPath id={`${id}-shape`}>
            <path d={GEM} />
            {angles(level).map(angle => (
              <path key={angle} d={FEATHER} transform={`rotate(${angle})`} />
            ))}
          </clipPath>
          <g clip-path={`url(#${id}-shape)`}>
            <g transform="rotate(-45)">
              <path class={styles.light} d="M-70-20H70V20H-70z" fill="#fff" fill-opacity=".6" />
            </g>
          </g>
        </>
      )}
    </svg>
  );
}
