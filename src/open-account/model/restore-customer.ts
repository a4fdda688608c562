import { countryOf } from './country-model.ts';
import { customerInfo } from './customer-info-model.ts';
import { saveLocalFormFieldData } from './hk-restore.ts';
import { isQVHK } from './license.ts';
import { saveFormField } from './oa-model.ts';

/** Fills the store with the answers of an application that the server holds. */
export function saveLocalFormData() {
  const { data, country, taxCountry, liveCountry, issueCountry } = customerInfo;
  const text = (value: unknown) => (typeof value === 'string' ? value : null);
  saveFormField('use_my_info', data.singpass == null ? 1 : 0);
  saveFormField('account_capability', text(data.account_capabilities));
  saveFormField('open_account_type', text(data.account_type));
  saveFormField('oa_form_file_no', text(data.file_no));
  const codes = {
    country,
    tax_country: taxCountry,
    live_country: liveCountry,
    oversea1_issue_country: issueCountry,
    born_country: data.born_country,
    work_country: data.work_country,
  };
  for (const [key, code] of Object.entries(codes)) {
    const known = countryOf(code);
    if (known) saveFormField(key, known);
  }
  if (isQVHK(data.license) && liveCountry === 'HKG') saveLocalFormFieldData(data);
}
