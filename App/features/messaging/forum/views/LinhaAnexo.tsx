import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import type {AnexoForum} from '@/api/main/forumTypes';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {useAbrirAnexo} from './useAbrirAnexo';

interface Props {
  anexo: AnexoForum;
  /** Whether the file belongs to the topic itself and not to a post. */
  flDoTopico?: boolean;
  /** Shown at the end of the row. */
  children?: ReactNode;
}

/** The name of a file. A tap downloads and opens the file. */
export function LinhaAnexo({anexo: {idCentralArquivo}, flDoTopico = false, children}: Props) {
  const {abrir, flAbrindo} = useAbrirAnexo(idCentralArquivo, flDoTopico);
  return (
    <View style={styles.linha}>
      <TouchableDebounce onPress={abrir} disabled={flAbrindo} style={styles.toque}>
        <View style={styles.arquivo}>
          {flAbrindo ? (
            <SharedActivityIndicatorComponent />
          ) : (
            <SharedIconComponent name="attach-file" size={20} />
          )}
          <SharedTextoSpanComponent style={styles.nome}>
            {idCentralArquivo.nmOriginalArquivo}
          </SharedTextoSpanComponent>
        </View>
      </TouchableDebounce>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'center'},
  toque: {flex: 1},
  arquivo: {flexDirection: 'row', alignItems: 'center', gap: 6},
  nome: {flexShrink: 1, textDecorationLine: 'underline'},
});
