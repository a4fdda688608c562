import { isCorvanTradeLite } from '../../common/common-model.ts';
import { isObject } from '../../platform/record.ts';
import { handleMissingData } from '../model/missing-items.ts';
import { isFormMapReady, saveFormField } from '../model/oa-model.ts';
import { session } from '../model/session.ts';
import { updateLicense } from '../model/store-rules.ts';
import { pushPages } from './stack.ts';

/** Launches for one country: its entity, the steps of the progress bar, and whether it is the short way. */
const limitedCountries: Record<string, { license: string; steps: number; isShort?: boolean }> = {
  AUS: { license: 'QVAU', steps: 4, isShort: true },
  NZL: { license: 'QVTUVO', steps: 5, isShort: true },
  HKG: { license: 'QVHK', steps: 11 },
  CHN: { license: 'QVNZ', steps: 11 },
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
    const { license, steps, isShort } = limited;
    if (isShort) session.barTitle = 'oaNavTitleNew';
    session.totalStep = steps;
    session.noSelectCountryPage = true;
    session.openAccountTypes = [{ name: '', value: 'bs', license, allow_singpass: false }];
    saveFormField('limited_country_code', code);
    saveFormField('open_account_type', 'bs');
    updateLicense(license);
    saveFormField('use_my_info', 1);
  }
  await pushPages(['OaSelectCountryPage']);
}
