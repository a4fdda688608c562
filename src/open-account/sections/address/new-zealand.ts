import { webSite } from '../../../common/corvan-host.ts';
import { openWeb } from '../../../common/open-web.ts';
import { t } from '../../../strings/text.ts';
import { confirm, sentence } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { getRegularTextStyle } from '../../form/text-styles.ts';
import { type AddressRow, addressText, postcode } from './plain.ts';

const rows: AddressRow[] = [
  ['oversea2_nzl_address_no', 'oaUnitNo'],
  ['oversea2_nzl_street_no', 'oaStreetNo', 'oaPleaseInputStreetNo'],
  ['oversea2_nzl_street', 'oaStreetName', 'oaPleaseInputStreetName'],
  ['oversea2_nzl_street_type', 'oaStreetType', 'oaPleaseInputStreetType', 'streetType'],
  ['oversea2_nzl_city', 'oaCity', 'oaPleaseInputCity'],
  ['oversea2_nzl_suburb', 'oaSuburb', 'oaPleaseInputSuburb'],
];

/** The parts of a New Zealand address, and the consent to check it. */
export const newZealandAddress = (): FormItem[] => [
  ...rows.map(row => addressText(row)),
  postcode('oversea2_nzl_zip_code'),
  consent(),
];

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
