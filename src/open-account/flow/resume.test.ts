import { beforeEach, expect, test } from 'vitest';
import { resetForTests, saveFormField } from '../model/oa-model.ts';
import { lastPageKey } from './leave.ts';
import { resumedPages } from './resume.ts';

beforeEach(resetForTests);

const documents = 'OaHKDocumentOCRPage';
test.each<[closedOn: string, pages: string[], answers?: Record<string, unknown>]>([
  ['OaSelectCountryPage', []],
  [documents, [documents]],
  ['OaHKTravelDocumentPage', [documents, 'OaHKTravelDocumentPage']],
  ['OaHKJobInfoPage', [documents, 'OaHKBasicInfoPage', 'OaHKAddressInfoPage', 'OaHKJobInfoPage']],
  ['OaW8Page', [documents, 'OaHKBasicInfoPage']],
  ['OaHKJobInfoPage', ['InitCustomerInfoPage'], { customer_id: '1' }],
  ['OaAgreementPage', [], { license: 'QVNZ' }],
])('an application closed on %s goes on with %j', (closedOn, pages, answers = {}) => {
  const saved = { license: 'QVHK', [lastPageKey()]: closedOn, ...answers };
  for (const [key, value] of Object.entries(saved)) saveFormField(key, value);
  expect(resumedPages()).toEqual(pages);
});
