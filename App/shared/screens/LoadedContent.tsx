import type {ReactElement, ReactNode} from 'react';

import {SemConteudoComponent} from '../lists/SemConteudoComponent';
import {SharedListagemPlaceHolderComponent} from '../lists/SharedListagemPlaceHolderComponent';
import {type FailureTexts, LoadFailure} from './LoadFailure';
import {hasContent, type LoadState} from './LoadState';

export interface ContentLook extends FailureTexts {
  /** Shown during the first load. */
  placeholder?: ReactElement;
  /** Shown if the server has nothing to show: a text, or an element. */
  empty?: string | ReactElement;
}

interface Props<T> extends ContentLook {
  load: LoadState<T>;
  children: (data: NonNullable<T>) => ReactNode;
}

/**
 * Shows the state of a load:
 *
 * 1. During the first load it shows `placeholder`.
 * 2. If the load has failed, it shows a message with a button that loads again.
 * 3. If the server has nothing, it shows `empty`.
 * 4. Otherwise it renders the loaded data with `children`. The data stay visible while they are loaded again. If that
 *    fails, the message stands above them.
 */
export function LoadedContent<T>({load, placeholder, empty, children, ...texts}: Props<T>) {
  const {data, flFetching, hasFailed} = load;
  const failure = <LoadFailure load={load} {...texts} />;
  if (hasContent(data))
    return (
      <>
        {failure}
        {children(data)}
      </>
    );
  if (flFetching) return placeholder ?? <SharedListagemPlaceHolderComponent qtItens={3} />;
  if (hasFailed) return failure;
  return <EmptyContent empty={empty} />;
}

export const EmptyContent = ({empty}: Pick<ContentLook, 'empty'>) =>
  typeof empty === 'object' ? empty : <SemConteudoComponent texto={empty} />;
