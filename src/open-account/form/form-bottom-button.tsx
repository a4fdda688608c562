import type { CSSProperties } from 'preact';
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
  color?: string;
  borderColor?: string;
  /** Keeps clear of the system's bar at the lower edge. */
  safeArea?: boolean;
}

/** The button below a form. */
export function FormBottomButton({
  onTap,
  text,
  padding,
  color,
  borderColor,
  safeArea = false,
}: FormBottomButtonProps) {
  const look = { ...(color && { '--fill': color }), ...(borderColor && { borderColor }) };
  return (
    <div class={safeArea ? styles.safe : undefined} style={look as CSSProperties} {...taps}>
      <div style={spaced(padding)}>
        <Button class={styles.button} onTap={onTap}>
          {text ?? t('oaContinue')}
        </Button>
      </div>
    </div>
  );
}
