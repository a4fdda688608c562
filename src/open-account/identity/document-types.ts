import type { StackEntry } from '../flow/stack.ts';
import {
  isCountryChinaLiveCanada,
  isQPNZChina,
  isQVNZCountryChina,
} from '../model/country-rules.ts';
import { isQVAU, isQVHK, isQVLX, isTUVO } from '../model/license.ts';
import { getIssueCountryList } from '../model/loaded/country-model.ts';
import { getFormField, saveFormField } from '../model/oa-model.ts';
import { type OverseaIdTypeModel, sameOption } from '../model/option-values.ts';
import { session } from '../model/session.ts';
import { getAvailableCertificateTypes } from '../service/reference-operations.ts';

/** The issuer that the entity presumes. */
const preferredIssuer = () => (isQVAU() ? 'AUS' : isTUVO() ? 'NZL' : 'CHN');

/** Chooses who issued the document, unless a possible issuer is stored. */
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

/**
 * Loads the types of documents that the issuer's applicants may show, and those of a second document
 * where two are asked for.
 */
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

/** These forms don't ask for the type: it is the first one. */
const isTypeGiven = () => isQVNZCountryChina() || isQPNZChina() || isQVLX();
/** New Hong Kong applications start with the first type. */
const isTypePreset = () => isQVHK() && !session.isContinueStatus;

/** Finds a type by its code, among several of one code by its name. */
export function listedType(types: readonly OverseaIdTypeModel[], type: OverseaIdTypeModel | null) {
  const equals = types.filter(({ id_type }) => id_type === type?.id_type);
  return equals.find(({ name }) => name === type?.name) ?? equals[0];
}

/** Ticks the stored type as the current list names it. A type that isn't offered is forgotten. */
function markDocumentType() {
  const { idTypes } = session;
  if (!idTypes.length) return;
  const type =
    listedType(idTypes, getFormField('oversea1_id_type_model')) ??
    (isTypeGiven() || isTypePreset() ? idTypes[0] : undefined);
  chooseDocumentType(type);
}

/** Stores one of the offered types, or none. */
export function chooseDocumentType(type: OverseaIdTypeModel | undefined) {
  saveFormField('oversea1_id_type_model', type);
  saveFormField('oversea1_id_type_model_indexes', type && [session.idTypes.indexOf(type)]);
}
