/*
 * Tests the account review through the opened page and the shared model: which products count as
 * traded, which sections report a missing answer, and when detail fields appear. Each test opens
 * the step with given answers and session products, then compares the drawn items, the submitted
 * review or the result of lacks.
 */
import { expect, test, vi } from 'vitest';
import type { FormStepEntry } from '../../flow/form-step.tsx';
import { topStep } from '../../flow/stack.ts';
import { saveFormField } from '../../model/oa-model.ts';
import { TradeProduct } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import { customerAccountReview } from '../../submission/customer-account-review.ts';
import type { Answers } from '../../testing/fill-form.ts';
import { openStep } from '../../testing/open-step.ts';
import OaSGCARPage from './OaSGCARPage.tsx';
import { resultPictures, sections } from './review-sections.ts';

vi.mock('../../model/track.ts');

const open = (answers: Answers, products: string[] = []) =>
  openStep(OaSGCARPage, { license: 'QVSG', ...answers }, () => {
    // One name serves as product name, permission field and product, so an answer such as
    // opt_perm: false switches off exactly that product.
    session.tradeProducts = products.map(perm =>
      TradeProduct({ name: perm, perm_fields: [perm], products: [perm] }),
    );
  });

test.each([
  [['stk_perm'], {}, [0]],
  [['stk_perm', 'opt_perm', 'fut_perm'], {}, [0, 1, 2]],
  [['opt_perm', 'fut_perm'], { opt_perm: false }, [0, 2]],
  [['opt_perm'], { regulatory_car_a: [] }, []],
])('of %j with %j are ticked as traded: %j', async (products, answers, ticked) => {
  // Position 0 is ticked even where stk_perm isn't offered. In the last case the stored empty list
  // wins over the products, so nothing is ticked.
  const { item } = await open(answers, products);
  expect(item('regulatory_car_a')?.value).toEqual(ticked);
});

test('what was ticked for the applicant follows the products, their own ticks stay', async () => {
  const { item, answer } = await open({}, ['opt_perm', 'fut_perm']);
  // The refresh rebuilds the items, since saveFormField changes the model without going through
  // the form.
  const shownAndSent = () => {
    (topStep() as FormStepEntry).state.form.refresh();
    return [item('regulatory_car_a')?.value, customerAccountReview().A.choices];
  };
  // Without opt_perm position 1 drops out, leaving [0, 2]. The review sends positions plus one,
  // hence "1,3".
  saveFormField('opt_perm', false);
  expect(shownAndSent()).toEqual([[0, 2], '1,3']);
  // From here on the applicant's own list is stored, so withdrawing fut_perm no longer alters it.
  answer('regulatory_car_a', [2, 4]);
  saveFormField('fut_perm', false);
  expect(shownAndSent()).toEqual([[2, 4], '3,5']);
});

/**
 * An empty list of their own keeps the traded products from making the applicant versed.
 */
const NONE = { regulatory_car_a: [] };
test.each<[lacking: string, answers: Answers]>([
  ['', {}],
  ['', { regulatory_car_b1: [0] }],
  ['oaCarCstQua', { regulatory_car_b2: [0] }],
  ['', { regulatory_car_b2: [0], regulatory_car_b2_year: { value: '2015', server: 9 } }],
  ['oaCarWorkExp', { regulatory_car_c: [3] }],
  ['oaCarEduPro', { ...NONE, regulatory_car_d1: 1 }],
  ['', { ...NONE, regulatory_car_c: [3], regulatory_car_c_company: 'Clay', regulatory_car_d1: 1 }],
  ['oaCarEduPro', { regulatory_car_d1: 0, regulatory_car_d1_score_highest: '95' }],
  [
    '',
    {
      ...{ regulatory_car_d1: 0, regulatory_car_d1_score_highest: '95' },
      regulatory_car_d1_score_img: '/1',
    },
  ],
  ['oaCarEduPro', { regulatory_car_e2: 0 }],
])('lacks an answer in "%s": %j', async (lacking, answers) => {
  // lacks reads the answers from the shared model, which opening the step fills. The picture slots
  // are new ones and start from those answers too.
  await open(answers);
  const pictures = resultPictures(new AbortController().signal);
  const found = sections.filter(section => section.lacks(pictures)).map(({ title }) => title);
  expect(found.join()).toBe(lacking);
});

test('a "yes" asks for its details', async () => {
  const step = await open({ regulatory_car_b1: [0] });
  expect(step.item('regulatory_car_b1')).toBeUndefined();
  // The section starts folded, so its fields can be found only after this. The item's type doesn't
  // show onFold, hence the cast.
  (step.item('oaCarCstQua') as unknown as { onFold(): void }).onFold();
  expect(step.item('regulatory_car_b1_college')).toBeDefined();
  expect(step.item('regulatory_car_b2_year')).toBeUndefined();
  // Ticking a qualification makes the year asked, and as it is still empty the field complains.
  step.answer('regulatory_car_b2', [2]);
  expect(step.complaint('regulatory_car_b2_year')).toContain('Year');
});
