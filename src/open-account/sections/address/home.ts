import type { Signal } from '@preact/signals';
import { t } from '../../../strings/text.ts';
import { line, singleCheckBox, textItem } from '../../form/builders.ts';
import type { FormItems } from '../../form/form.ts';
import type { FormItem } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { getMediumTextStyle } from '../../form/text-styles.ts';
import { required } from '../../form/validators.ts';
import { codeOf } from '../../model/country-rules.ts';
import { isQVLX } from '../../model/license.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { display } from '../../model/option-values.ts';
import { isAsked } from '../../model/questions.ts';
import { session } from '../../model/session.ts';
import { trackEvent } from '../../model/track.ts';
import { editOrSave } from '../edit-or-save.ts';
import { lockedText } from '../locked-text.ts';
import type { SectionStep } from '../section-step.ts';
import { australianAddress } from './australia.ts';
import { fillAddress } from './look-up.ts';
import { mainlandAddress } from './mainland.ts';
import { newZealandAddress } from './new-zealand.ts';
import { addressText, cityStateAndPostcode, postcode } from './plain.ts';

const TRACK_KEY = '居住地址';
const SAME_AS_DOCUMENT = 'oversea2_sg_address_same_as_id_card';

/** The form of address, from `updateAddressType`. */
const addressType = () => getFormField('home_address_type') ?? '';
const isSearched = () => ['NZL', 'AUS'].includes(addressType());
const isMainland = () => addressType() === 'CHN';

export function prepareHomeAddress() {
  if (!isAsked(SAME_AS_DOCUMENT)) saveFormField(SAME_AS_DOCUMENT, null);
  else if (getFormField(SAME_AS_DOCUMENT) === null) saveFormField(SAME_AS_DOCUMENT, true);
}

const sameAsDocument = () =>
  singleCheckBox(
    SAME_AS_DOCUMENT,
    t(
      isQVLX() && codeOf('live_country') === 'IND'
        ? 'addressSameAsVoterId'
        : 'oaOverseaAddressSameAsIdCard',
    ),
    {
      titleTextStyle: getMediumTextStyle('B2', 14),
      hintText: t('oaOverseaAddressNeedToUploadAfter'),
      onChanged: isSame =>
        trackEvent('居住地址', `地址与身份证上地址一样${isSame ? '开启' : '关闭'}`),
    },
  );

interface Recognition {
  /** The address was read from a document. */
  isRecognised: boolean;
  isEditing: Signal<boolean>;
}

/** The home address, in the form of the country of residence. */
export function homeAddress(
  step: SectionStep,
  { isRecognised, isEditing }: Recognition,
): Pick<FormItems, 'main' | 'items'> {
  const isLocked = isRecognised && !isEditing.peek();
  const { form } = step.state;
  return {
    main: shown(
      [isRecognised, () => editOrSave(isEditing, form)],
      [!isLocked && session.noSelectCountryPage, residence],
      [isSearched(), () => search(step)],
      [
        isMainland(),
        () =>
          mainlandAddress('oversea2_cn_address', 'oversea2_cn_address_detail', {
            trackKey: TRACK_KEY,
          }),
      ],
      [isAsked(SAME_AS_DOCUMENT), sameAsDocument],
      [!isSearched() && !isMainland(), () => (isLocked ? lockedStreet() : street(step))],
    ),
    items: shown(
      [isMade('NZL'), newZealandAddress],
      [isMade('AUS'), () => australianAddress(form.refresh)],
      [addressType() === 'COMMON', cityStateAndPostcode],
      [
        !isSearched() && !isMainland() && addressType() !== 'COMMON',
        () => postcode('oversea2_zip_code'),
      ],
    ),
  };
}

const residence = (): FormItem =>
  line(t('oaLiveCountry'), display(getFormField('live_country')), { name: 'live_country' });

const searchKey = () => (addressType() === 'AUS' ? 'oversea2_aus_address' : 'oversea2_nzl_address');
/** The parts are asked for once the whole address has a value. */
const isMade = (type: string) => addressType() === type && getFormField(searchKey()) !== null;

const found = (step: SectionStep) => ({
  suggestionType: 'address' as const,
  onClickFormField: (id?: string) => void (id && fillAddress(id, step)),
});

function search(step: SectionStep): FormItem {
  const isFirst = getFormField(searchKey()) === null;
  return addressText([searchKey(), 'oaOverseaAddress'], {
    ...found(step),
    // without it nothing would ask for the parts
    ...(isFirst && { validators: [required(t('oaPleaseInputDetailAddress'))] }),
    trackKey: TRACK_KEY,
    onChanged: () => isFirst && step.state.form.refresh(),
  });
}

const STREET = 'oversea2_address_detail';

const street = (step: SectionStep) =>
  textItem(STREET, t('oaDetailAddress'), {
    required: t('oaPleaseInputDetailAddress'),
    trackKey: TRACK_KEY,
    ...(isQVLX() && found(step)),
  });

const lockedStreet = () =>
  lockedText(STREET, t('oaDetailAddress'), getFormField(STREET), {
    message: t('oaPleaseInput', t('oaDetailAddress')),
  });
