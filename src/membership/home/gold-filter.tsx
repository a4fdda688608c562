/**
 * Paints an image's shape in the theme's gold, bright above and deep below. It works on images from any
 * server, where a mask would need that server's permission.
 */
export const GoldFilter = ({ id }: { id: string }) => (
  <svg width="0" height="0" style={{ position: 'absolute' }} aria-hidden="true">
    <filter
      id={id}
      x="-.5"
      y="-.5"
      width="2"
      height="2"
      primitiveUnits="objectBoundingBox"
      color-interpolation-filters="sRGB"
    >
      <feFlood style={{ floodColor: 'var(--level-info-score-from)' }} result="bright" />
      <feFlood
        y=".5"
        height="1"
        style={{ floodColor: 'var(--level-info-score-end)' }}
        result="deep"
      />
      <feMerge>
        <feMergeNode in="bright" />
        <feMergeNode in="deep" />
      </feMerge>
      <feGaussianBlur stdDeviation="0 .2" />
      <feComposite in2="SourceAlpha" operator="in" />
    </filter>
  </svg>
);
