import { beforeEach, expect, test } from 'vitest';
import { forgetForm, saveFormField } from '../model/oa-model.ts';
import { type Answers, fillForm } from '../testing/fill-form.ts';
import { lastPageKey } from './leave.ts';
import { resumedPages } from './resume.ts';

beforeEach(forgetForm);

const documents = 'OaHKDocumentOCRPage';
test.each<[closedOn: string, pages: string[], answers?: Answers]>([
  ['OaSelectCountryPage', []],
  [documents, [documents]],
  ['OaHKTravelDocumentPage', [documents, 'OaHKTravelDocumentPage']],
  ['OaHKJobInfoPage', [documents, 'OaHKBasicInfoPage', 'OaHKAddressInfoPage', 'OaHKJobInfoPage']],
  ['OaW8Page', [documents, 'OaHKBasicInfoPage']],
  ['OaHKJobInfoPage', ['InitCustomerInfoPage'], { customer_id: '1' }],
  ['OaAgreementPage', [], { license: 'QVNZ' }],
])('an application closed on %s goes on with %j', (closedOn, pages, answers = {}) => {
  fillForm({ license: 'QVHK', ...answers });
  saveFormField(lastPageKey(), closedOn);
  expect(resumedPages()).toEqual(pages);
});
