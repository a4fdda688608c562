/*
 * Prepares the choice of an identity or travel document: it settles the issuing country, loads the
 * types, and builds the form item that shows them. The country is put in place before the types
 * are loaded, because they depend on it.
 */
import { t } from '../../../strings/text.ts';
import type { StackEntry } from '../../flow/stack.ts';
import { choice, picker } from '../../form/builders.ts';
import { type FormItem, FormPadding } from '../../form/items.ts';
import { loadDocumentTypes } from '../../identity/document-types.ts';
import { countryOf } from '../../model/loaded/country-model.ts';
import { getFormField, restoreFormField } from '../../model/oa-model.ts';
import { type OverseaIdTypeModel, sameOption } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';

/** Loads the types that the submitted application's issuer has, if it is known, else those that Hong Kong issues. */
export async function loadIdentityTypes(step: Pick<StackEntry, 'load'>) {
  const hongKong = countryOf('HKG');
  const submitted = session.isContinueStatus && getFormField('oversea1_issue_country');
  if (hongKong && !submitted) restoreFormField('oversea1_issue_country', hongKong);
  await loadDocumentTypes(step);
}

interface DocumentType {
  types: readonly OverseaIdTypeModel[];
  isFixed: boolean;
  /** Runs when another type is chosen. */
  onOther: (type: OverseaIdTypeModel) => void;
}

export function documentTypeItem(
  key: 'oversea1_id_type_model' | 'HK_TRAVEL_DOCUMENT_TYPE',
  { types, isFixed, onOther }: DocumentType,
): FormItem {
  // The type at the time the item is built. Picking the same one again must not count as a change,
  // because `onOther` may clear the pictures already taken. A fixed type gets a picker without a
  // handler, so it is shown but can't be changed.
  const before = getFormField(key);
  const padding = FormPadding.cardItem;
  if (isFixed) return picker(key, t('oaIdTypes'), undefined, { padding });
  return choice(key, t('oaIdTypes'), types, {
    padding,
    dialogTitle: t('oaIdTypes'),
    onChanged(type) {
      if (!sameOption(type, before)) onOther(type);
    },
  });
}
