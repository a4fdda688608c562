import { success } from '../../../common/result.ts';
import { isChinese } from '../../../strings/language.ts';
import { type TextKey, t } from '../../../strings/text.ts';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import { choice, freeText, line, textItem, title } from '../../form/builders.ts';
import { type FormItem, FormPadding } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import type { KeyOf } from '../../model/answers.ts';
import { combinedHomeDetail } from '../../model/hk-home-address.ts';
import { hkAreas, homeArea } from '../../model/loaded/hk-areas.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { display } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import { loadHkAreas } from '../../sections/address/hong-kong.ts';
import { getGooglePlaceDetail } from '../../service/places.ts';

/** The parts of the address with their labels. The last two are required. */
const parts = [
  ['home_flat', 'flatOptional'],
  ['home_floor', 'floorOptional'],
  ['home_block', 'blockOptional'],
  ['home_estate', 'addressBuilding'],
  ['home_street', 'streetRoadName'],
] as const satisfies [KeyOf<string>, TextKey][];
const NEEDED = ['home_estate', 'home_street'];

/** The home address in Hong Kong. */
export default formStep({
  section: '地址信息',
  loads: loadHkAreas,

  form: step => ({
    title: title(t('oaHkAddressInfoTitle'), {
      subtitle: t('oaPleaseInputLiveAddress', display(getFormField('live_country'))),
    }),
    main: shown([session.noSelectCountryPage, residence], [true, () => wholeAddress(step)]),
    items: isChinese.value ? partItems().reverse() : partItems(),
  }),
  refreshOn: [...parts.map(([key]) => key), 'home_district'],

  next: step => step.next(),
});

const residence = () =>
  line(t('oaHkAddressInfoCurrentResidence'), display(getFormField('live_country')) || 'HK', {
    padding: FormPadding.cardItem,
  });

/** Shows the whole address, and suggests places that fill in its parts. */
const wholeAddress = (step: FormStepEntry) =>
  freeText(t('oaOverseaAddress'), {
    name: 'hk_home_detail',
    value: combinedHomeDetail().toUpperCase(),
    resetIfNeedWhenUpdate: true,
    required: true,
    upperCase: true,
    padding: FormPadding.cardItem,
    suggestionType: 'address',
    onClickFormField: id => void (id && fillParts(id, step)),
  });

const partItems = (): FormItem[] => [
  ...parts.map(([key, label]) =>
    textItem(key, t(label), { required: NEEDED.includes(key), max: 180, upperCase: true }),
  ),
  choice('home_district', t('area'), () => hkAreas.list, {
    value: homeArea(),
    dialogTitle: t('area'),
  }),
];

/** Replaces all these parts: a flat that the place lacks belonged to another building. */
async function fillParts(id: string, { load, state }: FormStepEntry) {
  await load(async () => {
    const part = await getGooglePlaceDetail(id);
    if (!part) return success();
    const street = [part('route'), part('street_number')].filter(Boolean).join(' ');
    const found = {
      home_flat: part('room'),
      home_floor: part('floor'),
      home_estate: part('subpremise'),
      home_street: street,
    };
    for (const [key, text] of Object.entries(found))
      saveFormField(key as keyof typeof found, text?.toUpperCase() || null);
    return success();
  }, 'silent');
  state.form.refresh();
}
