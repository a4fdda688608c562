import { loadTexts, type TextArea } from '../../strings/text.ts';
import { loadLaterParts } from '../form/later.ts';
import { getFormField } from '../model/oa-model.ts';

/** The texts of each entity's own steps, and those that shared steps show to its applicants only. */
const ofEntity: Record<string, TextArea> = {
  QVAU: 'qvau',
  QVHK: 'qvhk',
  QVLX: 'qvlx',
  QVSG: 'qvsg',
  QVTUVO: 'qvtuvo',
};

/** Loads the texts of every step but the first, while its code loads. */
export async function loadStepTexts(): Promise<void> {
  const own = ofEntity[getFormField('license')?.toUpperCase() ?? ''];
  await loadTexts('steps', ...(own ? [own] : []));
}

/** What every step after the first needs beside its own code. Requests are signed with the digests. */
export const loadStepParts = () =>
  Promise.all([loadStepTexts(), loadLaterParts(), import('../../common/digests.ts')]);
