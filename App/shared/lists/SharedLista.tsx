import {FlashList} from '@shopify/flash-list';
import type {ComponentProps, ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';

import {Metrics} from '../../theme/Metrics';
import {type Carga, temConteudo} from '../screens/Carga';
import {type AspectoDoConteudo, Conteudo, Vazio} from '../screens/Conteudo';
import {useEspacoDoMenu} from '../screens/espacoDoMenu';
import {FalhaDaCarga} from '../screens/FalhaDaCarga';
import {larguraDaTela} from '../screens/larguraDaTela';
import {CelulaDaLista} from './CelulaDaLista';
import {ProximaPagina} from './ProximaPagina';
import {SharedListagemPlaceHolderComponent} from './SharedListagemPlaceHolderComponent';
import {SharedRefreshControl} from './SharedRefreshControl';

type FlashListProps<T> = ComponentProps<typeof FlashList<T>>;

interface Props<T>
  extends
    AspectoDoConteudo,
    Pick<FlashListProps<T>, 'onScroll' | 'onScrollBeginDrag' | 'onEndReachedThreshold'> {
  /** Pulling the list down loads it again; one that comes page by page loads the next when its end comes into sight. */
  carga: Carga<readonly T[]>;
  /** The rows that a filter leaves of it. */
  dados?: readonly T[];
  linha: (item: T, index: number) => ReactElement | null;
  /** Tells the rows apart; without it they are told apart by their place. */
  chave?: (item: T, index: number) => string;
  cabecalho?: ReactElement;
  rodape?: ReactElement;
}

/** A screen's long list, which only draws what is in sight, in the frame of `Tela` and with the looks of `Conteudo`. */
export function SharedLista<T>({
  carga,
  dados = carga.data ?? [],
  linha,
  chave,
  cabecalho,
  rodape,
  onScroll,
  onScrollBeginDrag,
  onEndReachedThreshold,
  carregando = <SharedListagemPlaceHolderComponent qtItens={9} />,
  vazio,
  ...textos
}: Props<T>) {
  const paddingBottom = Metrics.doubleBaseMargin + useEspacoDoMenu();
  return (
    <FlashList
      CellRendererComponent={CelulaDaLista}
      data={dados}
      renderItem={({item, index}) => <View style={larguraDaTela}>{linha(item, index)}</View>}
      keyExtractor={chave ?? ((_, index) => String(index))}
      ListHeaderComponent={
        <View style={larguraDaTela}>
          {cabecalho}
          {dados.length > 0 && <FalhaDaCarga carga={carga} {...textos} />}
        </View>
      }
      ListEmptyComponent={
        <View style={larguraDaTela}>
          <Conteudo carga={carga} carregando={carregando} vazio={vazio} {...textos}>
            {() => <Vazio vazio={vazio} />}
          </Conteudo>
        </View>
      }
      ListFooterComponent={
        <View style={larguraDaTela}>
          <ProximaPagina carga={carga} {...textos} />
          {rodape}
        </View>
      }
      refreshControl={
        <SharedRefreshControl
          refreshing={carga.flFetching && temConteudo(carga.data)}
          onRefresh={() => void carga.fetch()}
        />
      }
      // A page that failed is asked for by its button: the list would ask again and again.
      onEndReached={() => {
        if (!carga.flFalhouMais) void carga.fetchMais?.();
      }}
      onEndReachedThreshold={onEndReachedThreshold}
      onScroll={onScroll}
      onScrollBeginDrag={onScrollBeginDrag}
      contentContainerStyle={[styles.lista, {paddingBottom}]}
      keyboardShouldPersistTaps="handled"
    />
  );
}

const styles = StyleSheet.create({lista: {padding: Metrics.doubleBaseMargin}});
