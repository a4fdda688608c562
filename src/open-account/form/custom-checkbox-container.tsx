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

/** One of several cards to choose from; `radioKeys` belong to the element around them. */
export const CustomCheckboxContainer = ({
  checked,
  onChanged,
  children,
}: CustomCheckboxContainerProps) => (
  // biome-ignore lint/a11y/useSemanticElements: a radio of the browser would have changed before the holder decides
  <button
    type="button"
    role="radio"
    aria-checked={checked}
    tabIndex={checked ? 0 : -1}
    class={`${styles.card} ${checked ? styles.checked : ''}`}
    onClick={() => onChanged(!checked)}
  >
    {checked && <Picture class={styles.mark} svg={checkedMark} width={20} height={18} />}
    {children}
  </button>
);
