import type { StackEntry } from '../flow/stack.ts';
import { hasSecondDocument, isQPNZChina, isQVNZCountryChina } from '../model/country-rules.ts';
import { type Entity, isQVHK, ofEntity } from '../model/license.ts';
import { getIssueCountryList } from '../model/loaded/country-model.ts';
import { getFormField, saveFormField } from '../model/oa-model.ts';
import { asListed, sameOption } from '../model/option-values.ts';
import { session } from '../model/session.ts';
import { getAvailableCertificateTypes } from '../service/reference-operations.ts';

/** The issuer that is presumed where the applicant's countries allow it. */
const preferredIssuers: Record<Entity, string> = {
  QVNZ: 'CHN',
  QVTUVO: 'NZL',
  QVAU: 'AUS',
  QVSG: 'CHN',
  QVLX: 'CHN',
  QVHK: 'CHN',
};

/** Keeps the stored issuer while it is offered, else presumes one. */
export function initIssueCountry() {
  const issuers = getIssueCountryList();
  const of = (code: string) => issuers.find(({ country_code }) => country_code === code);
  const stored = getFormField('oversea1_issue_country');
  // without a choice: these applicants show their mainland identity card
  const issuer = isQVNZCountryChina()
    ? of('CHN')
    : (issuers.find(offered => sameOption(offered, stored)) ??
      of(ofEntity(preferredIssuers)) ??
      of('CHN') ??
      issuers[0]);
  saveFormField('oversea1_issue_country', issuer);
}

/**
 * Loads the types of identity documents that the issuer has, and those of the second document for
 * applicants who show two.
 */
export async function loadDocumentTypes({ load }: Pick<StackEntry, 'load'>) {
  await load(getAvailableCertificateTypes, 'retry');
  if (hasSecondDocument()) {
    const second = await load(() => getAvailableCertificateTypes({ isSecondID: true }), 'silent');
    if (second.isSuccess) saveFormField('oversea1_id_type_model2', session.secondIdTypes[0]);
  } else {
    saveFormField('oversea1_id_type_model2', null);
  }
  keepOfferedType();
}

/** Forms without a choice of type take the first one. */
const isTypeGiven = () => isQVNZCountryChina() || isQPNZChina();
/** New Hong Kong applications start with the first type. */
const isTypePreset = () => isQVHK() && !session.isContinueStatus;

/** Stores the type as the current list names it. One that isn't offered is forgotten. */
function keepOfferedType() {
  const [first] = session.idTypes;
  if (!first) return;
  const preset = isTypePreset() ? first : null;
  const stored = asListed(session.idTypes, getFormField('oversea1_id_type_model'));
  saveFormField('oversea1_id_type_model', isTypeGiven() ? first : (stored ?? preset));
}
