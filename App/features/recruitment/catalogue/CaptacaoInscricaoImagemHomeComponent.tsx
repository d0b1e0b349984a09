/*
 * Draws one titled row of the home page for items of whatever type the caller has. The caller
 * supplies the card through cartao, so the row itself knows nothing of an item's fields. Data that
 * couldn't be loaded gives a message with a reload action in place of the list, while title and
 * link remain.
 */
import {type ReactElement} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {useTemaService} from '@/theme/useTemaService';
import {abrirEtapa} from '../flow/navegarNaInscricao';

interface Props<Item> {
  title: string;
  /** Undefined if loading has failed. */
  itens: Item[] | undefined;
  /**
   * Called by the list for each item it draws.
   */
  cartao: (item: Item) => ReactElement;
  tipoModalidade?: string;
  onRecarregar: () => void;
}

export function CaptacaoInscricaoImagemHomeComponent<Item>(props: Props<Item>) {
  const {title, itens, cartao, tipoModalidade, onRecarregar} = props;
  const {colors} = useTemaService();
  // An empty array still counts as loaded and gives an empty row; only a missing one brings the
  // reload message. Keys are positions, because a generic Item has no field known to be unique.
  // The cards stay tied to their place, so state kept inside a card would pass to another item if
  // the order changed.
  return (
    <View style={styles.fileira}>
      <SharedTextoH6Component accessibilityRole="header" style={[styles.titulo, {color: colors.onSurface}]}>
        {title}
      </SharedTextoH6Component>
      {itens ? (
        <FlatList
          horizontal
          data={itens}
          renderItem={({item}) => cartao(item)}
          keyExtractor={(_, posicao) => String(posicao)}
          contentContainerStyle={styles.cartoes}
          showsHorizontalScrollIndicator={false}
        />
      ) : (
        <SemConteudoComponentRefresh texto="Não foi possível carregar os dados" onRefresh={onRecarregar} />
      )}
      {tipoModalidade && (
        <TouchableDebounce
          style={styles.todos}
          onPress={() => abrirEtapa('CaptacaoInscricaoResultadoPesquisaScreen', {tipoModalidade})}>
          <SharedTextoSpanComponent style={{color: colors.onSurface}}>
            Ver todos os cursos
          </SharedTextoSpanComponent>
          <SharedIconComponent name="chevron-right" color={colors.onSurface} />
        </TouchableDebounce>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fileira: {marginBottom: 20},
  titulo: {fontWeight: 'bold', paddingHorizontal: 16, marginBottom: 10},
  cartoes: {paddingHorizontal: 16, gap: 12},
  todos: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', paddingHorizontal: 16},
});
