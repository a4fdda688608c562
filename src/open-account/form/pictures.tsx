import type { ComponentChildren } from 'preact';

const stroke = (path: string, width = 1.5) => (
  <path
    d={path}
    fill="none"
    stroke="currentColor"
    stroke-width={width}
    stroke-linecap="round"
    stroke-linejoin="round"
  />
);
const tick = (colour = '#2c2e3b') => (
  <path
    d="m5.2 9.3 2.6 2.6 5-5.4"
    fill="none"
    stroke={colour}
    stroke-width="1.6"
    stroke-linecap="round"
    stroke-linejoin="round"
  />
);
const box = (fill: string, border: string, inside?: ComponentChildren) => (
  <>
    <rect x="1.75" y="1.75" width="14.5" height="14.5" rx="3" fill={fill} stroke={border} />
    {inside}
  </>
);
const ring = (fill: string, border: string, inside?: ComponentChildren) => (
  <>
    <circle cx="9" cy="9" r="7.25" fill={fill} stroke={border} />
    {inside}
  </>
);

/** Each on a square of 18 by 18, in the colour of the text around it unless it has its own. */
const pictures = {
  ic_base_arrow_right: stroke('m7 4 5 5-5 5'),
  ic_base_arrow_down: stroke('m4 7 5 5 5-5'),
  ic_base_arrow_up: stroke('m4 11 5-5 5 5'),
  ic_oa_arrow_right: stroke('m7 4 5 5-5 5'),
  ic_oa_add: stroke('M9 4.5v9M4.5 9h9M9 1.5a7.5 7.5 0 1 1 0 15 7.5 7.5 0 0 1 0-15'),
  ic_oa_camera: stroke(
    'M2 6.2a1.2 1.2 0 0 1 1.2-1.2h2.1L6.6 3h4.8l1.3 2h2.1A1.2 1.2 0 0 1 16 6.2v7.1a1.2 1.2 0 0 1-1.2 1.2H3.2A1.2 1.2 0 0 1 2 13.3zM9 7a2.6 2.6 0 1 1 0 5.2A2.6 2.6 0 0 1 9 7',
    1.3,
  ),
  ic_oa_primary_title_icon: stroke(
    'M9 2a7 7 0 1 1 0 14A7 7 0 0 1 9 2M6.9 7.3a2.1 2.1 0 1 1 3 1.9c-.6.3-.9.7-.9 1.3M9 12.9v.1',
    1.2,
  ),
  ic_oa_name_type_switch: stroke('M3.5 6.8h11L11.3 3.6M14.5 11.2h-11l3.2 3.2', 1.3),
  ic_oa_check_select: stroke('m3.5 9.4 3.8 3.8 7.2-8', 1.8),
  ic_oa_checkbox_normal: box('none', '#a6a9b6'),
  ic_oa_checkbox_select: box('#ffe100', '#ffe100', tick()),
  ic_oa_checkbox_disabled: box('#ebecf1', '#c2c3ce'),
  ic_oa_checkgroup_normal: ring('none', '#a6a9b6'),
  ic_oa_checkgroup_select: ring('#ffe100', '#ffe100', tick()),
} satisfies Record<string, ComponentChildren>;

export type PictureName = keyof typeof pictures;

interface PictureProps {
  name: PictureName;
  size?: number;
  class?: string | undefined;
}

/** A picture by its name. It only repeats what a text says, so it has none for assistive technology. */
export function Picture({ name, size = 18, class: own }: PictureProps) {
  return (
    <svg class={own} width={size} height={size} viewBox="0 0 18 18" aria-hidden="true">
      {pictures[name]}
    </svg>
  );
}
