import type {Load} from '@/core/hooks/useLoad';

/**
 * The state of a load, as `useLoad` and `useLoadPages` return it. A screen that loads in another way builds the same
 * record, so that the shared components can show it.
 */
export interface LoadState<T> extends Pick<Load<T>, 'data' | 'flFetching' | 'hasFailed' | 'failureText'> {
  fetch: () => Promise<unknown>;
  /** Loads the next page. Only lists that load page by page have it. */
  fetchMore?: () => Promise<unknown>;
  isFetchingMore?: boolean;
  hasFetchMoreFailed?: boolean;
}

/** Tells whether something was loaded that can be shown. An empty list doesn't count. */
export const hasContent = <T>(data: T): data is NonNullable<T> =>
  Array.isArray(data) ? data.length > 0 : data !== undefined && data !== null;
