import { loadTexts, type TextArea } from '../../strings/text.ts';
import { getFormField } from '../model/oa-model.ts';

const FIRST_STEP = 'OaSelectCountryPage';

/** What the entities' own steps say, and what the shared ones say to their applicants alone. */
const ofEntity: Record<string, TextArea> = {
  QVAU: 'qvau',
  QVHK: 'qvhk',
  QVLX: 'qvlx',
  QVSG: 'qvsg',
  QVTUVO: 'qvtuvo',
};

/** The texts that a step needs beside those of its frame; they come while its code does. */
export async function loadStepTexts(page: string): Promise<void> {
  if (page === FIRST_STEP) return;
  const own = ofEntity[getFormField('license')?.toUpperCase() ?? ''];
  await loadTexts('steps', ...(own ? [own] : []));
}
