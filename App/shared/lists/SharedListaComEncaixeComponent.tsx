import type {ReactElement} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {useEncaixe} from './useEncaixe';

interface Props<T> {
  itens: readonly T[];
  chave: (item: T) => string;
  cartao: (item: T) => ReactElement;
  /** Of a card. */
  largura: number;
  /** Between two cards. */
  espaco: number;
  /** At both ends of the list. */
  margem?: number;
  /** Position of the card that is shown first. */
  inicio?: number;
}

/** A few cards side by side; whoever moves them finds one at the beginning of the line, never a half one. */
export function SharedListaComEncaixeComponent<T>({
  itens,
  chave,
  cartao,
  largura,
  espaco,
  margem = 16,
  inicio = 0,
}: Props<T>) {
  const passo = largura + espaco;
  const {ref, lista, item: estiloDoItem} = useEncaixe({passo, margem, inicio});
  return (
    <ScrollView
      ref={ref}
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={passo}
      decelerationRate="fast"
      contentOffset={{x: inicio * passo, y: 0}}
      keyboardShouldPersistTaps="handled"
      style={[styles.lista, lista]}
      contentContainerStyle={{paddingHorizontal: margem}}>
      {itens.map(item => (
        <View key={chave(item)} style={[{width: passo, paddingRight: espaco}, estiloDoItem]}>
          {cartao(item)}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({lista: {flexGrow: 0}});
