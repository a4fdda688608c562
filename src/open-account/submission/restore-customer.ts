import { loadTexts } from '../../strings/text.ts';
import type { KeyOf } from '../model/answers.ts';
import { isQVNZCountryChina } from '../model/country-rules.ts';
import { documentType } from '../model/identity-rules.ts';
import { entityOf, updateLicense } from '../model/license.ts';
import { countryOf } from '../model/loaded/country-model.ts';
import { customerInfo } from '../model/loaded/customer-info-model.ts';
import { getFormField, restoreFormField } from '../model/oa-model.ts';
import { accountKind, type CountryInfo, OverseaIdTypeModel } from '../model/option-values.ts';
import { restorePictures } from '../model/stored-pictures.ts';
import { getCustomerInfo } from '../service/application-operations.ts';
import { saveLocalFormFieldData } from './hk-restore.ts';
import { issuer } from './identity.ts';

/** Loads the submitted application, and fills the store with its answers, unless the server sends none. */
export async function restoreCustomer() {
  const reply = await getCustomerInfo();
  // its options are restored with their texts, whatever entity the launch has named
  if (reply.data && entityOf(customerInfo.data.license) === 'QVHK') await loadTexts('qvhk');
  if (reply.data) saveLocalFormData();
  else if (reply.isSuccess && !customerInfo.idType) presumeDocument();
  return reply;
}

/** Without a record the phone may still know the document. Its type tells which sides are asked for. */
function presumeDocument() {
  const idType = isQVNZCountryChina() ? 'domestic_ids' : documentType()?.id_type;
  if (idType) Object.assign(customerInfo, { idType, issueCountry: issuer() });
}

/** Fills the store from the submitted application that was loaded last. */
export function saveLocalFormData() {
  const { data, country, taxCountry, liveCountry, issueCountry, idType } = customerInfo;
  const text = (value: unknown) => (typeof value === 'string' ? value : null);
  // not every launch names the entity
  if (!getFormField('license')) updateLicense(text(data.license));
  restoreFormField('use_my_info', data.singpass == null ? 1 : 0);
  restoreFormField('account_capability', text(data.account_capabilities));
  restoreFormField('open_account_type', accountKind(text(data.account_type)));
  restoreFormField('oa_form_file_no', text(data.file_no));
  const codes: { [K in KeyOf<CountryInfo>]?: unknown } = {
    country,
    tax_country: taxCountry,
    live_country: liveCountry,
    oversea1_issue_country: issueCountry,
    born_country: data.born_country,
    work_country: data.work_country,
  };
  for (const [key, code] of Object.entries(codes)) {
    const known = countryOf(code);
    if (known) restoreFormField(key as KeyOf<CountryInfo>, known);
  }
  if (entityOf(data.license) !== 'QVHK') return;
  // the type first: a change of it clears the document's data
  if (getFormField('oversea1_id_type_model')?.id_type !== idType)
    restoreFormField(
      'oversea1_id_type_model',
      idType ? OverseaIdTypeModel({ id_type: idType }) : null,
    );
  restorePictures(data);
  if (liveCountry === 'HKG') saveLocalFormFieldData(data);
}
