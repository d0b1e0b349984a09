import type {Load} from '../../core/hooks/useLoad';

/** What `useLoad` and `useLoadPages` give; a screen with a state of its own makes the same record. */
export interface LoadState<T> extends Pick<Load<T>, 'data' | 'flFetching' | 'hasFailed' | 'failureText'> {
  fetch: () => Promise<unknown>;
  /** Of a list that loads page by page. */
  fetchMore?: () => Promise<unknown>;
  isFetchingMore?: boolean;
  hasFetchMoreFailed?: boolean;
}

/** A list without rows counts as nothing, like an answer without a body. */
export const hasContent = <T>(data: T): data is NonNullable<T> =>
  Array.isArray(data) ? data.length > 0 : data !== undefined && data !== null;
