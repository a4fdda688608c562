import { webSite } from '../../../common/corvan-host.ts';
import { openWeb } from '../../../common/open-web.ts';
import { t } from '../../../strings/text.ts';
import { confirm, sentence } from '../../form/builders.ts';
import { getRegularTextStyle } from '../../form/text-styles.ts';
import { getFormField } from '../../model/oa-model.ts';
import { type AddressRow, addressText, joined, postcode } from './plain.ts';
import type { AddressInParts } from './whole-line.ts';

const rows: AddressRow[] = [
  ['oversea2_nzl_address_no', 'oaUnitNo'],
  ['oversea2_nzl_street_no', 'oaStreetNo', 'oaPleaseInputStreetNo'],
  ['oversea2_nzl_street', 'oaStreetName', 'oaPleaseInputStreetName'],
  ['oversea2_nzl_street_type', 'oaStreetType', 'oaPleaseInputStreetType', 'streetType'],
  ['oversea2_nzl_city', 'oaCity', 'oaPleaseInputCity'],
  ['oversea2_nzl_suburb', 'oaSuburb', 'oaPleaseInputSuburb'],
];

export const newZealand: AddressInParts = {
  line: 'oversea2_nzl_address',
  parts: () => [...rows.map(row => addressText(row)), postcode('oversea2_nzl_zip_code'), consent()],

  /** For example "5 12 Cuba Street, Te Aro, Wellington 6011". */
  inOneLine() {
    const part = (
      name: 'address_no' | 'street_no' | 'street' | 'street_type' | 'suburb' | 'city' | 'zip_code',
    ) => getFormField(`oversea2_nzl_${name}`);
    return joined(
      ', ',
      joined(' ', part('address_no'), part('street_no'), part('street'), part('street_type')),
      part('suburb'),
      joined(' ', part('city'), part('zip_code')),
    );
  },
};

/** To have the identity verified by outside services. */
const consent = () =>
  confirm('oa_oversea_address_checkbox', '', {
    // ticked again on every visit
    value: true,
    message: t('oaOverseaAddressCheckboxHint'),
    richTextSpans: sentence(
      { text: t('oaOverseaAddressCheckboxTextPrefix') },
      {
        text: t('oaOverseaAddressCheckboxTextLink'),
        style: getRegularTextStyle('link', 12),
        onTap: () => openWeb(`${webSite()}/agreement/ALL-PrivacyPolicy-QV`),
      },
      { text: t('oaOverseaAddressCheckboxTextSuffix') },
    ),
  });
