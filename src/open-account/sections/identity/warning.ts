import { hint } from '../../form/builders.ts';
import { getMediumTextStyle } from '../../form/text-styles.ts';

/** A hint that must not be overlooked. */
export const warning = (text: string) =>
  hint(text, { highlight: true, titleStyle: getMediumTextStyle('warning', 13) });
