import { Picture } from '../../../ui/picture.tsx';
import checkSelect from '../../../ui/pictures/ic_oa_check_select.svg?raw';
import styles from './option-row.module.css';

interface OptionRowProps {
  text: string;
  chosen: boolean;
  /** Cuts a long text instead of growing. False by default. */
  oneLine?: boolean;
  onTap(): void;
}

/** A row of a picker's list. The current choice has a tick. */
export const OptionRow = ({ text, chosen, oneLine = false, onTap }: OptionRowProps) => (
  <button
    type="button"
    class={`${styles.row} ${oneLine ? styles.oneLine : ''}`}
    aria-current={chosen || undefined}
    onClick={onTap}
  >
    <span class={styles.text}>{text}</span>
    {chosen && <Picture svg={checkSelect} width={18} />}
  </button>
);
