import type { StackEntry } from '../flow/stack.ts';
import { getIssueCountryList } from '../model/country-model.ts';
import {
  isCountryChinaLiveCanada,
  isQPNZChina,
  isQVNZCountryChina,
} from '../model/country-rules.ts';
import { isQVAU, isQVHK, isQVLX, isTUVO } from '../model/license.ts';
import { getFormField, saveFormField } from '../model/oa-model.ts';
import { type OverseaIdTypeModel, sameOption } from '../model/option-values.ts';
import { session } from '../model/session.ts';
import { getAvailableCertificateTypes } from '../service/reference-operations.ts';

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
  saveFormField('oversea1_issue_country', issuer);
}

/** Loads the documents that the issuer's applicants may show, and the second one where two are asked. */
export async function loadDocumentTypes({ load }: Pick<StackEntry, 'load'>) {
  await load(getAvailableCertificateTypes, 'retry');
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
/** Hong Kong's applicants begin with it, until the server holds their own. */
const isTypePreset = () => isQVHK() && !session.isContinueStatus;

/** A type as the list calls it. The name decides only between types of one code. */
export function listedType(types: readonly OverseaIdTypeModel[], type: OverseaIdTypeModel | null) {
  const equals = types.filter(({ id_type }) => id_type === type?.id_type);
  return equals.find(({ name }) => name === type?.name) ?? equals[0];
}

/** Ticks the stored type as it is called here; one that isn't offered is forgotten. */
function markDocumentType() {
  const { idTypes } = session;
  if (!idTypes.length) return;
  const type =
    listedType(idTypes, getFormField('oversea1_id_type_model')) ??
    (isTypeGiven() || isTypePreset() ? idTypes[0] : undefined);
  chooseDocumentType(type);
}

/** One of the offered types, or none. */
export function chooseDocumentType(type: OverseaIdTypeModel | undefined) {
  saveFormField('oversea1_id_type_model', type);
  saveFormField('oversea1_id_type_model_indexes', type && [session.idTypes.indexOf(type)]);
}
