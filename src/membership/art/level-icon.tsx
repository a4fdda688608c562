import { tiers } from './tiers.ts';

/** The gem of a level with its number, for a line of text. */
export function LevelIcon({ level, size }: { level: number; size: number }) {
  const [bright, middle, deep] = tiers[level - 1]!.metal;
  const id = `level-icon-${level}`;
  return (
    <svg width={size} height={size} viewBox="0 0 24 24" role="img" aria-label={`LV${level}`}>
      <linearGradient id={id} x1="0" y1="0" x2="1" y2="1">
        <stop stop-color={bright} />
        <stop offset="1" stop-color={deep} />
      </linearGradient>
      <path
        d="M12 1.500 21.100 6.750v10.500L12 22.500 2.900 17.250V6.750z"
        fill={`url(#${id})`}
        stroke={middle}
        stroke-linejoin="round"
      />
      <path d="M12 4 19 8v8l-7 4-7-4V8z" fill="none" stroke="#fff" stroke-opacity=".45" />
      <text x="12" y="16.200" fill="#fff" font-size="12" font-weight="700" text-anchor="middle">
        {level}
      </text>
    </svg>
  );
}
