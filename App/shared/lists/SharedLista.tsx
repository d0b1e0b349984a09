import {FlashList} from '@shopify/flash-list';
import type {ComponentProps, ReactElement} from 'react';

import {SemConteudoComponent} from './SemConteudoComponent';
import {SemConteudoComponentRefresh} from './SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from './SharedListagemPlaceHolderComponent';
import {SharedRefreshControl} from './SharedRefreshControl';

type FlashListProps<T> = ComponentProps<typeof FlashList<T>>;

interface Props<T> extends Pick<
  FlashListProps<T>,
  'contentContainerStyle' | 'onEndReached' | 'onScroll' | 'numColumns'
> {
  dados: readonly T[] | null | undefined;
  linha: (item: T, index: number) => ReactElement | null;
  /** Tells the rows apart; without it they are told apart by their place. */
  chave?: (item: T, index: number) => string;
  /** Stands where the server has nothing to list. */
  vazio?: ReactElement;
  flFetching?: boolean;
  flFalhou?: boolean;
  /** Loads again: by pulling down, and by the button under a failure. */
  onRefresh?: () => void;
  cabecalho?: ReactElement;
  rodape?: ReactElement;
}

/** A long list that only draws what is in sight, with its looks while loading, when empty and after a failure. */
export function SharedLista<T>({
  dados,
  linha,
  chave,
  vazio = <SemConteudoComponent />,
  flFetching = false,
  flFalhou = false,
  onRefresh,
  cabecalho,
  rodape,
  ...props
}: Props<T>) {
  const semLinhas = () => {
    if (flFetching) return <SharedListagemPlaceHolderComponent qtItens={9} />;
    if (flFalhou) return <SemConteudoComponentRefresh texto={TEXTO_FALHA} onRefresh={onRefresh} />;
    return vazio;
  };
  return (
    <FlashList
      {...props}
      data={dados ?? []}
      renderItem={({item, index}) => linha(item, index)}
      keyExtractor={chave ?? ((_, index) => String(index))}
      ListEmptyComponent={semLinhas()}
      ListHeaderComponent={cabecalho}
      ListFooterComponent={rodape}
      refreshControl={
        onRefresh && (
          <SharedRefreshControl refreshing={flFetching && Boolean(dados?.length)} onRefresh={onRefresh} />
        )
      }
    />
  );
}

const TEXTO_FALHA = 'Não foi possível carregar o conteúdo';
