import { EmptyView } from '../ui/empty-view.tsx';
import { LoadingView } from '../ui/loading-view.tsx';
import { RetryView } from '../ui/retry-view.tsx';
import type { PagedList } from './use-paged-list.ts';

/** Shown instead of an empty list: that it is loading, has failed or has no entries. */
export function NoItems({ list, text }: { list: PagedList<unknown>; text?: string }) {
  if (list.items.length) return null;
  if (list.state === 'loading') return <LoadingView />;
  if (list.state === 'failed') return <RetryView reason={list.reason} onRetry={list.more} />;
  return <EmptyView text={text} />;
}
