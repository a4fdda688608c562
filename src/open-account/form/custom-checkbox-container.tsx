import type { ComponentChildren } from 'preact';
import { Picture } from '../../ui/picture.tsx';
import checkedMark from '../../ui/pictures/ic_oa_custom_checkbox_checked.svg?raw';
import styles from './custom-checkbox-container.module.css';

interface CustomCheckboxContainerProps {
  checked: boolean;
  /** Runs on a tap. The owner decides whether `checked` changes. */
  onChanged(checked: boolean): void;
  children: ComponentChildren;
}

/** A card that can be chosen. */
export const CustomCheckboxContainer = ({
  checked,
  onChanged,
  children,
}: CustomCheckboxContainerProps) => (
  <button
    type="button"
    aria-pressed={checked}
    class={`${styles.card} ${checked ? styles.checked : ''}`}
    onClick={() => onChanged(!checked)}
  >
    {checked && <Picture class={styles.mark} svg={checkedMark} width={20} height={18} />}
    {children}
  </button>
);
