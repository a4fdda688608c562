import { isCorvanTradeLite } from '../../common/common-model.ts';
import { wordConnector } from '../../strings/language.ts';
import { t } from '../../strings/text.ts';
import { isQVNZ } from '../model/license.ts';
import { location } from '../model/loaded/location-model.ts';

/** The country that the phone is in. Only QVNZ's applicants see it. */
export const whereabouts = (): string | null =>
  !isCorvanTradeLite.value && location.country && isQVNZ()
    ? [t('getLocation'), location.country].join(wordConnector.value)
    : null;
