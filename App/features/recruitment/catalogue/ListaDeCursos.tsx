import type {ReactElement} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';

import type {CursoCaptacao} from '../../../api/gateway/captacaoTypes';
import {larguraDaTela} from '../../../shared/screens/larguraDaTela';
import {useTemaService} from '../../../theme/useTemaService';
import {CartaoDeCurso} from './CartaoDeCurso';

interface Props {
  /** Scrolls with the list. */
  cabecalho: ReactElement;
  cursos: CursoCaptacao[];
  /** What stands on a course in amber. */
  etiquetas: (curso: CursoCaptacao) => string[];
  onCurso: (curso: CursoCaptacao) => void;
  /** The course that waits for the university. */
  idOcupado?: string;
}

/** The courses that a search has found: the whole catalogue, perhaps. */
export function ListaDeCursos({cabecalho, cursos, etiquetas, onCurso, idOcupado}: Props) {
  const {colors} = useTemaService();
  return (
    <FlatList
      data={cursos}
      extraData={idOcupado}
      keyExtractor={(_, posicao) => String(posicao)}
      renderItem={({item}) => (
        <View style={[larguraDaTela, styles.linha]}>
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
