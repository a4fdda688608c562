/*
 * Shows whether the phone is in mainland China and lets the applicant go on only from abroad.
 * `enter` runs the country finder while the page is in use, and the view draws whatever `found`
 * reports. From there `goOn` asks the server for account types, or `chooseCountries` wipes the
 * answers and leads to the choice of countries, which is also where `goOn` ends if the types don't
 * fit. `location` is shared with the finder, which notes there that the applicant was sent to the
 * settings.
 */
import { isCorvanTradeLite } from '../../../common/common-model.ts';
import { isIOS } from '../../../platform/device.ts';
import { onResume } from '../../../platform/on-resume.ts';
import { type TextKey, t } from '../../../strings/text.ts';
import { Picture } from '../../../ui/picture.tsx';
import records from '../../../ui/pictures/ic_file.svg?raw';
import card from '../../../ui/pictures/ic_id.svg?raw';
import abroad from '../../../ui/pictures/ic_location.svg?raw';
import map from '../../../ui/pictures/ic_map.svg?raw';
import locating from '../../../ui/pictures/locating.svg?raw';
import failed from '../../../ui/pictures/location_failed.svg?raw';
import notOpen from '../../../ui/pictures/location_no_open.svg?raw';
import success from '../../../ui/pictures/location_success.svg?raw';
import { showToast } from '../../../ui/toast.ts';
import type { StackEntry } from '../../flow/stack.ts';
import { defineStep } from '../../flow/step.ts';
import { title } from '../../form/builders.ts';
import { FormBottomButton } from '../../form/form-bottom-button.tsx';
import { FormPrimaryTitle } from '../../form/titles/titles.tsx';
import { chosenCountries } from '../../model/country-rules.ts';
import { entityOf, updateLicense } from '../../model/license.ts';
import { location } from '../../model/loaded/location-model.ts';
import { saveFormField } from '../../model/oa-model.ts';
import { accountKind } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import { getOpenAccountTypes } from '../../service/start-operations.ts';
import { type CountryFinder, countryFinder, type Found } from './find-country.ts';
import styles from './location.module.css';

type Step = StackEntry<CountryFinder>;

/** Mainland Chinese can open an account only while they are abroad. */
export default defineStep<CountryFinder>({
  belowBar: true,
  canPop: () => false,
  state: countryFinder,

  // With `isCorvanTradeLite` the search doesn't start on entering, but the listener for coming
  // back is set in either case.
  enter({ state: finder }) {
    if (!isCorvanTradeLite.value) finder.start();
    // The flag is read and cleared before anything else, so one trip to the settings causes one
    // new search. On iOS the search also restarts as long as no latitude is known. With `mayAsk:
    // false` a renewed refusal ends in `no position` instead of bringing up the question at every
    // return.
    const stopListening = onResume(() => {
      const comesFromSettings = location.isOpenLocateSettings;
      location.isOpenLocateSettings = false;
      if (comesFromSettings || (isIOS() && location.latitude === null))
        finder.start({ mayAsk: false });
    });
    // Both have to end with the page: a listener left behind would start the finder again after it
    // was stopped.
    return () => {
      stopListening();
      finder.stop();
    };
  },

  // Reading `found.value` here makes the view follow the finder. The first button has a handler
  // only for `abroad`; in the other three states `onTap` is undefined. The refresh button calls
  // `start()` without options, so unlike a return to the page it may ask for permission.
  View({ step }) {
    const found = step.state.found.value;
    return (
      <>
        <div class={styles.page}>
          <div class={styles.header}>
            <Picture svg={map} class={styles.map} />
            <div class={styles.found} role="status">
              <Finding found={found} onRefresh={() => step.state.start()} />
            </div>
            <Picture key={found} svg={pictures[found]} width={150} />
          </div>
          <FormPrimaryTitle item={title(t('accountopenRequire'))} />
          <ul class={styles.needs}>
            {needs.map(([picture, text]) => (
              <li key={text}>
                <Picture svg={picture} width={26} />
                {t(text)}
              </li>
            ))}
          </ul>
        </div>
        <FormBottomButton
          padding="10px 20px 0"
          onTap={found === 'abroad' ? () => goOn(step) : undefined}
        />
        <FormBottomButton
          safeArea
          outlined
          text={t('accountopenOtherDocument')}
          onTap={() => chooseCountries(step)}
        />
      </>
    );
  },
});

/**
 * The `Record` type demands a picture for each value of `Found`, so a new state won't compile
 * without one.
 */
const pictures: Record<Found, string> = {
  'nothing yet': locating,
  'no position': failed,
  mainland: notOpen,
  abroad: success,
};

/**
 * The text key also serves as the key of the list item, so it must not occur twice.
 */
const needs: [picture: string, text: TextKey][] = [
  [abroad, 'cOverseas'],
  [card, 'cIdcard'],
  [records, 'cEntryandexit'],
];

/**
 * Without a position only a message is shown, with a refresh button once the search has failed.
 * Both remaining states name the country, and mainland adds the apology.
 */
function Finding({ found, onRefresh }: { found: Found; onRefresh: () => void }) {
  if (found === 'nothing yet') return <strong>{t('locationAcquire')}</strong>;
  if (found === 'no position')
    return (
      <>
        <strong>{t('locationAcquire')}</strong>
        <p>{t('failLocation')}</p>
        <button type="button" onClick={onRefresh}>
          {t('oaRefreshing')}
        </button>
      </>
    );
  return (
    <>
      {t('getLocation')}
      <strong>{location.country}</strong>
      {found === 'mainland' && <p>{t('cSorry')}</p>}
    </>
  );
}

/** The server checks the position once more. */
async function goOn(step: Step) {
  // A failed request ends here and changes no answer, so the applicant can tap again.
  const reply = await step.load(() => getOpenAccountTypes(...chosenCountries()), 'toast');
  if (!reply.isSuccess) return;
  // Only a single type belonging to QVNZ goes straight on. An empty list shows that opening is
  // blocked, while two types, or one of another entity, lead to the choice of countries.
  const [type, ...others] = reply.data ?? [];
  if (!type) return showToast(t('accountOpenBlock'));
  if (others.length || entityOf(type.license) !== 'QVNZ') return chooseCountries(step);
  // The session is narrowed to the one type before the form and the license take it over, so all
  // three agree when the next step opens.
  session.openAccountTypes = [type];
  saveFormField('open_account_type', accountKind(type.value));
  updateLicense(type.license);
  saveFormField('use_my_info', 1);
  return step.next();
}

/** Starts again with the choice of countries. */
function chooseCountries(step: Step) {
  // Everything that depends on the countries is emptied before the page is pushed, so it opens
  // without a type, a license or any of the four countries. The button for another document and
  // `goOn` both come here; `goOn` does so before it has saved anything.
  session.noSelectCountryPage = false;
  session.openAccountTypes = [];
  // what was read belongs to the identity card
  session.isOCR = false;
  saveFormField('limited_country_code', null);
  saveFormField('open_account_type', null);
  updateLicense(null);
  for (const key of ['country', 'live_country', 'tax_country', 'born_country'] as const)
    saveFormField(key, null);
  return step.push('OaSelectCountryPage');
}
