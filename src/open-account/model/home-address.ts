import { codeOf } from './country-rules.ts';
import { type Entity, ofEntity } from './license.ts';
import { getFormField, saveFormField } from './oa-model.ts';
import { display } from './option-values.ts';

/** The forms of address: those of single countries by their code, then the one for all others. */
const addressForms: Record<Entity, readonly string[]> = {
  QVNZ: ['CHN', 'AUS', 'NZL', 'COMMON'],
  QVTUVO: ['NZL', 'COMMON'],
  QVAU: ['AUS', 'COMMON'],
  QVSG: ['SGP', 'CHN', 'NZL', 'AUS', 'COMMON'],
  QVLX: ['SIMPLE2'],
  QVHK: ['CHN', 'HKG', 'COMMON'],
};

/** Chooses the form of the home address. */
export function updateAddressType() {
  const forms = ofEntity(addressForms);
  const own = forms.find(form => form === codeOf('live_country'));
  saveFormField('home_address_type', own ?? forms.at(-1));
}

const isHomeElsewhere = () => getFormField('chinese_home_address_no_same_id_card') === true;
/** The home address in mainland China: that of the identity card, unless the applicant lives elsewhere. */
export const getChineseHomeAddress = () =>
  display(getFormField(isHomeElsewhere() ? 'chinese_home_address1' : 'chinese_home_address'));
export const getChineseHomeAddressDetail = () =>
  getFormField(`chinese_home_address_detail${isHomeElsewhere() ? '1' : ''}`);
