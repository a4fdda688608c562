/*
 * Builds the form section in which an applicant lists tax residences, each with a country and the
 * questions about its tax number. Residence 0 is always there, and a stored count says how many
 * others follow. The items are derived from that count and the stored answers, so adding or
 * removing one saves a new count and refreshes the form. `prepareTaxResidences` puts the stored
 * countries in order and should run before the items are built, as they show what it saves.
 */
import { t } from '../../../strings/text.ts';
import { Picture } from '../../../ui/picture.tsx';
import add from '../../../ui/pictures/ic_oa_add.svg?raw';
import remove from '../../../ui/pictures/ic_oa_delete.svg?raw';
import { picker } from '../../form/builders.ts';
import type { Form } from '../../form/form.ts';
import { type FormItem, FormPadding } from '../../form/items.ts';
import { showCountryPickerDialog } from '../../form/pickers/country.tsx';
import { shown } from '../../form/shown.ts';
import { countryOf } from '../../model/loaded/country-model.ts';
import { customerInfo } from '../../model/loaded/customer-info-model.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { isIdType, sameOption } from '../../model/option-values.ts';
import { isTaxNumberCertain } from '../../model/tax-answer.ts';
import { OTHER_RESIDENCES, type Residence, taxFields } from '../../model/tax-fields.ts';
import { taxAnswerItems, taxQuestion } from '../../sections/tax/tax-number.ts';
import styles from './tax-residences.module.css';

const others = () => getFormField('HK_OTHER_TAX_COUNTRY_COUNT') ?? 0;
/**
 * A count of 1 gives residence 0 and the first of the others; without a count only residence 0 is
 * left.
 */
export const taxResidences = (): Residence[] => [0, ...OTHER_RESIDENCES.slice(0, others())];

const chosen = (residence: Residence) => getFormField(taxFields(residence).country);
/**
 * A residence without a country adds nothing, since `flatMap` flattens the empty array away.
 * Residences beyond the count are left out.
 */
const countriesBeside = (own: Residence) =>
  taxResidences().flatMap(residence => (residence === own ? [] : (chosen(residence) ?? [])));

/** The countries in which the applicant pays taxes, up to three. Steps follow them with `followTax`. */
export const taxResidenceItems = (form: Form): FormItem[] => [
  ...taxResidences().flatMap(residence => residenceItems(residence, form)),
  ...shown([others() < OTHER_RESIDENCES.length, () => addItem(form)]),
];

const residenceItems = (residence: Residence, form: Form): FormItem[] => [
  headingItem(residence, form),
  picker(
    taxFields(residence).country,
    t('oaTaxCountry'),
    residence === 0 && isTaxNumberCertain() && holdsIdentityCard()
      ? undefined
      : current => showCountryPickerDialog(current, { excludedData: countriesBeside(residence) }),
    { hidesTitle: true, autoValidate: true },
  ),
  ...taxQuestion(form, '', { residence, firstOption: t('auTax1'), secondOption: t('auTax2') }),
  ...taxAnswerItems({ residence, label: t('oaPleaseInputTaxNumber') }),
];

/** Holders of a Hong Kong identity card pay taxes in Hong Kong. */
const holdsIdentityCard = () =>
  isIdType(getFormField('oversea1_id_type_model')?.id_type ?? customerInfo.idType, 'national_ids');

/** Chooses Hong Kong for them. A residence that would stand there twice is asked for again. */
export function prepareTaxResidences() {
  const hongKong = countryOf('HKG');
  if (hongKong && holdsIdentityCard()) saveFormField('tax_country', hongKong);
  // Hong Kong has to be saved first, so that the loop finds it repeated further down. Residence 0
  // is never cleared. If the other two both hold Singapore, the first is cleared and the second,
  // checked afterwards, no longer clashes and stays. Residences beyond the count are checked too,
  // so adding one doesn't bring back a country that was already taken here.
  for (const residence of OTHER_RESIDENCES) {
    const isTaken = countriesBeside(residence).some(each => sameOption(each, chosen(residence)));
    if (isTaken) for (const key of Object.values(taxFields(residence))) saveFormField(key, null);
  }
}

/**
 * Only the count changes. The answers of a removed residence stay stored, which is how adding can
 * show them again.
 */
function change(count: number, form: Form) {
  saveFormField('HK_OTHER_TAX_COUNTRY_COUNT', count);
  form.refresh();
}

function headingItem(residence: Residence, form: Form): FormItem {
  const text = t('oaHkAssetInfoTaxCountryTitle') + (residence + 1);
  // Only the last one can be removed, because lowering the count always drops the end of the list.
  // With a count of 2 that is residence 2, whose heading ends in 3.
  const isLast = residence > 0 && residence === others();
  return {
    kind: 'customContent',
    name: text,
    padding: FormPadding.noBottom,
    content: (
      <div class={styles.heading}>
        <h3>{text}</h3>
        {isLast && (
          <button
            type="button"
            class={styles.button}
            aria-label={`${t('labelClear')} ${text}`}
            onClick={() => change(others() - 1, form)}
          >
            <Picture svg={remove} width={14} />
          </button>
        )}
      </div>
    ),
  };
}

/** Brings back the residence that was removed last. */
const addItem = (form: Form): FormItem => ({
  kind: 'customContent',
  name: 'crs_item_add',
  content: (
    <button type="button" class={styles.button} onClick={() => change(others() + 1, form)}>
      <Picture svg={add} width={14} />
      {t('oaHkAssetInfoAddTaxCountry')}
    </button>
  ),
});
