import { codeOf } from '../model/country-rules.ts';
import { combinedHomeDetail } from '../model/hk-home-address.ts';
import { getChineseHomeAddress, getChineseHomeAddressDetail } from '../model/home-address.ts';
import { isQVHK } from '../model/license.ts';
import { getFormField } from '../model/oa-model.ts';
import { display } from '../model/option-values.ts';
import { session } from '../model/session.ts';
import { type Applicant, server, when } from './applicant.ts';

interface Parts {
  state?: string | null;
  city?: string | null;
  district?: string | null;
  detail?: string | null;
  postcode?: string | null;
  street?: ReturnType<typeof streetOf>;
}

/** Splits "province city district". Any other text is unusable. */
function mainland(address: string, detail: string | null): Parts {
  const parts = address.split(' ');
  const [state, city, district] = parts.length === 3 ? parts : [];
  return { state, city, district, detail } as Parts;
}

/** Australia and New Zealand give the street in its parts. */
const streetOf = (country: 'aus' | 'nzl', type: unknown, stateCode: unknown = null) => ({
  home_state_code: stateCode,
  home_street_type: type,
  home_street_name: getFormField(`oversea2_${country}_street`),
  home_street_number: getFormField(`oversea2_${country}_street_no`),
  home_unit_number: getFormField(`oversea2_${country}_address_no`),
});

/** The home address. The tax forms show it, and the submission sends the same. */
function partsOf({ isMainland, isFourCountryChina, isMyInfo, addressType }: Applicant): Parts {
  if (isMainland && isFourCountryChina)
    return mainland(getChineseHomeAddress(), getChineseHomeAddressDetail());
  if (isMyInfo) {
    const isTyped = session.isNullMyInfoAddress || session.isEpMyInfo;
    return {
      state: isTyped ? 'Singapore' : getFormField('my_info_state'),
      city: isTyped ? 'Singapore' : getFormField('my_info_city'),
      detail: getFormField('my_info_detail'),
      postcode: getFormField('my_info_zip_code'),
    };
  }
  switch (addressType) {
    case 'CHN':
      return {
        ...mainland(
          display(getFormField('oversea2_cn_address')),
          getFormField('oversea2_cn_address_detail'),
        ),
        postcode: getFormField('oversea2_zip_code'),
      };
    case 'AUS':
      return {
        city: getFormField('oversea2_aus_district'),
        postcode: getFormField('oversea2_aus_zip_code'),
        street: streetOf('aus', server('oversea2_aus_street_type'), server('oversea2_aus_state')),
      };
    case 'NZL':
      return {
        city: getFormField('oversea2_nzl_city'),
        district: getFormField('oversea2_nzl_suburb'),
        postcode: getFormField('oversea2_nzl_zip_code'),
        street: streetOf('nzl', getFormField('oversea2_nzl_street_type')),
      };
    default:
      return {
        state: getFormField('oversea2_state'),
        city: getFormField('oversea2_city'),
        detail: getFormField('oversea2_address_detail'),
        postcode: getFormField('oversea2_zip_code'),
      };
  }
}

export function homeAddress(applicant: Applicant) {
  const { livesInChina, livesInNewZealand, addressType } = applicant;
  const { state, city, district, detail, postcode, street = {} } = partsOf(applicant);
  return {
    home_address_type: addressType,
    ...when(state, () => ({ home_state: state })),
    ...when(city, () => ({ home_city: city })),
    ...when(livesInChina || livesInNewZealand, () => ({ home_district: district ?? '' })),
    ...when(detail, () => ({ home_detail: detail })),
    ...when(postcode != null, () => ({ home_postal: postcode })),
    ...Object.fromEntries(Object.entries(street).filter(([, value]) => value !== null)),
  };
}

const joined = (...parts: unknown[]) => parts.filter(Boolean).join(' ');

/** The home address to read: the part of the country, and the rest. */
export function writtenAddress(applicant: Applicant): [region: string, detail: string] {
  if (isQVHK() && codeOf('live_country') === 'HKG') return ['', combinedHomeDetail()];
  const { state, city, district, detail, street } = partsOf(applicant);
  const stateName = street?.home_state_code ? display(getFormField('oversea2_aus_state')) : state;
  return [
    joined(stateName, city, district),
    joined(
      detail,
      street?.home_unit_number,
      street?.home_street_number,
      street?.home_street_name,
      street?.home_street_type,
    ),
  ];
}
