import type { ComponentChildren } from 'preact';
import { useEffect } from 'preact/hooks';
import { t } from '../../../strings/text.ts';
import { Button } from '../../../ui/button.tsx';
import { LoadingView } from '../../../ui/loading-view.tsx';
import { showToast } from '../../../ui/toast.ts';
import { useLoaded } from '../../../ui/use-loaded.ts';
import type { AuthResponse } from '../../service/auth-response.ts';
import styles from './awaited.module.css';

interface AwaitedProps {
  isReady(): boolean;
  /** Fills what `isReady` looks at. */
  load(): Promise<AuthResponse<unknown>>;
  retryText: string;
  /** Draws the lists that are there. */
  children(): ComponentChildren;
}

/** Lists that a picker loads when they are missing, as often as the applicant likes. */
export function Awaited({ isReady, load, retryText, children }: AwaitedProps) {
  const {
    value: answer,
    loading,
    reload,
  } = useLoaded(async () => (isReady() ? undefined : load()));
  useEffect(() => {
    if (answer?.isSuccess === false)
      showToast(answer.errorData.errorDescription || t('networkErrorPleaseCheck'));
  }, [answer]);

  if (isReady()) return <>{children()}</>;
  return (
    <div class={styles.waiting}>
      {answer ? (
        <Button class={styles.retry} loading={loading} onTap={reload}>
          {retryText}
        </Button>
      ) : (
        <LoadingView />
      )}
    </div>
  );
}
