/*
 * Checks that MyInfo data are accepted only if both countries match the form, and how many steps
 * are closed otherwise.
 */
import { expect, test, vi } from 'vitest';
import { failure } from '../../common/result.ts';
import type { StackEntry } from '../flow/stack.ts';
import { forgetForm, saveFormField } from '../model/oa-model.ts';
import { CountryInfo } from '../model/option-values.ts';
import { session } from '../model/session.ts';
import { getSingPassInfo } from '../service/identity-operations.ts';
import { loadMyInfo } from './load-my-info.ts';

vi.mock('../../ui/toast.ts');
vi.mock('../service/identity-operations.ts');

const person = (born_country: string) => ({
  ...{ isSuccess: true },
  data: { country: 'SGP', born_country },
});

// The last column lists the arguments of each pop call: 2 steps for a wrong country, 1 for an
// expired pass.
test.each([
  ['fits the countries', person('MYS'), []],
  ['tells another country of birth', person('SGP'), [[2]]],
  ['is of an expired pass', failure('', 14081), [[1]]],
])('what MyInfo tells %s', async (_, reply, pops) => {
  // loadMyInfo returns early once session.isSingPass is set, so a flag kept from the first row
  // would skip the fetch in the next.
  forgetForm();
  saveFormField('country', CountryInfo({ country_code: 'SGP' }));
  saveFormField('born_country', CountryInfo({ country_code: 'MYS' }));
  vi.mocked(getSingPassInfo).mockResolvedValue(reply as never);
  const pop = vi.fn();
  const isThere = await loadMyInfo({ load: (call => call()) as StackEntry['load'], pop });
  expect(pop.mock.calls).toEqual(pops);
  expect([isThere, session.isSingPass]).toEqual(Array(2).fill(!pops.length));
});
