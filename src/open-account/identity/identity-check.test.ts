/*
 * Runs checkIdentity with mocked server calls and a fixed clock. The first table checks which
 * document data go to checkBaseInfo, the second the age limits together with the binding of the
 * e-mail address. Each case starts from an empty form and fresh mocks that report success.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { currentLanguage, parseLanguage } from '../../strings/language.ts';
import { loadTexts } from '../../strings/text.ts';
import { showToast } from '../../ui/toast.ts';
import type { StackEntry } from '../flow/stack.ts';
import { forgetForm } from '../model/oa-model.ts';
import { CountryInfo, OverseaIdTypeModel, option } from '../model/option-values.ts';
import { bindEmail, checkBaseInfo, checkEmail } from '../service/identity-operations.ts';
import { type Answers, fillForm } from '../testing/fill-form.ts';
import { checkIdentity } from './identity-check.ts';

// Vitest hoists these mocks above the imports, so checkIdentity and the real bindTypedEmail both
// get the mocked functions.
vi.mock('../../ui/toast.ts');
vi.mock('../service/identity-operations.ts');
const answer = (data: unknown = null) => ({ isSuccess: true, data }) as never;
/**
 * Runs the call at once and ignores the mode, so no loading or retry view is involved.
 */
const load = (call => call()) as StackEntry['load'];

beforeEach(async () => {
  forgetForm();
  currentLanguage.value = parseLanguage('en_US')!;
  await loadTexts('open-account', 'steps');
  // Months count from 0, so today is 31 January 2027 in all cases.
  vi.useFakeTimers({ now: new Date(2027, 0, 31) });
  vi.mocked(showToast).mockReset();
  vi.mocked(checkBaseInfo).mockReset().mockResolvedValue(answer());
  vi.mocked(checkEmail)
    .mockReset()
    .mockResolvedValue(answer({ valid: true }));
  vi.mocked(bindEmail).mockReset().mockResolvedValue(answer());
});

const country = (country_code: string) => CountryInfo({ country_code });
const type = (id_type: string) => OverseaIdTypeModel({ id_type });

// Only the listed properties are compared. The first row names no account type and so expects the
// fallback "bs"; the mainland card is sent as "domestic_ids" although "national_ids" was chosen.
test.each<[string, Answers, object]>([
  [
    'the chosen document',
    { license: 'QVNZ', oversea1_id_number: 'AB1', oversea1_id_type_model: type('passport_ids') },
    { idNo: 'AB1', idType: 'passport_ids', accountType: 'bs' },
  ],
  [
    'a mainland card under the name of the register',
    {
      ...{ license: 'QVTUVO', oversea1_id_number: '1', country: country('CHN') },
      oversea1_issue_country: country('CHN'),
      ...{ oversea1_id_type_model: type('national_ids') },
      ...{ oversea1_id_type_model2: type('passport_ids'), oversea1_id_number2: 'E2' },
    },
    {
      ...{ idNo: '1', idType: 'domestic_ids' },
      ...{ idNo2: 'E2', idType2: 'passport_ids', issueCountry2: 'CHN' },
    },
  ],
  [
    'the card that was read',
    { license: 'QVNZ', country: country('CHN'), id_number: '110101', open_account_type: 'ib' },
    { idNo: '110101', idType: 'domestic_ids', accountType: 'ib' },
  ],
  [
    'MyInfo',
    { license: 'QVSG', use_my_info: 0, my_info_id_card: 'S1', my_info_id_type: 'national_ids' },
    { idNo: 'S1', idType: 'national_ids' },
  ],
])('asks about %s', async (_, answers, info) => {
  fillForm(answers);
  await checkIdentity({ load }, { withEmail: false });
  expect(checkBaseInfo).toHaveBeenCalledWith(expect.objectContaining(info));
  expect(checkEmail).not.toHaveBeenCalled();
});

// Both limits are inclusive. Born on 2009-02-01 the applicant is still 17, a day earlier 18;
// 1907-01-31 makes 120, which is accepted, and 1906-01-31 makes 121.
test.each([
  ['2009-02-01', 'Age must not be less than 18 years old'],
  ['2009-01-31', undefined],
  ['1907-01-31', undefined],
  ['1906-01-31', 'Do not support opening account above the age of 120'],
])('born on %s', async (birthday, refusal) => {
  fillForm({ email: 'a@b.c', oversea1_birthday: option('', birthday) });
  const accepted = await checkIdentity({ load }, { withEmail: true, oldest: 120 });
  // The address is bound before the age is checked, so this holds for refused applicants too.
  expect(bindEmail).toHaveBeenCalledWith('a@b.c');
  expect(accepted).toBe(!refusal);
  expect(vi.mocked(showToast).mock.calls).toEqual(refusal ? [[refusal]] : []);
});
