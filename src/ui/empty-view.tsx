import { t } from '../strings/text.ts';
import styles from './empty-view.module.css';
import { Picture } from './picture.tsx';
import nothing from './pictures/common_empty_no_content.svg?raw';

/** Shown instead of an empty list. */
export function EmptyView({ text }: { text?: string }) {
  return (
    <div class={styles.empty}>
      <Picture svg={nothing} width={160} />
      <p>{text ?? t('noData')}</p>
    </div>
  );
}
