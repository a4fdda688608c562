import { loadTexts, type TextArea } from '../../strings/text.ts';
import { loadLaterParts } from '../form/later.ts';
import { type Entity, ofEntity } from '../model/license.ts';

/** The texts of each entity's own steps, and those that shared steps show to its applicants only. */
const ownTexts: Record<Entity, TextArea | null> = {
  QVNZ: null,
  QVTUVO: 'qvtuvo',
  QVAU: 'qvau',
  QVSG: 'qvsg',
  QVLX: 'qvlx',
  QVHK: 'qvhk',
};

/** Loads the texts of every step but the first, while its code loads. */
export async function loadStepTexts(): Promise<void> {
  const own = ofEntity(ownTexts);
  await loadTexts('steps', ...(own ? [own] : []));
}

/** What every step after the first needs beside its own code. Requests are signed with the digests. */
export const loadStepParts = () =>
  Promise.all([loadStepTexts(), loadLaterParts(), import('../../common/digests.ts')]);
