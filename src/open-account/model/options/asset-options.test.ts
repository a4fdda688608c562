/*
 * Checks in five languages that money bands show the same amounts, each in the language's own
 * notation.
 */
import { expect, test } from 'vitest';
import { currentLanguage, parseLanguage } from '../../../strings/language.ts';
import { loadTexts } from '../../../strings/text.ts';
import { fillForm } from '../../testing/fill-form.ts';
import { display } from '../option-values.ts';
import { amountQuestion } from './asset-options.ts';
import { annualIncomeList } from './hk-options.ts';

test.each([
  ['en_US', '800K-1.2M', 'More than 4M', '0-100,000'],
  ['id_ID', '800 ribu-1,2 juta', 'Lebih dari 4 juta', '0-100.000'],
  ['vi_VN', '800K-1,2M', 'Trên 4M', '0-100.000'],
  ['es_ES', '800K-1,2M', '>4M', '0-100 000'],
  ['pt_PT', '800 mil-1,2 M', 'Mais de 4 M', '0-100 000'],
])('in %s the amounts of a band are the same money', async (language, band, top, lowest) => {
  currentLanguage.value = parseLanguage(language)!;
  await loadTexts('steps', 'qvhk');
  fillForm({ license: 'QVTUVO' });
  const bands = annualIncomeList();
  // Index 3 is the fourth band, 800K-1.2M, and the last is the open one above 4M. The third value
  // comes from QVTUVO's own bands, hence the license filled in above.
  const shown = [bands[3], bands.at(-1), amountQuestion('net_asset').bands()[0]].map(each =>
    display(each),
  );
  // Non-breaking spaces become plain ones to match the expected texts.
  expect(shown.map(text => text.replaceAll('\u00a0', ' '))).toEqual([band, top, lowest]);
});
