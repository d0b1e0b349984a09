/*
 * Renders the assessment items of a subject, each with its description and grade, divided by thin
 * lines.
 */
import {StyleSheet, View} from 'react-native';

import type {ItemAvaliativoHistorico} from '@/api/main/lyceum/notasTypes';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';

/**
 * The position serves as key, as nothing here guarantees that descriptions are unique. The rule is
 * drawn above every item except the first, so two items get one line between them.
 */
export const ItensAvaliativos = ({itens}: {itens: ItemAvaliativoHistorico[]}) =>
  itens.map(({descricao, conceito}, posicao) => (
    <View key={posicao} style={[styles.item, posicao > 0 && styles.regua]}>
      <Linha rotulo="Item Avaliativo:" valor={descricao} />
      <Linha rotulo="Nota:" valor={conceito} />
    </View>
  ));

/**
 * The space before the value is added here, so labels are passed without one. A missing value
 * leaves the label and that space.
 */
const Linha = ({rotulo, valor}: {rotulo: string; valor?: string | number | null}) => (
  <SharedTextoBody1Component>
    <SharedTextoBody1Component style={styles.rotulo}>{rotulo}</SharedTextoBody1Component>
    {` ${valor ?? ''}`}
  </SharedTextoBody1Component>
);

const styles = StyleSheet.create({
  item: {gap: 5, padding: 15},
  regua: {borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.silverChalice2},
  rotulo: {fontWeight: 'bold'},
});
