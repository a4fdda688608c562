import { isCorvanTradeLite } from '../../common/common-model.ts';
import { isObject } from '../../platform/record.ts';
import type { Entity } from '../model/license.ts';
import { handleMissingData } from '../model/missing-items.ts';
import { isFormMapReady, saveFormField } from '../model/oa-model.ts';
import { session } from '../model/session.ts';
import { updateLicense } from '../model/store-rules.ts';
import { pushPages } from './stack.ts';

/** Launches for one country: its entity, and whether the way is short. */
const limitedCountries: Record<string, { license: Entity; isShort?: boolean }> = {
  AUS: { license: 'QVAU', isShort: true },
  NZL: { license: 'QVTUVO', isShort: true },
  HKG: { license: 'QVHK' },
  CHN: { license: 'QVNZ' },
};

/** Opens the flow as the host asks: where an application stands, for one country, or from the start. */
export async function launch(params: Record<string, unknown> | null) {
  if (params && 'customer_id' in params) {
    saveFormField('customer_id', `${params.customer_id ?? ''}`);
    if (typeof params.license === 'string') updateLicense(params.license);
    if (Array.isArray(params.missing)) handleMissingData(params.missing.filter(isObject));
    return pushPages(['InitCustomerInfoPage']);
  }
  const code = String(params?.limited_country ?? '');
  const limited = code === 'HKG' && isCorvanTradeLite.value ? undefined : limitedCountries[code];
  session.mayResume = !limited && !isFormMapReady();
  if (limited) {
    const { license, isShort } = limited;
    if (isShort) session.barTitle = 'oaNavTitleNew';
    session.noSelectCountryPage = true;
    session.openAccountTypes = [{ name: '', value: 'bs', license, allow_singpass: false }];
    saveFormField('limited_country_code', code);
    saveFormField('open_account_type', 'bs');
    updateLicense(license);
    saveFormField('use_my_info', 1);
  }
  await pushPages(['OaSelectCountryPage']);
}
