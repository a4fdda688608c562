import { configuration } from '../../../common/common-model.ts';
import type { Result } from '../../../common/result.ts';
import { t } from '../../../strings/text.ts';
import { Picture } from '../../../ui/picture.tsx';
import camera from '../../../ui/pictures/ic_oa_camera.svg?raw';
import { showToast } from '../../../ui/toast.ts';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import { freeText, hint, title } from '../../form/builders.ts';
import { digitsOnly } from '../../form/fields/typing.ts';
import { getBoldTextStyle } from '../../form/text-styles.ts';
import { isCountryChina } from '../../model/loaded/customer-info-model.ts';
import { hasPassed } from '../../model/loaded/server-records.ts';
import { pickFile } from '../../pictures/pick-file.ts';
import { redrawn } from '../../pictures/redraw.ts';
import { startFaceVerify } from '../../sending/face-verify.ts';
import { ocrBankCard, verifyBankCard } from '../../service/identity-operations.ts';
import styles from './bank-card.module.css';

/** The card's number is never stored. */
type Step = FormStepEntry<{ number: string; isPicking: boolean }>;

/** A mainland bank card, which identifies applicants whose phone number doesn't. */
export default formStep({
  canPop: () => false,
  own: () => ({ number: '', isPicking: false }),

  form: (step: Step) => ({
    title: title(t('oaVerifyBankCardTitle'), {
      textStyle: getBoldTextStyle(24),
      showLocation: false,
    }),
    items: [
      hint(t(isCountryChina() ? 'oaVerifyBankCardTipsCn' : 'oaVerifyBankCardTips')),
      freeText(t('oaVerifyBankCardId'), {
        name: 'bank_card',
        value: step.state.own.number,
        resetIfNeedWhenUpdate: true,
        hintText: t('oaVerifyBankCardHint'),
        alwaysShowTitle: true,
        keyboardType: 'number',
        inputFormatters: [digitsOnly],
        onChanged(number) {
          step.state.own.number = number;
        },
        builder: field => (
          <div class={styles.row}>
            {field}
            <button
              type="button"
              class={styles.camera}
              aria-label={t('oaOcrButtonShoot')}
              onClick={() => readCard(step)}
            >
              <Picture svg={camera} width={18} />
            </button>
          </div>
        ),
      }),
    ],
  }),

  check({ state: { own } }) {
    if (!own.number) showToast(t('oaVerifyBankCardErrorTips'));
    return own.number !== '';
  },
  async next(step) {
    const { number } = step.state.own;
    const reply = await step.load(() => verifyBankCard(number).then(withDetail), 'toast');
    if (!reply.isSuccess) return;
    const { isTest } = configuration.peek() ?? {};
    if (!hasPassed(reply.data ?? (isTest ? { status: 'PASSED' } : null)))
      return showToast(t('oaVerifyBankCardErrorTips'));
    await startFaceVerify(() => step.next());
  },
});

/** Fills in the number from a photo of the card. */
async function readCard(step: Step) {
  const { own, form } = step.state;
  if (own.isPicking) return;
  own.isPicking = true;
  const picture = await pickFile('either');
  own.isPicking = false;
  if (!picture || !step.isOnTop()) return;
  const read = async () => ocrBankCard(await redrawn(picture)).then(withDetail);
  const reply = await step.load(read, 'toast');
  if (!reply.isSuccess) return;
  const number = digitsOnly(reply.data?.number ?? '');
  if (!number) return showToast(t('oaVerifyBankCardUnread'));
  own.number = number;
  form.refresh();
}

/** These operations explain a refusal in its detail. */
const withDetail = <T,>(reply: Result<T>): Result<T> => ({
  ...reply,
  message: reply.detail || reply.message,
});
