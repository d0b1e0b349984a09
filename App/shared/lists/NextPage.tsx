import {type FailureTexts, LoadFailure} from '../screens/LoadFailure';
import type {LoadState} from '../screens/LoadState';
import {SharedListagemPlaceHolderComponent} from './SharedListagemPlaceHolderComponent';

/**
 * Stands below the last row of a list that loads page by page. It shows a placeholder while the next page loads. If
 * that fails, it shows a message with a button that loads the page again.
 */
export function NextPage({load, ...texts}: FailureTexts & {load: LoadState<unknown>}) {
  const {fetchMore, isFetchingMore, hasFetchMoreFailed = false, failureText} = load;
  if (!fetchMore) return null;
  if (isFetchingMore) return <SharedListagemPlaceHolderComponent qtItens={4} />;
  const failure = {
    data: undefined,
    flFetching: false,
    hasFailed: hasFetchMoreFailed,
    failureText,
    fetch: fetchMore,
  };
  return <LoadFailure load={failure} {...texts} />;
}
