import { useCallback, useEffect, useRef, useState } from 'preact/hooks';
import { readUntil } from '../common/back-end.ts';
import { reportError } from '../platform/corvan-trade-plugin.ts';

export interface Loaded<T> {
  /** The last result; a failed reload keeps it. */
  value: T | undefined;
  loading: boolean;
  /** Whether the last call threw an error. */
  failed: boolean;
  reload: () => Promise<void>;
}

/** Loads when the component is shown. Only the latest call counts, and none after it has gone. */
export function useLoaded<T>(call: () => Promise<T>): Loaded<T> {
  const [state, setState] = useState<Omit<Loaded<T>, 'reload'>>({
    value: undefined,
    loading: true,
    failed: false,
  });
  const latestCall = useRef(call);
  latestCall.current = call;
  const run = useRef<AbortController | null>(null);

  const reload = useCallback(async () => {
    run.current?.abort();
    run.current = new AbortController();
    const { signal } = run.current;
    setState(before => ({ ...before, loading: true }));
    try {
      const value = await readUntil(signal, latestCall.current);
      if (!signal.aborted) setState({ value, loading: false, failed: false });
    } catch (error) {
      reportError(error);
      if (!signal.aborted) setState(before => ({ ...before, loading: false, failed: true }));
    }
  }, []);

  useEffect(() => {
    reload();
    return () => run.current?.abort();
  }, [reload]);

  return { ...state, reload };
}
