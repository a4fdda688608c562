/*
 * Shows the page on which an applicant binds a phone number and then submits the application. The
 * number, calling code, verification code and reason live in signals of the step, which the inputs
 * write to and the requests read from. A code is requested first, which starts the countdown on
 * the button; finishing sends the reason where one is needed, binds the number and submits.
 * Whether a number is bound is judged by the loaded user info, so a repeated tap after a failed
 * submission goes straight to submitting.
 */
import { type Signal, signal } from '@preact/signals';
import { configuration } from '../../../common/common-model.ts';
import { isRefusal, success } from '../../../common/result.ts';
import { openNativePage, reportError } from '../../../platform/corvan-trade-plugin.ts';
import { t } from '../../../strings/text.ts';
import { Picture } from '../../../ui/picture.tsx';
import clear from '../../../ui/pictures/ic_prompt_close.svg?raw';
import { showToast } from '../../../ui/toast.ts';
import type { StackEntry } from '../../flow/stack.ts';
import { defineStep } from '../../flow/step.ts';
import { title } from '../../form/builders.ts';
import { digitsOnly } from '../../form/fields/typing.ts';
import { FormBottomButton } from '../../form/form-bottom-button.tsx';
import { taps } from '../../form/taps.ts';
import { FormPrimaryTitle } from '../../form/titles/titles.tsx';
import { isIbAccount } from '../../model/account-type.ts';
import { isHavePhoneInfo, userInfo } from '../../model/loaded/user-info-model.ts';
import { getFormField } from '../../model/oa-model.ts';
import { trackEvent } from '../../model/track.ts';
import { submitApplication } from '../../sending/submit.ts';
import { sendPhoneCode, usTelReason, verifyPhone } from '../../service/identity-operations.ts';
import { getUserInfo } from '../../service/start-operations.ts';
import { CountButton } from './count-button.tsx';
import styles from './verify-phone.module.css';

const SECTION = '验证手机号';
const dialling: Record<string, string> = { NZL: '+64', CHN: '+86', AUS: '+61' };

/**
 * The digits of a phone number, without the calling code that stands beside it: a pasted or filled-in number may
 * bring it along. That code may also be chosen later.
 */
function numberBeside(countryCode: Signal<string>) {
  const given = signal('');
  return {
    get value() {
      // With +65 chosen, "+65 9123 4567" becomes "+6591234567" and then "91234567". The code is
      // matched with its plus sign, so "6591234567" keeps all its digits.
      return digitsOnly(given.value.replace(/[^\d+]/g, '').replace(countryCode.value, ''));
    },
    set value(text) {
      // The text is stored as given and cut on reading, so a calling code chosen afterwards is
      // still taken off.
      given.value = text;
    },
  };
}

function createState() {
  // The location is compared in capitals, so "nzl" gives +64; an unknown or absent one falls back
  // to +65.
  const countryCode = signal(
    dialling[configuration.peek()?.location?.toUpperCase() ?? ''] ?? '+65',
  );
  // isSending is a plain field because nothing on the page displays it, while the signals redraw
  // the view.
  return {
    phone: numberBeside(countryCode),
    code: signal(''),
    reason: signal(''),
    countryCode,
    isCounting: signal(false),
    isSending: false,
  };
}
type Step = StackEntry<ReturnType<typeof createState>>;

const track = (event: string) => trackEvent(SECTION, event);
/** Without the plus sign, as the server takes it. */
const telCode = ({ countryCode }: Step['state']) => countryCode.value.slice(1);
/**
 * IB accounts are not asked, since sendCode turns them away with +1.
 */
const needsReason = ({ countryCode }: Step['state']) =>
  !isIbAccount() && countryCode.value === '+1';

/** Binds a phone number to a login that has none, then submits the application. */
export default defineStep({
  section: SECTION,
  belowBar: true,
  state: createState,
  View({ step }: { step: Step }) {
    const { phone, code, reason, countryCode, isCounting } = step.state;
    return (
      <>
        <div class={styles.page} {...taps}>
          <FormPrimaryTitle item={title(t('oaVerifyPhone'), { showLocation: false })} />
          <div class={styles.row}>
            <button type="button" class={styles.dialling} onClick={() => chooseCountryCode(step)}>
              {countryCode.value}
            </button>
            <Input
              value={phone}
              label={t('oaPleaseInputPhone')}
              keyboard="tel"
              autocomplete="tel-national"
            />
            {phone.value && (
              <button
                type="button"
                aria-label={t('labelClear')}
                data-keeps-focus
                onClick={() => {
                  phone.value = '';
                }}
              >
                <Picture svg={clear} width={18} height={18} />
              </button>
            )}
          </div>
          {needsReason(step.state) && (
            <div class={styles.row}>
              <Input value={reason} label={t('oaUsPhoneReason')} />
            </div>
          )}
          <div class={styles.row}>
            <Input
              value={code}
              label={t('oaVerifyCode')}
              keyboard="numeric"
              autocomplete="one-time-code"
            />
            <CountButton
              counting={isCounting.value}
              seconds={60}
              text={t('oaGetVerifyCode')}
              active={phone.value !== ''}
              onTap={() => sendCode(step)}
              onEnd={() => {
                // The end of the countdown is what clears the flag again, after sendCode has set
                // it.
                isCounting.value = false;
              }}
            />
          </div>
        </div>
        <FormBottomButton safeArea text={t('oaVerifyFinish')} onTap={() => verify(step)} />
      </>
    );
  },
});

