import type {Load} from '@/core/hooks/useLoad';

export interface LoadState<T> extends Pick<Load<T>, 'data' | 'flFetching' | 'hasFailed' | 'failureText'> {
  fetch: () => Promise<unknown>;
  /** Only lists that load page by page have it. */
  fetchMore?: () => Promise<unknown>;
  isFetchingMore?: boolean;
  hasFetchMoreFailed?: boolean;
}

export const hasContent = <T>(data: T): data is NonNullable<T> =>
  Array.isArray(data) ? data.length > 0 : data !== undefined && data !== null;
