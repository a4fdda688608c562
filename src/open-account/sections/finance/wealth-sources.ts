/*
 * Asks for the sources of the applicant's wealth as boxes to tick, with a text field for another
 * source, and fills in a first choice where none is stored.
 */
import { t } from '../../../strings/text.ts';
import { otherText } from '../../form/asked.ts';
import { checkBoxes } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { getSourceWealth } from '../../model/options/asset-options.ts';

/** Presumes salary and savings. */
export function prepareWealthSources() {
  // An empty list is truthy, so an applicant who unticked everything doesn't get the presumed
  // sources back.
  if (!getFormField('source_wealth_enum_values'))
    saveFormField('source_wealth_enum_values', [100, 101]);
}

/** Where the money comes from. Steps refresh on "source_wealth_enum_values". */
export function wealthSourceItems(): FormItem[] {
  const source = t('oaAssetInfoSourceWealth');
  return [
    checkBoxes('source_wealth_enum_values', source, getSourceWealth()),
    otherText('source_wealth1_other', source),
  ];
}
