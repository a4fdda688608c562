import { useState } from 'preact/hooks';
import { t } from '../strings/text.ts';
import { Button } from './button.tsx';
import { EmptyView } from './empty-view.tsx';
import { runRetry } from './missed-code.ts';
import styles from './retry-view.module.css';

interface RetryViewProps {
  /** The server's message, if it sent one. */
  reason?: string | null;
  onRetry: () => unknown;
}

/** Shown instead of what could not be loaded. */
export function RetryView({ reason, onRetry }: RetryViewProps) {
  const [loading, setLoading] = useState(false);
  const retry = async () => {
    setLoading(true);
    await runRetry(onRetry);
    setLoading(false);
  };
  return (
    <div class={styles.retry}>
      <div role="alert">
        <EmptyView text={reason || t('networkErrorPleaseCheck')} />
      </div>
      <Button kind="outline" class={styles.button} loading={loading} onTap={retry}>
        {t('retry')}
      </Button>
    </div>
  );
}
