/*
 * Shows the risk disclosure with its representative and recording, and lets the applicant go on
 * only with the box ticked. The loaded disclosure lives in a signal that is the step's own state:
 * loads fills it and form reads it. While it is null, the form has no card and an empty text.
 */
import { type Signal, signal } from '@preact/signals';
import { isWebAddress } from '../../../platform/corvan-trade-plugin.ts';
import { t } from '../../../strings/text.ts';
import { AudioPlayer } from '../../../ui/audio-player.tsx';
import { ServerPicture } from '../../../ui/server-picture.tsx';
import { showToast } from '../../../ui/toast.ts';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import { hint, singleCheckBox, title } from '../../form/builders.ts';
import { FormPadding } from '../../form/items.ts';
import { getRegularTextStyle } from '../../form/text-styles.ts';
import { getFormField } from '../../model/oa-model.ts';
import { hkRiskDisclosure } from '../../service/reference-operations.ts';
import styles from './risk-disclosure.module.css';

/**
 * Derived from what the service returns, so a field changed there shows up here as a type error.
 */
type Disclosure = NonNullable<Awaited<ReturnType<typeof hkRiskDisclosure>>['data']>;
type Step = FormStepEntry<Signal<Disclosure | null>>;

/** The risks, as a licensed representative explains them in writing and in a recording. */
export default formStep({
  section: '风险披露视频',
  own: () => signal<Disclosure | null>(null),

  // nobody can accept what was never shown
  async loads({ load, state }: Step) {
    const { data } = await load(hkRiskDisclosure, 'retry');
    // A reply without data becomes null, the one value that form takes for "nothing to show".
    state.own.value = data ?? null;
  },

  // Reads the signal through value and not through peek(), so a reactive context that builds the
  // form follows the loaded disclosure.
  form({ state }) {
    const disclosure = state.own.value;
    return {
      title: title(t('oaHkRiskDisclosure'), { subtitle: t('oaHkRiskDisclosureText1') }),
      main: disclosure
        ? [
            {
              kind: 'customContent',
              name: 'oa_hk_risk_disclosure_audio',
              padding: FormPadding.cardItem,
              content: <Representative disclosure={disclosure} />,
            },
          ]
        : [],
      items: [
        hint(disclosure?.content ?? '', {
          name: 'oa_hk_risk_disclosure_detail',
          titleStyle: getRegularTextStyle('B2', 14, { height: 1.4 }),
        }),
      ],
      foot: [singleCheckBox('HK_RISK_DISCLOSURE_CHECK', t('oaHkRiskDisclosureText2'))],
    };
  },

  // An unanswered box counts like an unticked one: the toast appears and the step stays.
  next: step =>
    getFormField('HK_RISK_DISCLOSURE_CHECK')
      ? step.next()
      : showToast(t('oaHkRiskDisclosureToast')),
});

/** The length of the recording. */
const LENGTH = '11:00';

/**
 * Puts the card together from what the server sent. Photo and recording are each left out if their
 * address is unusable, and a missing name or number becomes an empty string in its sentence. The
 * time under the player is the constant LENGTH and isn't read from the recording.
 */
function Representative({ disclosure }: { disclosure: Disclosure }) {
  // Null, an empty text and anything that isWebAddress refuses all end as null. The check gets the
  // text as sent; blanks around it are cut off afterwards.
  const address = (text: string | null) => (text && isWebAddress(text) ? text.trim() : null);
  const photo = address(disclosure.licensee_photo);
  const recording = address(disclosure.content_audio);
  return (
    <div class={styles.card}>
      {photo && <ServerPicture src={photo} class={styles.photo} />}
      <div class={styles.who}>
        <strong>{t('oaHkRiskDisclosureHost', disclosure.licensee ?? '')}</strong>
        {t('oaHkRiskDisclosureNumber', disclosure.license_number ?? '')}
      </div>
      {recording && (
        <div class={styles.recording}>
          <div class={styles.player}>
            <AudioPlayer src={recording} />
          </div>
          {t('oaHkRiskDisclosureTime', LENGTH)}
        </div>
      )}
    </div>
  );
}
