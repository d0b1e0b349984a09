/*
 * Chooses what a loading area shows: content first, then the placeholder, the failure or the empty
 * look.
 */
import type {ReactElement, ReactNode} from 'react';

import {SemConteudoComponent} from '../lists/SemConteudoComponent';
import {SharedListagemPlaceHolderComponent} from '../lists/SharedListagemPlaceHolderComponent';
import {type FailureTexts, LoadFailure} from './LoadFailure';
import {hasContent, type LoadState} from './LoadState';

export interface ContentLook extends FailureTexts {
  placeholder?: ReactElement;
  empty?: string | ReactElement;
}

interface Props<T> extends ContentLook {
  load: LoadState<T>;
  children: (data: NonNullable<T>) => ReactNode;
}

/** Loaded data stay visible while they are loaded again, and also if that fails. */
export function LoadedContent<T>({load, placeholder, empty, children, ...texts}: Props<T>) {
  const {data, flFetching, hasFailed} = load;
  // Draws nothing unless the load failed, so it can stand above the data without a condition.
  const failure = <LoadFailure load={load} {...texts} />;
  if (hasContent(data))
    return (
      <>
        {failure}
        {children(data)}
      </>
    );
  // Comes before the failure check, so a retry without data shows the placeholder even if
  // `hasFailed` is still set.
  if (flFetching) return placeholder ?? <SharedListagemPlaceHolderComponent qtItens={3} />;
  if (hasFailed) return failure;
  return <EmptyContent empty={empty} />;
}

/**
 * An element is drawn as it is; a text, or nothing, goes to the standard component.
 */
export const EmptyContent = ({empty}: Pick<ContentLook, 'empty'>) =>
  typeof empty === 'object' ? empty : <SemConteudoComponent texto={empty} />;
