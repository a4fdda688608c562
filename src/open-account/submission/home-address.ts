import type { KeyOf } from '../model/answers.ts';
import { getFormField } from '../model/oa-model.ts';
import { display } from '../model/option-values.ts';
import { session } from '../model/session.ts';
import { getChineseHomeAddress, getChineseHomeAddressDetail } from '../model/store-rules.ts';
import { type Applicant, field, server, when } from './applicant.ts';

interface Parts {
  state?: string | null;
  city?: string | null;
  district?: string | null;
  detail?: string | null;
}

/** "Province city district", or nothing that can be used. */
function mainland(address: string, detail: string | null): Parts {
  const parts = address.split(' ');
  const [state, city, district] = parts.length === 3 ? parts : [];
  return { state, city, district, detail } as Parts;
}

function partsOf({ isAllChina, isMyInfo, addressType }: Applicant): Parts {
  if (isAllChina) return mainland(getChineseHomeAddress(), getChineseHomeAddressDetail());
  if (isMyInfo) {
    const detail = field('my_info_detail');
    if (session.isNullMyInfoAddress || session.isEpMyInfo)
      return { state: 'Singapore', city: 'Singapore', detail };
    return { state: field('my_info_state'), city: field('my_info_city'), detail };
  }
  switch (addressType) {
    case 'CHN':
      return mainland(
        display(getFormField('oversea2_cn_address')),
        field('oversea2_cn_address_detail'),
      );
    case 'AUS':
      return { city: field('oversea2_aus_district') };
    case 'NZL':
      return { city: field('oversea2_nzl_city'), district: field('oversea2_nzl_suburb') };
    default:
      return {
        state: field('oversea2_state'),
        city: field('oversea2_city'),
        detail: field('oversea2_address_detail'),
      };
  }
}

const postcodeFields: Record<string, KeyOf<string>> = {
  AUS: 'oversea2_aus_zip_code',
  NZL: 'oversea2_nzl_zip_code',
};

/** Two countries give the street in its parts. */
function street(addressType: string | null) {
  if (addressType !== 'AUS' && addressType !== 'NZL') return {};
  const isAustralia = addressType === 'AUS';
  const prefix = isAustralia ? 'oversea2_aus' : 'oversea2_nzl';
  const type = isAustralia ? server('oversea2_aus_street_type') : field('oversea2_nzl_street_type');
  const given = {
    home_state_code: isAustralia ? server('oversea2_aus_state') : null,
    home_street_type: type,
    home_street_name: field(`${prefix}_street`),
    home_street_number: field(`${prefix}_street_no`),
    home_unit_number: field(`${prefix}_address_no`),
  };
  return Object.fromEntries(Object.entries(given).filter(([, value]) => value !== null));
}

export function homeAddress(applicant: Applicant) {
  const { isMyInfo, isAllChina, livesInChina, livesInNewZealand, addressType } = applicant;
  const { state, city, district, detail } = partsOf(applicant);
  const postcode = field(
    isMyInfo ? 'my_info_zip_code' : (postcodeFields[addressType ?? ''] ?? 'oversea2_zip_code'),
  );
  return {
    home_address_type: addressType,
    ...when(state, () => ({ home_state: state })),
    ...when(city, () => ({ home_city: city })),
    ...when(livesInChina || livesInNewZealand, () => ({ home_district: district ?? '' })),
    ...when(detail, () => ({ home_detail: detail })),
    ...when(!isAllChina && postcode !== null, () => ({ home_postal: postcode })),
    ...street(addressType),
  };
}
