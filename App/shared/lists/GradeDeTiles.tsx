import {Fragment, type ReactElement} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useColunasDeTiles} from '../../theme/useColunasDeTiles';

// They grow to fill the row.
const LARGURAS = {2: '45%', 3: '30%'} as const;

interface Props<T> {
  itens: readonly T[];
  chave: (item: T) => string;
  /** Draws one tile, which grows from this width. */
  tile: (item: T, largura: `${number}%`) => ReactElement;
  style?: StyleProp<ViewStyle>;
}

/** Tiles in rows; those of the last one are as wide as the others. */
export function GradeDeTiles<T>({itens, chave, tile, style}: Props<T>) {
  const colunas = useColunasDeTiles();
  const largura = LARGURAS[colunas];
  const vazios = (colunas - (itens.length % colunas)) % colunas;
  return (
    <View style={[styles.grade, style]}>
      {itens.map(item => (
        <Fragment key={chave(item)}>{tile(item, largura)}</Fragment>
      ))}
      {Array.from({length: vazios}, (_, posicao) => (
        <View key={posicao} style={[styles.vazio, {flexBasis: largura}]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grade: {flexDirection: 'row', flexWrap: 'wrap', gap: 5},
  vazio: {flexGrow: 1},
});
