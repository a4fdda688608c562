import { loadTexts, type TextArea } from '../../strings/text.ts';
import { loadLaterParts } from '../form/later.ts';
import { getFormField } from '../model/oa-model.ts';

/** What the entities' own steps say, and what the shared ones say to their applicants alone. */
const ofEntity: Record<string, TextArea> = {
  QVAU: 'qvau',
  QVHK: 'qvhk',
  QVLX: 'qvlx',
  QVSG: 'qvsg',
  QVTUVO: 'qvtuvo',
};

/** The texts of every step but the first; they come while its code does. */
export async function loadStepTexts(): Promise<void> {
  const own = ofEntity[getFormField('license')?.toUpperCase() ?? ''];
  await loadTexts('steps', ...(own ? [own] : []));
}

/** What every step after the first needs beside its own code; the digests sign what is sent. */
export const loadStepParts = () =>
  Promise.all([loadStepTexts(), loadLaterParts(), import('../../common/digests.ts')]);
