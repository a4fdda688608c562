import { t } from '../../strings/text.ts';
import { Picture } from '../../ui/picture.tsx';
import questionMark from '../../ui/pictures/ic_oa_primary_title_icon.svg?raw';
import styles from './skip-row.module.css';

interface SkipRowProps {
  text: string;
  onSkip: () => void;
  onExplain: () => void;
}

/** Below the button of a step that can be skipped. */
export const SkipRow = ({ text, onSkip, onExplain }: SkipRowProps) => (
  <div class={styles.row}>
    <button type="button" onClick={onSkip}>
      {text}
    </button>
    <button type="button" aria-label={t('labelHelp')} onClick={onExplain}>
      <Picture svg={questionMark} width={18} height={18} />
    </button>
  </div>
);
