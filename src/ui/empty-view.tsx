import { t } from '../strings/text.ts';
import styles from './empty-view.module.css';
import { Picture } from './picture.tsx';
import nothing from './pictures/common_empty_no_content.svg?raw';

/** Stands where a list would, when there is nothing in it. */
export function EmptyView({ text }: { text?: string }) {
  return (
    <div class={styles.empty}>
      <Picture svg={nothing} width={160} />
      <p>{text ?? t('noData')}</p>
    </div>
  );
}
