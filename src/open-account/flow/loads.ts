import { batch, computed, type ReadonlySignal, signal } from '@preact/signals';
import { networkErrorText } from '../../common/network-error.ts';
import { t } from '../../strings/text.ts';
import { showToast } from '../../ui/toast.ts';
import { type AuthResponse, failure } from '../service/auth-response.ts';

/** How a failed call is told. "retry" covers the step with the reason until the same call has succeeded. */
export type Telling = 'toast' | 'retry' | 'silent';

export interface Loads {
  /** What keeps the step out of reach. */
  readonly cover: ReadonlySignal<'loading' | 'retry' | null>;
  /** Why the step is covered with "retry": the first failure's words for the user, if it has any. */
  readonly reason: ReadonlySignal<string>;
  /** Repeats exactly the calls that failed. */
  retry(): void;
  /**
   * Covers the step while a call runs. Ends on every outcome, but never for a step that has been left:
   * nothing that would have followed happens then.
   */
  load<T>(call: () => Promise<AuthResponse<T>>, telling: Telling): Promise<AuthResponse<T>>;
}

interface Failed {
  run(): void;
  reason: string;
}

export function createLoads(isShown: () => boolean, end?: AbortSignal): Loads {
  const running = signal(0);
  const failed = signal<readonly Failed[]>([]);
  return {
    cover: computed(() => (running.value ? 'loading' : failed.value.length ? 'retry' : null)),
    reason: computed(() => failed.value.find(({ reason }) => reason)?.reason ?? ''),
    retry() {
      for (const { run } of failed.peek()) run();
    },
    load: (call, telling) =>
      new Promise(resolve => {
        const run = async () => {
          batch(() => {
            running.value++;
            failed.value = failed.peek().filter(each => each.run !== run);
          });
          const reply = await outcomeOf(call);
          if (end?.aborted) return;
          // One view for a whole chain of calls: it goes when nothing has followed.
          setTimeout(() => running.value--);
          if (reply.isSuccess) return resolve(reply);
          const reason = reply.errorData.errorDescription;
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

async function outcomeOf<T>(call: () => Promise<AuthResponse<T>>): Promise<AuthResponse<T>> {
  try {
    return await call();
  } catch (error) {
    return { isSuccess: false, ...failure(networkErrorText('OaPage', error)) };
  }
}
