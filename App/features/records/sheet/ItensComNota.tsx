/*
 * Turns pairs of name and grade into rows, the name taking the free width and the grade at the
 * end. The result is a bare array, so the parent supplies the container and an empty list draws
 * nothing.
 */
import {StyleSheet, View} from 'react-native';

import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';

interface Props {
  itens: {nome: string; nota: string}[];
}

/**
 * The position is the key, so two items with the same name don't clash. It also keeps the dividing
 * line off the first row.
 */
export const ItensComNota = ({itens}: Props) =>
  itens.map(({nome, nota}, posicao) => (
    <View key={posicao} style={[styles.item, posicao > 0 && styles.regua]}>
      <SharedTextoBody1Component style={styles.nome}>{nome}</SharedTextoBody1Component>
      <SharedTextoBody1Component>{nota}</SharedTextoBody1Component>
    </View>
  ));

const styles = StyleSheet.create({
  item: {flexDirection: 'row', alignItems: 'center', gap: 20, padding: 15},
  regua: {borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.silverChalice2},
  nome: {flex: 1},
});
