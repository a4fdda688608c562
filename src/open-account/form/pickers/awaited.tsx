import type { ComponentChildren } from 'preact';
import { readUntil } from '../../../common/back-end.ts';
import type { Result } from '../../../common/result.ts';
import { LoadingView } from '../../../ui/loading-view.tsx';
import { RetryView } from '../../../ui/retry-view.tsx';
import { useLoaded } from '../../../ui/use-loaded.ts';
import styles from './awaited.module.css';

interface AwaitedProps {
  isReady(): boolean;
  /** Loads the lists, after which `isReady` returns true. */
  load(): Promise<Result<unknown>>;
  /** Draws the loaded lists. */
  children(): ComponentChildren;
}

/** Loads a picker's lists if they are missing, and offers a retry. */
export function Awaited({ isReady, load, children }: AwaitedProps) {
  const { value: answer, reload } = useLoaded(async () =>
    // also fills the lists of a picker that was closed meanwhile
    isReady() ? undefined : readUntil(undefined, load),
  );

  if (isReady()) return <>{children()}</>;
  return (
    <div class={styles.waiting}>
      {answer ? <RetryView reason={answer.message} onRetry={reload} /> : <LoadingView />}
    </div>
  );
}
