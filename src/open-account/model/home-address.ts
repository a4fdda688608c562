import { codeOf } from './country-rules.ts';
import { type Entity, getEntity, isQVLX } from './license.ts';
import { getFormField, saveFormField } from './oa-model.ts';
import { display } from './option-values.ts';

/** The countries whose addresses have a form of their own, by entity. */
const addressTypes: Partial<Record<Entity, string[]>> = {
  QVNZ: ['CHN', 'AUS', 'NZL'],
  QVSG: ['SGP', 'CHN', 'NZL', 'AUS'],
  QVAU: ['AUS'],
  QVTUVO: ['NZL'],
  QVHK: ['CHN', 'HKG'],
};

/** Chooses the form of the home address. */
export function updateAddressType() {
  const lives = codeOf('live_country') ?? '';
  const own = addressTypes[getEntity() ?? 'QVLX'];
  if (isQVLX()) saveFormField('home_address_type', 'SIMPLE2');
  else if (own) saveFormField('home_address_type', own.includes(lives) ? lives : 'COMMON');
}

const isHomeElsewhere = () => getFormField('chinese_home_address_no_same_id_card') === true;
/** The home address in mainland China: that of the identity card, unless the applicant lives elsewhere. */
export const getChineseHomeAddress = () =>
  display(getFormField(isHomeElsewhere() ? 'chinese_home_address1' : 'chinese_home_address'));
export const getChineseHomeAddressDetail = () =>
  getFormField(`chinese_home_address_detail${isHomeElsewhere() ? '1' : ''}`);
