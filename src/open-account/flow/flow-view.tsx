import { t } from '../../strings/text.ts';
import { Picture } from '../../ui/picture.tsx';
import backArrow from '../../ui/pictures/ic_base_toolbar_back.svg?raw';
import customerService from '../../ui/pictures/ic_oa_customer_service.svg?raw';
import close from '../../ui/pictures/ic_oa_dialog_close.svg?raw';
import { session } from '../model/session.ts';
import { openCustomerService } from './customer-service.ts';
import styles from './flow-view.module.css';
import { closeAndRemember, goBack } from './leave.ts';
import { isNoticeShown } from './opening-notice.tsx';
import { type StackEntry, stack } from './stack.ts';

/** The flow: its top bar and the step on top of the stack. */
export function FlowView() {
  const step = stack.value.at(-1);
  return (
    <div class={`${styles.flow} ${isNoticeShown.value ? styles.blurred : ''}`}>
      <TopNavBar step={step} />
      {step && <StepView key={step.id} step={step} />}
    </div>
  );
}

function TopNavBar({ step }: { step: StackEntry | undefined }) {
  const { title, closeButton, customerService: service } = step?.definition ?? {};
  return (
    <header class={styles.bar}>
      <button type="button" aria-label={t('labelBack')} onClick={() => goBack('arrow')}>
        <Picture svg={backArrow} width={18} height={18} />
      </button>
      <h1 class={styles.title}>{t(title ?? session.barTitle)}</h1>
      <div class={styles.actions}>
        {step && service !== false && (
          <button
            type="button"
            aria-label={t('labelCustomerService')}
            onClick={() => openCustomerService(step)}
          >
            <Picture svg={customerService} width={18} height={18} />
          </button>
        )}
        {closeButton !== false && (
          <button type="button" aria-label={t('labelClose')} onClick={closeAndRemember}>
            <Picture svg={close} width={12} height={12} />
          </button>
        )}
      </div>
    </header>
  );
}

/** What covers a step leaves it out of reach: a key on its focused button must not submit it twice. */
function StepView({ step }: { step: StackEntry }) {
  const { View, belowBar } = step.definition;
  const isFailed = step.failed.value.length > 0;
  const isLoading = step.loading.value > 0;
  return (
    <main class={`${styles.flow} ${belowBar ? styles.belowBar : ''}`} aria-busy={isLoading}>
      <div class={styles.body} inert={isLoading || isFailed}>
        <View step={step} />
      </div>
      {isLoading && (
        <div class={`${styles.cover} ${styles.loading}`}>
          <div class={styles.dots}>
            <i />
            <i />
            <i />
          </div>
        </div>
      )}
      {isFailed && !isLoading && (
        <div class={styles.cover}>
          <button type="button" class={styles.retry} onClick={() => retry(step)}>
            {t('oaRetry')}
          </button>
        </div>
      )}
    </main>
  );
}

function retry({ failed }: StackEntry) {
  for (const run of failed.peek()) run();
}
