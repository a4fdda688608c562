import { t } from '../strings/text.ts';
import { Button } from './button.tsx';
import { EmptyView } from './empty-view.tsx';
import styles from './retry-view.module.css';

/** Stands where something would, when it could not be loaded. */
export const RetryView = ({ onRetry }: { onRetry: () => void }) => (
  <div class={styles.retry}>
    <EmptyView text={t('networkErrorPleaseCheck')} />
    <Button kind="outline" class={styles.button} onTap={onRetry}>
      {t('retry')}
    </Button>
  </div>
);
