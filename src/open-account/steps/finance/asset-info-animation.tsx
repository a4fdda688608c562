/*
 * Opens a modal dialog with a heading, a line of text and a round button, and gives it the
 * navigator's close callback. Both the button and a timer use that one callback, so the dialog
 * goes away after 5360 ms or earlier if the applicant continues.
 */
import { useEffect, useId, useRef } from 'preact/hooks';
import { t } from '../../../strings/text.ts';
import { open } from '../../../ui/navigator.ts';
import { Picture } from '../../../ui/picture.tsx';
import logo from '../../../ui/pictures/logo_background.svg?raw';
import arrow from '../../../ui/pictures/progress_arrow_right.svg?raw';
import styles from './asset-info-animation.module.css';

/** The time in which the ring fills up. */
const SHOWN_MS = 5360;

/** Encourages the applicant before the questions about money. Closes by itself. */
export const showAssetInfoAnimation = () => open(close => <AssetInfoAnimation leave={close} />);

function AssetInfoAnimation({ leave }: { leave: () => void }) {
  const page = useRef<HTMLDivElement>(null);
  const heading = useId();
  useEffect(() => {
    // A div takes focus from a script only because of its tabIndex of -1; preventScroll keeps the
    // browser from scrolling to it.
    page.current?.focus({ preventScroll: true });
    const timer = setTimeout(leave, SHOWN_MS);
    // If the dialog is unmounted before the time is up, the timer goes with it and cannot call
    // leave again.
    return () => clearTimeout(timer);
  }, []);
  return (
    <div
      ref={page}
      role="dialog"
      aria-modal="true"
      aria-labelledby={heading}
      tabIndex={-1}
      class={styles.page}
    >
      <Picture svg={logo} width={180} height={220} class={styles.picture} />
      <div class={styles.text}>
        <h2 id={heading}>{t('understandBackgroundInvesting')}</h2>
        <p>{t('understandBackgroundInvestingBehaviour')}</p>
      </div>
      <button type="button" class={styles.next} aria-label={t('oaContinue')} onClick={leave}>
        <svg class={styles.ring} viewBox="0 0 70 70" aria-hidden="true">
          <circle cx="35" cy="35" r="34" />
          <circle cx="35" cy="35" r="34" pathLength="1" />
        </svg>
        <Picture svg={arrow} width={24} height={24} />
      </button>
    </div>
  );
}
