import type { StackEntry } from '../flow/stack.ts';
import { getIssueCountryList } from '../model/country-model.ts';
import {
  isCountryChinaLiveCanada,
  isQPNZChina,
  isQVNZCountryChina,
} from '../model/country-rules.ts';
import { isQVAU, isQVLX, isTUVO } from '../model/license.ts';
import { getFormField, saveFormField } from '../model/oa-model.ts';
import { sameOption } from '../model/option-values.ts';
import { session } from '../model/session.ts';
import { getAvailableCertificateTypes } from '../service/reference-operations.ts';

/** Another issuer has other documents. */
export function forgetDocumentType() {
  saveFormField('oversea1_id_type_model', null);
  saveFormField('oversea1_id_type_model_indexes', null);
}

/** Whose documents an entity expects first. */
const preferredIssuer = () => {
  return isQVAU() ? 'AUS' : isTUVO() ? 'NZL' : 'CHN';
};

/** Chooses who issued the document, unless a fitting answer is there. */
export function initIssueCountry() {
  const issuers = getIssueCountryList();
  const of = (code: string) => issuers.find(({ country_code }) => country_code === code);
  const stored = getFormField('oversea1_issue_country');
  const issuer = isCountryChinaLiveCanada()
    ? of('CHN')
    : (issuers.find(offered => sameOption(offered, stored)) ??
      of(preferredIssuer()) ??
      of('CHN') ??
      issuers[0]);
  if (stored && !sameOption(stored, issuer)) forgetDocumentType();
  saveFormField('oversea1_issue_country', issuer);
}

/** Loads the documents that the issuer's applicants may show, and the second one where two are asked. */
export async function loadDocumentTypes({ load }: Pick<StackEntry, 'load'>) {
  await load(getAvailableCertificateTypes, 'retry and toast');
  if (isQPNZChina() || isCountryChinaLiveCanada()) {
    const second = await load(() => getAvailableCertificateTypes({ isSecondID: true }), 'silent');
    if (second.isSuccess) saveFormField('oversea1_id_type_model2', session.secondIdTypes[0]);
  } else {
    saveFormField('oversea1_id_type_model2', null);
  }
  markDocumentType();
}

/** Where the form does not ask for the type it is the first one. */
const isTypeGiven = () => isQVNZCountryChina() || isQPNZChina() || isQVLX();

function markDocumentType() {
  const chosen = getFormField('oversea1_id_type_model');
  if (!chosen && !isTypeGiven()) return;
  const place = chosen
    ? session.idTypes.findIndex(
        ({ id_type, name }) => id_type === chosen.id_type && name === chosen.name,
      )
    : 0;
  if (!chosen) saveFormField('oversea1_id_type_model', session.idTypes[0]);
  if (place >= 0) saveFormField('oversea1_id_type_model_indexes', [place]);
}
