import { beforeEach, expect, test } from 'vitest';
import { forgetForm, saveFormField } from '../model/oa-model.ts';
import { lastPageKey } from '../model/saved-application.ts';
import { session } from '../model/session.ts';
import { type Answers, fillForm } from '../testing/fill-form.ts';
import { resumedPages } from './resume.ts';

beforeEach(forgetForm);

const documents = 'OaHKDocumentOCRPage';
test.each<[closedOn: string, pages: string[], answers?: Answers]>([
  ['OaSelectCountryPage', []],
  [documents, [documents]],
  ['OaHKTravelDocumentPage', [documents, 'OaHKTravelDocumentPage']],
  ['OaHKJobInfoPage', [documents, 'OaHKBasicInfoPage', 'OaHKAddressInfoPage', 'OaHKJobInfoPage']],
  ['OaOccupationPage', [documents, 'OaHKBasicInfoPage']],
  [
    'OaVerifyPhonePage',
    [documents, 'OaHKBasicInfoPage'],
    { live_country: { country_code: 'GBR' } },
  ],
  ['OaHKJobInfoPage', ['InitCustomerInfoPage'], { customer_id: '1' }],
  ['OaAgreementPage', [], { license: 'QVNZ' }],
])('an application closed on %s goes on with %j', (closedOn, pages, answers = {}) => {
  fillForm({ license: 'QVHK', ...answers });
  saveFormField(lastPageKey(), closedOn);
  expect(resumedPages()).toEqual(pages);
});

test('who had left Hong Kong for another country is not taken past the documents there', () => {
  fillForm({ license: 'QVHK', live_country: { country_code: 'SGP' } });
  saveFormField(lastPageKey(), 'OaBaseInfoPage');
  session.noSelectCountryPage = true;
  expect(resumedPages()).toEqual([]);
});
