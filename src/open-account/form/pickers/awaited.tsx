import type { ComponentChildren } from 'preact';
import { LoadingView } from '../../../ui/loading-view.tsx';
import { RetryView } from '../../../ui/retry-view.tsx';
import { useLoaded } from '../../../ui/use-loaded.ts';
import type { AuthResponse } from '../../service/auth-response.ts';
import styles from './awaited.module.css';

interface AwaitedProps {
  isReady(): boolean;
  /** Fills what `isReady` looks at. */
  load(): Promise<AuthResponse<unknown>>;
  /** Draws the lists that are there. */
  children(): ComponentChildren;
}

/** Lists that a picker loads when they are missing, as often as the applicant likes. */
export function Awaited({ isReady, load, children }: AwaitedProps) {
  const { value: answer, reload } = useLoaded(async () => (isReady() ? undefined : load()));

  if (isReady()) return <>{children()}</>;
  return (
    <div class={styles.waiting}>
      {answer ? (
        <RetryView reason={answer.errorData?.errorDescription} onRetry={reload} />
      ) : (
        <LoadingView />
      )}
    </div>
  );
}
