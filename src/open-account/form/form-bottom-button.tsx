import { t } from '../../strings/text.ts';
import { Button } from '../../ui/button.tsx';
import { spaced } from './fields/field-frame.tsx';
import styles from './form-bottom-button.module.css';
import { taps } from './taps.ts';

interface FormBottomButtonProps {
  /** Absent where there is nothing to do yet. */
  onTap?: (() => void) | undefined;
  text?: string;
  padding?: string;
  /** For what stands beside the usual way on. */
  outlined?: boolean;
  /** Keeps clear of the system's bar at the lower edge. */
  safeArea?: boolean;
}

/** The button below a form. */
export function FormBottomButton({
  onTap,
  text,
  padding,
  outlined = false,
  safeArea = false,
}: FormBottomButtonProps) {
  return (
    <div class={safeArea ? styles.safe : undefined} {...taps}>
      <div style={spaced(padding)}>
        <Button class={`${styles.button} ${outlined ? styles.outlined : ''}`} onTap={onTap}>
          {text ?? t('oaContinue')}
        </Button>
      </div>
    </div>
  );
}
