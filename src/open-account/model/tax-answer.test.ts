/*
 * Checks which tax number or reason for having none follows from a set of answers, entity by
 * entity. Each row of the table fills an emptied form, and taxAnswer and isTaxAnswered then read
 * that same form. Their results are folded into one value, so a row needs a single expected
 * column.
 */
import { beforeEach, expect, test } from 'vitest';
import { type Answers, fillForm } from '../testing/fill-form.ts';
import { forgetForm } from './oa-model.ts';
import { isTaxAnswered, taxAnswer } from './tax-answer.ts';
import type { Residence } from './tax-fields.ts';

/**
 * Citizenship, home and tax residence share one country here; a row that needs another residence
 * adds tax_country1 or tax_country2 after the spread.
 */
const at = (country_code: string) => {
  const country = { country_code, country: country_code };
  return { country, live_country: country, tax_country: country };
};
const cardOf = (country_code: string) => ({
  ...{ oversea1_issue_country: { country_code }, oversea1_id_number: 'S1' },
  oversea1_id_type_model: { id_type: 'national_ids' },
});
const card = cardOf('SGP');
const passport = { ...card, oversea1_id_type_model: { id_type: 'passport_ids' } };
const job = (server: number) => ({ employment_status: { server } });
const STUDENT = 2;
const RETIRED = 4;
/**
 * The reason "other" comes without its description, so where the question is asked and the switch
 * counts, the answer is incomplete and the row expects false. In Brazil the number is certain, so
 * B1 wins over this switch.
 */
const none = { tax_number_switch: false, no_tax_reason: { value: 'Autre', server: 'other' } };

// A tax number left from an earlier row would take precedence over a presumed one.
beforeEach(forgetForm);

// The last column is the residence, 0 when left out. In the row with GBR as tax_country1, the card
// number S1 isn't presumed, because residence 1 isn't HKG.
test.each<[string, Answers, string | null | false, Residence?]>([
  ['QVNZ', { ...at('CAN'), tax_number: ' 123 ' }, '123'],
  ['QVNZ', { ...at('CAN'), tax_number: '  ' }, null],
  ['QVNZ', { ...at('CHN'), tax_number: '123' }, null],
  ['QVNZ', { ...at('CAN'), ...none }, false],
  ['QVNZ', { ...at('CAN'), tax_number_switch_new: 1, no_tax_reason: { server: '2' } }, '2'],
  ['QVSG', { ...at('SGP'), ...card, ...job(0) }, 'S1'],
  ['QVSG', { ...at('SGP'), ...passport }, null],
  ['QVSG', { ...at('SGP'), ...cardOf('MYS') }, null],
  ['QVSG', { ...at('SGP'), ...card, ...job(STUDENT) }, '1'],
  ['QVSG', { ...at('SGP'), ...job(STUDENT), tax_number: 'T1' }, 'T1'],
  ['QVSG', { ...at('ARE'), ...card }, '1'],
  ['QVSG', { ...at('SGP'), ...none, use_my_info: 0, my_info_id_card: 'M1' }, 'M1'],
  ['QVSG', { ...at('MYS'), ...card, use_my_info: 0, my_info_id_card: 'M1' }, null],
  ['QVLX', { ...at('BRA'), ...none, ...job(RETIRED), tax_number: 'B1' }, 'B1'],
  ['QVLX', { ...at('IND'), ...job(RETIRED) }, '1'],
  ['QVLX', { ...at('IDN'), ...cardOf('IDN') }, 'S1'],
  ['QVLX', { ...at('IDN'), ...cardOf('IDN'), ...job(RETIRED), tax_number_switch: true }, 'S1'],
  ['QVLX', { ...at('IDN'), ...cardOf('MYS') }, null],
  ['QVLX', { ...at('SGP'), tax_number: '123' }, null],
  ['QVHK', { ...at('HKG'), ...passport, tax_number_switch: false }, 'S1'],
  ['QVHK', { ...at('HKG'), ...card, tax_country1: at('GBR').country }, null, 1],
  ['QVHK', { ...at('HKG'), tax_country2: at('GBR').country, tax_number2: 'G2' }, 'G2', 2],
])('%s, %o: %s', (license, answers, expected, residence) => {
  fillForm({ license, ...answers });
  const { hasNumber, number, reason } = taxAnswer(residence);
  // Without a number: the code of the reason, false for one that lacks its description.
  const isAnswered = isTaxAnswered(residence);
  // Null means that a number is due but not known.
  expect(hasNumber ? number : isAnswered && reason?.server).toBe(expected);
});
