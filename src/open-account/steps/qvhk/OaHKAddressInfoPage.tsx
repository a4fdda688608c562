/*
 * Asks for the home address in separate fields and in one written line. The `hongKong` object
 * describes the fields and how they combine, and the same object goes to `prepareWholeLine`,
 * `wholeLine`, `followParts` and `checkWholeLine`, so the line and its parts are handled from one
 * definition. The Hong Kong areas are loaded first, because the district choice reads them.
 */
import { isChinese } from '../../../strings/language.ts';
import { type TextKey, t } from '../../../strings/text.ts';
import { formStep } from '../../flow/form-step.tsx';
import { choice, line, textItem, title } from '../../form/builders.ts';
import { upperCase } from '../../form/fields/typing.ts';
import { FormPadding, type InputItem } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import type { KeyOf } from '../../model/answers.ts';
import { combinedHomeDetail } from '../../model/hk-home-address.ts';
import { hkAreas, homeArea } from '../../model/loaded/hk-areas.ts';
import { getFormField } from '../../model/oa-model.ts';
import { display } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import { loadHkAreas } from '../../sections/address/hong-kong.ts';
import {
  type AddressInParts,
  checkWholeLine,
  followParts,
  prepareWholeLine,
  wholeLine,
} from '../../sections/address/whole-line.ts';

/**
 * From the smallest part to the largest, the order that `parts` relies on. A row without the third
 * element is optional, since `required` defaults to false.
 */
const rows: [key: KeyOf<string>, label: TextKey, required?: true][] = [
  ['home_flat', 'flatOptional'],
  ['home_floor', 'floorOptional'],
  ['home_block', 'blockOptional'],
  ['home_estate', 'addressBuilding', true],
  ['home_street', 'streetRoadName', true],
];

const hongKong: AddressInParts = {
  line: 'hk_home_detail',
  parts() {
    const parts: InputItem[] = [
      ...rows.map(([key, label, required = false]) =>
        textItem(key, t(label), { required, max: 180, upperCase: true }),
      ),
      choice('home_district', t('area'), () => hkAreas.list, {
        value: homeArea(),
        dialogTitle: t('area'),
      }),
    ];
    // `reverse` changes the array in place, which doesn't touch `rows`, as `parts` builds a new
    // array at each call. In Chinese the district comes first and the flat last.
    return isChinese.value ? parts.reverse() : parts;
  },
  // In capitals, like the text typed into the parts.
  inOneLine: () => combinedHomeDetail().toUpperCase(),
};

/** The home address in Hong Kong. */
export default formStep({
  section: '地址信息',
  loads: loadHkAreas,

  prepare: () => prepareWholeLine(hongKong),
  form: step => ({
    title: title(t('oaHkAddressInfoTitle'), {
      subtitle: t('oaPleaseInputLiveAddress', display(getFormField('live_country'))),
    }),
    main: shown(
      [session.noSelectCountryPage, residence],
      [
        true,
        () =>
          wholeLine(hongKong, step, {
            padding: FormPadding.cardItem,
            inputFormatters: [upperCase],
          }),
      ],
    ),
    items: hongKong.parts(),
  }),
  onChange: (key, step) => followParts(hongKong, key, step),

  check: step => checkWholeLine(hongKong, step),
  next: step => step.next(),
});

const residence = () =>
  line(t('oaHkAddressInfoCurrentResidence'), display(getFormField('live_country')) || 'HK', {
    padding: FormPadding.cardItem,
  });
