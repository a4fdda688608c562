import { useCallback, useEffect, useRef, useState } from 'preact/hooks';
import { reportError } from '../platform/corvan-trade-plugin.ts';

export interface Loaded<T> {
  /** What came last; a reload that fails leaves it. */
  value: T | undefined;
  loading: boolean;
  /** Whether the last call broke off. */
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
  const run = useRef(0);

  const reload = useCallback(async () => {
    const mine = ++run.current;
    setState(before => ({ ...before, loading: true }));
    try {
      const value = await latestCall.current();
      if (mine === run.current) setState({ value, loading: false, failed: false });
    } catch (error) {
      reportError(error);
      if (mine === run.current) setState(before => ({ ...before, loading: false, failed: true }));
    }
  }, []);

  useEffect(() => {
    reload();
    return () => {
      run.current += 1;
    };
  }, [reload]);

  return { ...state, reload };
}
