import { t } from '../../../strings/text.ts';
import { singleCheckBox, warning } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { getMediumTextStyle } from '../../form/text-styles.ts';
import type { KeyOf } from '../../model/answers.ts';
import { isQVLX, isQVNZ, isQVSG } from '../../model/license.ts';
import { customerInfo } from '../../model/loaded/customer-info-model.ts';
import { getFormField, saveFormField, trimmed } from '../../model/oa-model.ts';
import { display, isIdType, option } from '../../model/option-values.ts';
import { asks } from '../../model/questions.ts';
import { mainlandAddress, notOnCard } from '../../sections/address/mainland.ts';
import { addressText, cityStateAndPostcode, postcode } from '../../sections/address/plain.ts';

const ELSEWHERE = 'chinese_home_address_no_same_id_card';
const SAME_AS_CARD = 'oversea2_sg_address_same_as_id_card';

const livesInChina = () => customerInfo.country === 'CHN' && customerInfo.liveCountry === 'CHN';

/** The form in which the applicant may correct the address; null if it can't be corrected. */
export function correctable(): 'mainland' | 'overseas' | null {
  if (isQVNZ() && livesInChina()) return 'mainland';
  const { idType, sameResidenceAddress } = customerInfo;
  const hasCard = isIdType(idType, 'national_ids') && sameResidenceAddress !== null;
  return asks('pictures of the document') && hasCard ? 'overseas' : null;
}

/** Whether the home address is another than that on the mainland identity card. */
export const livesElsewhere = () => !livesInChina() || (getFormField(ELSEWHERE) ?? true);
/** Whether the server will ask for a proof of this address. */
export const needsProof = () => livesElsewhere() || getFormField(SAME_AS_CARD) === false;

/**
 * Whether the applicant has ticked "same address as on the identity card". A tick that came from the server
 * doesn't count until they tap the box themselves.
 */
export const isSaidToBeOnCard = (isToggled: boolean) =>
  correctable() === 'overseas' &&
  getFormField(SAME_AS_CARD) === true &&
  (isToggled || customerInfo.sameResidenceAddress !== 1);

/** Fills in the server's address. What the applicant has corrected stays until the server has another one. */
export function fillAddress() {
  const { homeState, homeCity, homeDistrict, homeDetail, sameResidenceAddress, data } =
    customerInfo;
  const postal = typeof data.home_postal === 'string' ? data.home_postal : null;
  const held = [homeState, homeCity, homeDistrict, homeDetail, postal, sameResidenceAddress];
  const source = JSON.stringify(held);
  if (getFormField('corrected_address_source') === source) return;
  saveFormField('corrected_address_source', source);

  const isSame = sameResidenceAddress === 1;
  if (livesInChina()) {
    if (homeDetail !== null) saveFormField('chinese_home_address_detail1', homeDetail);
    // some cities have no districts
    if (homeState && homeCity && homeDistrict !== null) {
      const area = [homeState, homeCity, homeDistrict].join(' ');
      saveFormField('chinese_home_address1', option(area));
    }
    saveFormField(ELSEWHERE, !isSame);
  }
  if (correctable() === 'overseas') {
    saveFormField(SAME_AS_CARD, isSame);
    saveFormField('oversea2_state', homeState);
    saveFormField('oversea2_city', homeCity);
    saveFormField('oversea2_address_detail', homeDetail);
    saveFormField('oversea2_zip_code', postal);
  }
}

export function addressItems(onSame: (isSame: boolean) => void): FormItem[] {
  const kind = correctable();
  if (kind === 'mainland') return mainlandItems();
  return kind === 'overseas' ? overseasItems(onSame) : [];
}

const mainlandItems = () =>
  shown(
    [true, () => mainlandAddress('chinese_home_address1', 'chinese_home_address_detail1')],
    [true, () => notOnCard(livesElsewhere())],
    [livesElsewhere(), () => warning(t('oaCredProofAddressNoSameTips'))],
  );

const overseasItems = (onChanged: (isSame: boolean) => void) => [
  addressText([
    'oversea2_address_detail',
    isQVLX() ? 'residenceAddressIdn' : 'oaDetailAddress',
    'oaPleaseInputDetailAddress',
  ]),
  ...(isQVSG() && customerInfo.liveCountry !== 'SGP'
    ? cityStateAndPostcode()
    : [postcode('oversea2_zip_code')]),
  singleCheckBox(SAME_AS_CARD, t('oaOverseaAddressSameAsIdCard'), {
    titleTextStyle: getMediumTextStyle('B2', 14),
    hintText: t('oaOverseaAddressNeedToUpload'),
    onChanged,
  }),
];

const text = (key: KeyOf<string>) => trimmed(getFormField(key));

/** The corrected address. The server keeps what is left out. */
export function addressChanges(): Record<string, unknown> {
  const modify_type = 'wrong_basic_profile';
  if (correctable() === 'overseas') {
    const state = text('oversea2_state');
    const city = text('oversea2_city');
    const isSame = getFormField(SAME_AS_CARD) === true;
    // QVLX shows neither city nor state: with a new street that isn't on the card, those of the old one are erased
    const isMoved =
      isQVLX() && !isSame && text('oversea2_address_detail') !== trimmed(customerInfo.homeDetail);
    return {
      modify_type,
      same_residence_addr: isSame ? 1 : 0,
      ...(state && { home_state: isMoved ? '' : state }),
      ...(city && { home_city: isMoved ? '' : city }),
      home_detail: text('oversea2_address_detail'),
      home_postal: text('oversea2_zip_code'),
    };
  }
  const area = display(getFormField('chinese_home_address1')).split(' ');
  const [home_state, home_city, home_district] = area;
  return {
    modify_type,
    same_residence_addr: !livesElsewhere() && isIdType(customerInfo.idType, 'domestic_ids') ? 1 : 0,
    ...(area.length === 3 && { home_state, home_city, home_district }),
    home_detail: text('chinese_home_address_detail1'),
  };
}
