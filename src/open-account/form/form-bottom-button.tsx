import { t } from '../../strings/text.ts';
import { Button } from '../../ui/button.tsx';
import { spaced } from './fields/field-frame.tsx';
import styles from './form-bottom-button.module.css';
import { taps } from './taps.ts';

export interface BottomButton {
  text: string;
  onTap: () => void;
}

interface FormBottomButtonProps {
  /** Without it the button is disabled. */
  onTap?: (() => void) | undefined;
  text?: string;
  padding?: string;
  /** For a secondary action. False by default. */
  outlined?: boolean;
  /** Keeps clear of the system's bar at the lower edge. False by default. */
  safeArea?: boolean;
  /** A smaller button before it. */
  before?: BottomButton | undefined;
}

/** The button below a form. */
export function FormBottomButton({
  onTap,
  text,
  padding,
  outlined = false,
  safeArea = false,
  before,
}: FormBottomButtonProps) {
  return (
    <div class={safeArea ? styles.safe : undefined} {...taps}>
      <div class={styles.row} style={spaced(padding)}>
        {before && (
          <Button class={`${styles.button} ${styles.outlined}`} onTap={before.onTap}>
            {before.text}
          </Button>
        )}
        <Button class={`${styles.button} ${outlined ? styles.outlined : ''}`} onTap={onTap}>
          {text ?? t('oaContinue')}
        </Button>
      </div>
    </div>
  );
}
