/*
 * Draws what stands below a list's rows: nothing without `fetchMore`, placeholders while the next
 * page loads, and otherwise whatever `LoadFailure` makes of that page's state.
 */
import {type FailureTexts, LoadFailure} from '../screens/LoadFailure';
import type {LoadState} from '../screens/LoadState';
import {SharedListagemPlaceHolderComponent} from './SharedListagemPlaceHolderComponent';

export function NextPage({load, ...texts}: FailureTexts & {load: LoadState<unknown>}) {
  const {fetchMore, isFetchingMore, hasFetchMoreFailed = false, failureText} = load;
  if (!fetchMore) return null;
  if (isFetchingMore) return <SharedListagemPlaceHolderComponent qtItens={4} />;
  // Passing `fetchMore` as `fetch` makes a retry ask for the next page and not for the whole list.
  const failure = {
    data: undefined,
    flFetching: false,
    hasFailed: hasFetchMoreFailed,
    failureText,
    fetch: fetchMore,
  };
  return <LoadFailure load={failure} {...texts} />;
}