interface InputProps {
  /**
   * Either a signal or an object with accessors such as numberBeside, so the phone field gets its
   * digits cleaned without Input knowing about it.
   */
  value: { value: string };
  label: string;
  /** "numeric" accepts digits only. "text" by default. */
  keyboard?: 'tel' | 'numeric' | 'text';
  autocomplete?: string;
}

const Input = ({ value, label, keyboard = 'text', autocomplete = 'off' }: InputProps) => (
  <label class={styles.input}>
    <span aria-hidden class={value.value ? styles.label : styles.hidden}>
      {label}
    </span>
    <input
      aria-label={label}
      inputMode={keyboard}
      autocomplete={autocomplete}
      placeholder={label}
      value={value.value}
      onInput={event => {
        const { value: typed } = event.currentTarget;
        value.value = keyboard === 'numeric' ? digitsOnly(typed) : typed;
        // Typing "12a" into the code stores "12" again, and an unchanged signal causes no redraw,
        // so the field has to be corrected by hand or the letter would stay visible.
        event.currentTarget.value = value.value;
      }}
    />
  </label>
);

async function chooseCountryCode({ state }: Step) {
  // An empty answer leaves the chosen code unchanged.
  const answer = await openNativePage({
    name: 'openSelectCountryCode',
    params: {
      countryCode: state.countryCode.value,
      license: getFormField('license'),
    },
  }).catch(reportError);
  // some hosts leave out the plus sign
  if (answer) state.countryCode.value = `+${answer.replace(/\D/g, '')}`;
}

async function sendCode({ state }: Step) {
  if (!state.phone.value) return showToast(t('oaPleaseInputPhone'));
  if (isIbAccount() && state.countryCode.value === '+1') return showToast(t('oaIbNotAllowUsTips'));
  if (state.isSending) return;
  // Set before the request is awaited, so a second tap in the meantime sends no second message;
  // the countdown starts later, after a successful reply.
  state.isSending = true;
  const isSent = await sendPhoneCode(state.phone.value, telCode(state));
  state.isSending = false;
  track(isSent ? '发送验证码成功' : '发送验证码失败');
  if (!isSent) return;
  state.isCounting.value = true;
  showToast(t('oaVerifyCodeSuccess'));
}

async function verify(step: Step) {
  const { code, reason } = step.state;
  // While a load covers the page a further tap is ignored, which keeps a code from being submitted
  // twice.
  if (step.cover.peek()) return;
  // the number was bound, but the submission failed: the code can't be used again
  if (isHavePhoneInfo()) return submitApplication(step);
  if (!code.value) return showToast(t('oaPleaseInputVerifyCode'));
  if (needsReason(step.state)) {
    if (!reason.value) return showToast(t('oaUsPhoneReasonTips'));
    // The reason goes first and must be accepted: if it fails, the code is still unused and the
    // applicant can simply try again.
    const told = await step.load(() => usTelReason(reason.value), 'toast');
    if (!told.isSuccess) return;
  }
  const bound = await step.load(() => bind(step.state), 'toast');
  track(bound.isSuccess ? '绑定成功' : '绑定失败');
  if (bound.isSuccess) await submitApplication(step);
}

/**
 * Success is judged by the user info and not by the reply alone. A refused code leads to a fresh
 * look at the user info, and if that now has a phone number, the refusal is turned into a success;
 * otherwise the original reply is returned and shown as a toast.
 */
async function bind(state: Step['state']) {
  const { phone, code } = state;
  const reply = await verifyPhone(phone.value, telCode(state), code.value);
  // Stored locally because isHavePhoneInfo is asked right below, and again by verify if the
  // submission fails and the applicant taps once more.
  if (reply.isSuccess) userInfo.phone = phone.value;
  // a code works only once: the server may have accepted it before, and its answer been lost
  else if (isRefusal(reply)) await getUserInfo();
  return isHavePhoneInfo() ? success() : reply;
}
