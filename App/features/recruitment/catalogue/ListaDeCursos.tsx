/*
 * Lists courses as cards under a header that scrolls with them. The callers decide the labels and
 * what a tap does; `idOcupado` marks the card whose choice is being sent.
 */
import type {ReactElement} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';

import type {CursoCaptacao} from '@/api/gateway/captacaoTypes';
import {readableWidth} from '@/shared/screens/readableWidth';
import {useTemaService} from '@/theme/useTemaService';
import {CartaoDeCurso} from './CartaoDeCurso';

interface Props {
  cabecalho: ReactElement;
  cursos: CursoCaptacao[];
  etiquetas: (curso: CursoCaptacao) => string[];
  onCurso: (curso: CursoCaptacao) => void;
  /**
   * Goes to the list as `extraData` too, because it changes without any change in `cursos`. While
   * it is unset no card is busy, not even one whose `idCurso` is missing.
   */
  idOcupado?: string;
}

/** A `FlatList`, because the whole catalogue may be listed. */
export function ListaDeCursos({cabecalho, cursos, etiquetas, onCurso, idOcupado}: Props) {
  // Rows are keyed by position, so a course listed twice causes no clash of keys. Taps on a card
  // work while the keyboard is open, thanks to `keyboardShouldPersistTaps`.
  const {colors} = useTemaService();
  return (
    <FlatList
      data={cursos}
      extraData={idOcupado}
      keyExtractor={(_, posicao) => String(posicao)}
      renderItem={({item}) => (
        <View style={[readableWidth, styles.linha]}>
          <CartaoDeCurso
            curso={item}
            etiquetas={etiquetas(item)}
            flOcupado={Boolean(idOcupado) && idOcupado === item.idCurso}
            onPress={() => onCurso(item)}
          />
        </View>
      )}
      ListHeaderComponent={cabecalho}
      keyboardShouldPersistTaps="handled"
      style={{backgroundColor: colors.surface}}
      contentContainerStyle={styles.lista}
    />
  );
}

const styles = StyleSheet.create({
  linha: {paddingHorizontal: 16},
  lista: {paddingBottom: 20},
});
