/*
 * Prepares, asks for and validates the applicant's trading experience for each product group.
 * prepareExperiences first brings the stored answers into line with the options offered now;
 * experienceItems then builds the picker, and its validator compares the codes of the answer with
 * the product's and the entity's limits. The list of frequencies and the least one come from the
 * same entry of tradeTimes, so the two have to be changed together.
 */
import { type TextKey, t } from '../../../strings/text.ts';
import { picker } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { showInvestExperiencePickerDialog } from '../../form/pickers/invest-experience.tsx';
import type { Validator } from '../../form/validators.ts';
import { getAge } from '../../model/birthday.ts';
import { type Entity, ofEntity } from '../../model/license.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { type FormDataString, type InvestExp, sameOption } from '../../model/option-values.ts';
import { numbered } from '../../model/options/array-resource.ts';
import { productExperience } from '../../model/options/product-experience.ts';
import { isGranted, offeredGroups, type ProductGroup } from '../../model/trade-products.ts';

/** The codes are the years themselves, but 6 stands for 6 to 10. */
const tradeYears = () => numbered('oaExpTradeYears', 0, 7);

interface TradeTimes {
  /**
   * A function, so that the list is built when it is asked for and not when the module loads.
   */
  options: () => FormDataString[];
  /** The code of the lowest frequency that is enough. */
  least: number;
  tooLow: TextKey;
}
const usualTimes: TradeTimes = {
  options: () => numbered('oaExpTradeTimes', 0, 1),
  least: 1,
  tooLow: 'oaExpTradeTimesTooLow',
};

/** How often somebody has traded in a year. */
const tradeTimes: Record<Entity, TradeTimes> = {
  QVNZ: usualTimes,
  QVTUVO: usualTimes,
  QVAU: usualTimes,
  QVSG: {
    // This list has codes of its own, which is why its least is 21 where the usual list has 1.
    options: () => numbered('oaExpTradeTimes', 2, 6, 20),
    least: 21,
    tooLow: 'oaExpTradeTimesTooLowSgp',
  },
  QVLX: usualTimes,
  QVHK: usualTimes,
};
const timesList = () => ofEntity(tradeTimes).options();

/**
 * Code 0 is the level that the validator turns down.
 */
const knowledge = () => numbered('oaExpKnowledgeLevel', 0, 2);

export const experienceKeys = Object.values(productExperience).map(({ experience }) => experience);

/** Keeps the experience that is offered here; where there is none, stores the usual one. */
export function prepareExperiences() {
  const [years, times] = [tradeYears(), timesList()];
  // Picked by position in the lists: years[2] is the third entry, which is code 2.
  const usual: InvestExp = {
    tradeYears: years[2]!,
    tradeTimes: times[1]!,
    tradeKnowledge: knowledge()[2]!,
  };
  // Returns the option of the current list, not the stored object, or null when nothing in the
  // list matches.
  const listed = (list: FormDataString[], answer: FormDataString | null | undefined) =>
    list.find(option => sameOption(option, answer)) ?? null;
  for (const { perm } of offeredGroups()) {
    const key = productExperience[perm]?.experience;
    // Products that are not granted keep whatever is stored for them.
    if (!key || !isGranted(perm)) continue;
    const stored = getFormField(key);
    const kept = {
      tradeYears: listed(years, stored?.tradeYears),
      tradeTimes: listed(times, stored?.tradeTimes),
      tradeKnowledge: listed(knowledge(), stored?.tradeKnowledge),
    };
    // Years and frequency decide together: if either is no longer listed, the whole answer gives
    // way to the usual one.
    saveFormField(key, kept.tradeYears && kept.tradeTimes ? kept : usual);
  }
}

/** Asks for how long, how often and how well the applicant has traded a product. */
export function experienceItems({ perm, name }: ProductGroup): FormItem[] {
  const product = productExperience[perm];
  if (!product) return [];
  const title = t('oaInvestExp');
  return [
    picker(
      product.experience,
      title,
      current =>
        showInvestExperiencePickerDialog(title, [tradeYears(), timesList(), knowledge()], current),
      {
        subject: name ?? '',
        autoValidate: perm === 'stk_perm' || perm === 'opt_perm',
        ...(perm === 'stk_perm' && { trackKey: '投资信息' }),
        validators: [enough(product.leastYears, product.name ? t(product.name) : (name ?? ''))],
      },
    ),
  ];
}

/** Nobody trades before the age of 17. */
const enough =
  (least: number, product: string): Validator<InvestExp | null> =>
  answer => {
    const code = (part: FormDataString | null | undefined) => Number(part?.server);
    const years = code(answer?.tradeYears);
    const times = code(answer?.tradeTimes);
    if (years < least) return t('oaExpTradeYearsTooLow', product, least);
    // At the age of 20 three years pass and four do not; code 6 passes from the age of 23.
    if (years > getAge() - 17) return t('oaExpTradeYearsTooHigh');
    const { least: leastTimes, tooLow } = ofEntity(tradeTimes);
    if (times < leastTimes) return t(tooLow, product, product);
    return code(answer?.tradeKnowledge) === 0
      ? t('oaExpTradeKnowledgeTooLow', product, product)
      : null;
  };
