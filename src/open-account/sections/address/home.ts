/*
 * Builds the form items of the home address, which depend on the country of residence and on
 * whether the address was read from a document. `prepareHomeAddress` sets the answers that the
 * form starts with, and `homeAddress` returns the items. Both get the address in parts from
 * `addressInParts`, so they work on the same country's form.
 */
import type { Signal } from '@preact/signals';
import { t } from '../../../strings/text.ts';
import { asked } from '../../form/asked.ts';
import { line, singleCheckBox, textItem } from '../../form/builders.ts';
import type { FormItems } from '../../form/form.ts';
import type { FormItem } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { getMediumTextStyle } from '../../form/text-styles.ts';
import { codeOf } from '../../model/country-rules.ts';
import { isQVLX } from '../../model/license.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { display } from '../../model/option-values.ts';
import { isAsked } from '../../model/questions.ts';
import { recallRegion } from '../../model/recognised-identity.ts';
import { session } from '../../model/session.ts';
import { trackEvent } from '../../model/track.ts';
import { editOrSave } from '../edit-or-save.ts';
import { lockedText } from '../locked-text.ts';
import type { SectionStep } from '../section-step.ts';
import { australia } from './australia.ts';
import { fillAddress } from './find-parts.ts';
import { mainlandAddress } from './mainland.ts';
import { newZealand } from './new-zealand.ts';
import { cityStateAndPostcode } from './plain.ts';
import { prepareWholeLine, wholeLine } from './whole-line.ts';

const trackKey = '居住地址';
const SAME_AS_DOCUMENT = 'oversea2_sg_address_same_as_id_card';

/** The address in parts, where the country of residence asks for one. */
export const addressInParts = () => [newZealand, australia].find(({ line }) => isAsked(line));

export function prepareHomeAddress() {
  // Null means not answered yet, and only then is the box ticked: an answer of false survives
  // another call. Where the question isn't asked, the answer goes back to null, so the box starts
  // ticked if it is asked later.
  if (!isAsked(SAME_AS_DOCUMENT)) saveFormField(SAME_AS_DOCUMENT, null);
  else if (getFormField(SAME_AS_DOCUMENT) === null) saveFormField(SAME_AS_DOCUMENT, true);
  prepareWholeLine(addressInParts());
}

/**
 * The label names the voter id only if `isQVLX` holds and the country of residence is IND; either
 * one alone gives the general label.
 */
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
  /**
   * `homeAddress` reads this with `peek`, so a change alone doesn't build the items again.
   * `editOrSave` gets the form along with it.
   */
  isEditing: Signal<boolean>;
}

/** The home address, in the form of the country of residence. */
export function homeAddress(
  step: SectionStep,
  { isRecognised, isEditing }: Recognition,
): Pick<FormItems, 'main' | 'items'> {
  // An address that wasn't read from a document is never locked, whatever `isEditing` says. The
  // lock makes the street read-only and hides the country of residence; the other items don't
  // depend on it.
  const isLocked = isRecognised && !isEditing.peek();
  const address = addressInParts();
  return {
    main: [
      ...shown(
        [isRecognised, () => editOrSave(isEditing, step.state.form)],
        [!isLocked && session.noSelectCountryPage, residence],
      ),
      ...asked(
        ...(address ? [wholeLine(address, step, { trackKey })] : []),
        ...mainlandAddress('oversea2_cn_address', 'oversea2_cn_address_detail', { trackKey }),
        sameAsDocument(),
        isLocked ? lockedStreet() : street(step),
      ),
    ],
    items: asked(
      // the parts follow once the line has been begun
      ...(address && getFormField(address.line) !== null ? address.parts() : []),
      ...cityStateAndPostcode(),
    ),
  };
}

const residence = (): FormItem =>
  line(t('oaLiveCountry'), display(getFormField('live_country')), { name: 'live_country' });

const STREET = 'oversea2_address_detail';

/**
 * Suggestions come only with `isQVLX`; otherwise the spread adds nothing. An empty text or a
 * single character calls `recallRegion`, two characters no longer do.
 */
const street = (step: SectionStep) =>
  textItem(STREET, t('oaDetailAddress'), {
    required: t('oaPleaseInputDetailAddress'),
    trackKey,
    ...(isQVLX() && {
      suggestionType: 'address',
      // whoever empties the line or types it anew has given up the suggestion
      onChanged: text => void (text.length < 2 && recallRegion()),
      // Without an id nothing is looked up. `STREET` tells `fillAddress` which answer to watch: if
      // it changes during the look-up, the parts found are dropped.
      onClickFormField: id => void (id && fillAddress(id, STREET, step)),
    }),
  });

/**
 * Shows the same answer as `street`, so the text is kept when editing starts or ends.
 */
const lockedStreet = () =>
  lockedText(STREET, t('oaDetailAddress'), getFormField(STREET), {
    message: t('oaPleaseInput', t('oaDetailAddress')),
  });
