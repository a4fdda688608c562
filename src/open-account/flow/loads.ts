import { batch, computed, type ReadonlySignal, signal } from '@preact/signals';
import { readUntil } from '../../common/back-end.ts';
import { networkErrorText } from '../../common/network-error.ts';
import { failure, type Result } from '../../common/result.ts';
import { t } from '../../strings/text.ts';
import { showToast } from '../../ui/toast.ts';

/** How a failed call is reported. "retry" covers the step with the reason until the call succeeds. */
type Telling = 'toast' | 'retry' | 'silent';

export interface Loads {
  /** The view that covers the step, if any. */
  readonly cover: ReadonlySignal<'loading' | 'retry' | null>;
  /** The text of the retry view: the first failure's reason, if it has one. */
  readonly reason: ReadonlySignal<string>;
  /** Repeats exactly the calls that failed, and resolves when they have ended. */
  retry(): Promise<unknown>;
  /**
   * Covers the step while a call runs. Resolves on every outcome, but never once the step has been left,
   * so that nothing follows.
   */
  load<T>(call: () => Promise<Result<T>>, telling: Telling): Promise<Result<T>>;
}

interface Failed {
  run(): Promise<void>;
  reason: string;
}

export function createLoads(isShown: () => boolean, end?: AbortSignal): Loads {
  const running = signal(0);
  const failed = signal<readonly Failed[]>([]);
  /** Takes the loading view away in the next task: a call that follows at once keeps it. */
  const uncover = () => setTimeout(() => running.value--);
  return {
    cover: computed(() => (running.value ? 'loading' : failed.value.length ? 'retry' : null)),
    reason: computed(() => failed.value.find(({ reason }) => reason)?.reason ?? ''),
    retry: () => Promise.all(failed.peek().map(({ run }) => run())),
    load: (call, telling) =>
      new Promise(resolve => {
        const run = async () => {
          batch(() => {
            running.value++;
            failed.value = failed.peek().filter(each => each.run !== run);
          });
          const reply = await outcomeOf(() => readUntil(end, call));
          if (end?.aborted) return;
          uncover();
          if (reply.isSuccess) return resolve(reply);
          const reason = reply.message ?? '';
          if (telling === 'retry') {
            failed.value = [...failed.peek(), { run, reason }];
            return;
          }
          if (telling === 'toast' && isShown()) showToast(reason || t('networkErrorPleaseCheck'));
          resolve(reply);
        };
        run();
      }),
  };
}

async function outcomeOf<T>(call: () => Promise<Result<T>>): Promise<Result<T>> {
  try {
    return await call();
  } catch (error) {
    return failure(networkErrorText('OaPage', error));
  }
}
