import { isObject } from '../../platform/record.ts';
import { madeKey } from '../model/answers.ts';
import { countryOf } from '../model/loaded/country-model.ts';
import { restoreFormField } from '../model/oa-model.ts';
import { type IncomeSource, OTHER_INCOME } from '../model/option-values.ts';
import { disclosures } from '../model/options/disclosures.ts';
import { incomeSourceList, tradeYears } from '../model/options/hk-options.ts';
import { productExperience } from '../model/options/product-experience.ts';
import { noTaxReasonOf, OTHER_RESIDENCES, type Residence, taxFields } from '../model/tax-fields.ts';
import { type HkRow, hkRows } from './hk-record.ts';
import type { ServerRecord } from './rows.ts';

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : null);

/** Parses "0:60,10:40": kinds of income with their percents. */
function incomeSources(text: string, otherDescription: unknown): IncomeSource[] {
  const kinds = incomeSourceList();
  return text.split(',').map(part => {
    const [index = 0, percent = 0] = part.split(':').map(Number);
    return {
      name: kinds.find(kind => kind.index === index)?.name ?? '',
      index,
      percent,
      description: index === OTHER_INCOME ? (textOf(otherDescription) ?? '') : '',
    };
  });
}

function restoreTax(residence: Residence, hasNumber: boolean, answer: Record<string, unknown>) {
  const fields = taxFields(residence);
  const [number, description] = [textOf(answer.number), textOf(answer.description)];
  const reason = noTaxReasonOf(answer.reason);
  restoreFormField(fields.hasNumber, hasNumber);
  if (hasNumber && number) restoreFormField(fields.number, number);
  if (!hasNumber && reason) restoreFormField(fields.reason, reason);
  if (!hasNumber && description) restoreFormField(fields.description, description);
}

function restoreTaxResidences(record: ServerRecord) {
  const number = record.tax_identification_number;
  restoreTax(0, !!textOf(number), {
    number,
    reason: record.tax_identification_reason,
    description: record.tax_identification_description,
  });
  const others = Array.isArray(record.crs_items) ? record.crs_items.filter(isObject) : [];
  restoreFormField('HK_OTHER_TAX_COUNTRY_COUNT', others.length);
  for (const residence of OTHER_RESIDENCES) {
    const item = others[residence - 1];
    if (!item) continue;
    const country = countryOf(item.tax_residence_country);
    if (country) restoreFormField(taxFields(residence).country, country);
    restoreTax(residence, item.have_tax_identification_number === true, {
      number: item.tax_identification_number,
      reason: item.reason,
      description: item.description,
    });
  }
}

function restoreDisclosures(questionnaire: Record<string, unknown>) {
  for (const { letter, field, detailsWhen, details } of disclosures) {
    const given = questionnaire[letter];
    if (!isObject(given)) continue;
    const answer = given.answer === 'YES' ? 'YES' : 'NO';
    restoreFormField(field, [answer === 'YES' ? 0 : 1]);
    if (answer !== detailsWhen) continue;
    for (const { server, field: detail } of details)
      restoreFormField(detail, textOf(given[server]));
  }
}

/** Replaces what this phone remembers: products that the record lacks weren't applied for. */
function restoreProducts(record: ServerRecord) {
  for (const [perm, { years }] of Object.entries(productExperience)) {
    restoreFormField(madeKey('permission', perm), record[perm] === 1);
    restoreFormField(years, tradeYears().find(({ server }) => server === record[years]) ?? null);
  }
}

/** Fills the form from the Hong Kong server's record. What is broken in it stays unset. */
export function saveLocalFormFieldData(record: ServerRecord) {
  for (const { server, field, restore } of Object.values<HkRow[]>(hkRows).flat()) {
    const answer = restore?.(record[server], record);
    if (answer !== undefined) restoreFormField(field, answer as never);
  }
  restoreFormField('signature', textOf(record.signature));
  restoreFormField('oversea1_id_number', textOf(record.mask_id_no));
  const career = textOf(record.career_other);
  if (career) restoreFormField('employment_career_other', career);
  const income = textOf(record.additional_source_income);
  if (income)
    restoreFormField(
      'employment_income_source',
      incomeSources(income, record.source_type_desc_other),
    );
  restoreProducts(record);
  restoreTaxResidences(record);
  if (isObject(record.regulatory_questionnaire))
    restoreDisclosures(record.regulatory_questionnaire);
}
