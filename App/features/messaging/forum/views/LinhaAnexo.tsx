/*
 * Draws one attachment as a row that opens the file when pressed. `useAbrirAnexo` does the work
 * and reports `flAbrindo`, which blocks further presses and swaps the file icon for a spinner
 * until the work ends. `children` sit beside the touchable area, so a button placed there doesn't
 * open the file.
 */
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
  /**
   * Chooses which endpoint supplies the link, the topic's or the answer's, so it has to match
   * where the attachment belongs.
   */
  flDoTopico?: boolean;
  children?: ReactNode;
}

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
