import type { ComponentChildren } from 'preact';
import { useRef } from 'preact/hooks';
import { t } from '../../strings/text.ts';
import { useFocus } from '../../ui/layers.tsx';
import { Picture } from '../../ui/picture.tsx';
import backArrow from '../../ui/pictures/ic_base_toolbar_back.svg?raw';
import customerService from '../../ui/pictures/ic_oa_customer_service.svg?raw';
import close from '../../ui/pictures/ic_oa_dialog_close.svg?raw';
import { RetryView } from '../../ui/retry-view.tsx';
import { useSettling } from '../../ui/settling.ts';
import { session } from '../model/session.ts';
import { openCustomerService } from './customer-service.ts';
import styles from './flow-view.module.css';
import { closeAndRemember, goBack } from './leave.ts';
import type { Loads } from './loads.ts';
import { isNoticeShown } from './opening-notice.tsx';
import { type StackEntry, stack } from './stack.ts';

/** The top bar and the step on top of the stack; before the first step, the views of the launch. */
export function FlowView({ launching }: { launching: Loads }) {
  const step = stack.value.at(-1);
  return (
    <div class={`${styles.flow} ${isNoticeShown.value ? styles.blurred : ''}`}>
      <TopNavBar step={step} />
      <Content
        // the first step takes over the loading view of the launch
        key={step?.id ?? 1}
        loads={step ?? launching}
        class={step?.definition.belowBar ? styles.belowBar : ''}
      >
        {step && <step.definition.View step={step} />}
      </Content>
    </div>
  );
}

function TopNavBar({ step }: { step: StackEntry | undefined }) {
  const { title, closeButton, customerService: service } = step?.definition ?? {};
  const text = t(title ?? session.barTitle);
  const element = useRef<HTMLElement>(null);
  useSettling(element, step);
  return (
    <header ref={element} class={styles.bar}>
      <button type="button" aria-label={t('labelBack')} onClick={() => goBack('arrow')}>
        <Picture svg={backArrow} width={18} height={18} />
      </button>
      <h1 class={`${styles.title} ${text.length > 30 ? styles.long : ''}`}>{text}</h1>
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

interface ContentProps {
  loads: Loads;
  class: string | undefined;
  children: ComponentChildren;
}

/**
 * The step on top, and before the first one a loading view. A covered step is inert: the Enter key on its
 * focused button must not submit it twice.
 */
function Content({ loads, class: own, children }: ContentProps) {
  const element = useRef<HTMLElement>(null);
  const cover = loads.cover.value ?? (children ? null : 'loading');
  useFocus(element, !cover);
  useSettling(element, !cover);
  return (
    <main
      ref={element}
      tabIndex={-1}
      class={`${styles.flow} ${own}`}
      aria-busy={cover === 'loading'}
    >
      <div class={styles.body} inert={cover !== null}>
        {children}
      </div>
      {cover === 'loading' && (
        <div class={`${styles.cover} ${styles.loading}`} role="img" aria-label={t('labelLoading')}>
          <div class={styles.dots}>
            <i />
            <i />
            <i />
          </div>
        </div>
      )}
      {cover === 'retry' && (
        <div class={`${styles.cover} ${styles.failed}`}>
          <RetryView reason={loads.reason.value} onRetry={loads.retry} />
        </div>
      )}
    </main>
  );
}
