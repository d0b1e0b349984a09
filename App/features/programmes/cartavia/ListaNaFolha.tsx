/*
 * Gives lists one way to show loading, failure, emptiness and content. The caller supplies the
 * load, a test for emptiness and a function that draws the data.
 */
import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import type {LoadState} from '@/shared/screens/LoadState';

interface Props<T> {
  carga: LoadState<T>;
  isVazia: (data: T) => boolean;
  children: (data: T) => ReactNode;
}

/**
 * The comma in <T,> is needed, because in a TSX file a plain <T> would be read as a tag.
 */
export const ListaNaFolha = <T,>(props: Props<T>) => (
  <View style={styles.lista}>
    <Lista {...props} />
  </View>
);

function Lista<T>({carga, isVazia, children}: Props<T>) {
  const {data, flFetching, hasFailed, fetch} = carga;
  // Checked first, so a repeated load shows placeholders and not the earlier failure or data.
  if (flFetching) return <SharedListagemPlaceHolderComponent qtItens={5} />;
  if (hasFailed) return <LoadFailure load={carga} />;
  // Undefined is ruled out first, so isVazia and children only get loaded data.
  if (data === undefined || isVazia(data))
    return <SemConteudoComponentRefresh onRefresh={() => void fetch()} />;
  return children(data);
}

const styles = StyleSheet.create({lista: {padding: 16}});
