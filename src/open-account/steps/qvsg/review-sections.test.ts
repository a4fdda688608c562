import { expect, test, vi } from 'vitest';
import { getFormField } from '../../model/oa-model.ts';
import { TradeProduct } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import type { Answers } from '../../testing/fill-form.ts';
import { openStep } from '../../testing/open-step.ts';
import OaSGCARPage from './OaSGCARPage.tsx';
import { resultPictures, sections } from './review-sections.ts';

vi.mock('../../model/track.ts');

const open = (answers: Answers, products: string[] = []) =>
  openStep(OaSGCARPage, { license: 'QVSG', ...answers }, () => {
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
  await open(answers, products);
  expect(getFormField('regulatory_car_a')).toEqual(ticked);
});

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
  await open(answers);
  const pictures = resultPictures(new AbortController().signal);
  const found = sections.filter(section => section.lacks(pictures)).map(({ title }) => title);
  expect(found.join()).toBe(lacking);
});

test('a "yes" asks for its details', async () => {
  const step = await open({ regulatory_car_b1: [0] });
  expect(step.item('regulatory_car_b1')).toBeUndefined();
  (step.item('oaCarCstQua') as unknown as { onFold(): void }).onFold();
  expect(step.item('regulatory_car_b1_college')).toBeDefined();
  expect(step.item('regulatory_car_b2_year')).toBeUndefined();
  step.answer('regulatory_car_b2', [2]);
  expect(step.complaint('regulatory_car_b2_year')).toContain('Year');
});
