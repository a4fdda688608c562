import { batch, type Signal, signal } from '@preact/signals';
import { networkErrorText } from '../../common/network-error.ts';
import { reportError } from '../../platform/corvan-trade-plugin.ts';
import { t } from '../../strings/text.ts';
import { showToast } from '../../ui/toast.ts';
import { saveFormMapToFile } from '../model/oa-model.ts';
import { session } from '../model/session.ts';
import { addTrack } from '../model/track.ts';
import { type AuthResponse, failure } from '../service/auth-response.ts';
import type { Step } from './step.ts';

/** How a failed call is told. "retry" covers the step until the same call has succeeded. */
export type Telling = 'toast' | 'retry' | 'retry and toast' | 'silent';

/**
 * A step on the stack, and all that it may do to the flow. What it does is its own: a late answer for a
 * step that has been left changes neither what is shown now nor where the applicant is.
 */
export interface StackEntry<S = unknown> {
  readonly id: number;
  readonly page: string;
  readonly argument: unknown;
  readonly definition: Step<S>;
  readonly state: S;
  /** Running calls; the loading view covers the step meanwhile. */
  readonly loading: Signal<number>;
  /** The failed calls that the retry button repeats. */
  readonly failed: Signal<readonly (() => void)[]>;
  isOnTop(): boolean;
  /** Saves the application and shows the next step, or several with the last on top. */
  push(page: string, argument?: unknown): Promise<void>;
  pushAll(pages: readonly PageAndArgument[]): Promise<void>;
  /** Shows another step in place of this one. */
  replace(page: string): Promise<void>;
  /** Leaves this step, and with a count those below it. */
  pop(count?: number): void;
  /** Covers the step while a call runs. Ends on every outcome. */
  load<T>(
    call: () => Promise<AuthResponse<T>>,
    telling: Telling,
    /** Stands before the server's words in a toast. */
    prefix?: string,
  ): Promise<AuthResponse<T>>;
}

export type PageAndArgument = [page: string, argument?: unknown];

export const stack = signal<readonly StackEntry[]>([]);
const MOST = 50;
let lastId = 0;

type StepLoader = (page: string) => Promise<Step<never>>;
let stepOf: StepLoader;

/** Only the container knows every step; they open each other by their names. */
export function resetStack(loader: StepLoader) {
  stepOf = loader;
  stack.value = [];
}

export const topStep = () => stack.value.at(-1);

/** For the flow itself: the pages come on top of whatever is there, and one step may go for them. */
export async function pushPages(
  pages: readonly PageAndArgument[],
  leaving?: StackEntry,
): Promise<void> {
  const steps = await Promise.all(pages.map(([page]) => stepOf(page)));
  if (stack.value.length + pages.length > MOST) throw new RangeError('too many steps');
  show([
    ...stack.value.filter(entry => entry !== leaving),
    ...pages.map(([page, argument = null], index) =>
      createEntry(page, argument, steps[index] as unknown as Step<unknown>),
    ),
  ]);
}

function show(next: readonly StackEntry[]) {
  const before = topStep();
  stack.value = next;
  const now = topStep();
  if (now && now !== before) begin(now);
}

/** A step starts each time it comes to the top, never because it is drawn again. */
async function begin(entry: StackEntry) {
  const { section, enter } = entry.definition;
  session.pageStartTime = Date.now();
  if (section) addTrack(`开户-${section}`, `${section}-页面曝光`);
  try {
    await enter?.(entry);
  } catch (error) {
    reportError(error);
  }
}

function createEntry(page: string, argument: unknown, definition: Step<unknown>): StackEntry {
  const loading = signal(0);
  const failed = signal<readonly (() => void)[]>([]);
  let isPushing = false;

  /** The loading view stays between the calls of a chain: it goes when nothing has followed. */
  const endLoading = () => {
    setTimeout(() => loading.value--);
  };

  const goOn = async (pages: readonly PageAndArgument[], leaving?: StackEntry) => {
    if (!entry.isOnTop() || isPushing) return;
    isPushing = true;
    loading.value++;
    saveFormMapToFile();
    try {
      await pushPages(pages, leaving);
    } catch (error) {
      showToast(networkErrorText('OaPage', error));
    } finally {
      isPushing = false;
      endLoading();
    }
  };

  const entry: StackEntry = {
    id: ++lastId,
    page,
    argument,
    definition,
    state: definition.state?.(argument as never),
    loading,
    failed,
    isOnTop: () => topStep() === entry,
    push: (next, given) => goOn([[next, given]]),
    pushAll: pages => goOn(pages),
    replace: next => goOn([[next]], entry),
    pop(count = 1) {
      if (entry.isOnTop()) show(stack.value.slice(0, Math.max(1, stack.value.length - count)));
    },
    load: (call, telling, prefix = '') =>
      new Promise(resolve => {
        const run = async () => {
          batch(() => {
            loading.value++;
            failed.value = [];
          });
          const reply = await call().catch(error => ({
            isSuccess: false as const,
            tag: '',
            ...failure(networkErrorText('OaPage', error)),
          }));
          endLoading();
          if (reply.isSuccess) return resolve(reply);
          const words = reply.errorData.errorDescription || t('networkErrorPleaseCheck');
          if (telling.endsWith('toast') && entry.isOnTop()) showToast(prefix + words);
          if (telling.startsWith('retry')) failed.value = [...failed.peek(), run];
          else resolve(reply);
        };
        run();
      }),
  };
  return entry;
}
