/*
 * Draws the attachment field without upload progress: picked files are rows with a name and a
 * delete button, and an empty list shows a text and a button for picking. It takes the shared
 * layout props but leaves `width` unread, because it has no bar to size.
 */
import {StyleSheet} from 'react-native';
import {Text} from 'react-native-paper';

import {Colors} from '@/theme/Colors';
import {smallTextColor} from '@/theme/smallTextColor';
import {useTemaService} from '@/theme/useTemaService';
import {SharedButtonComponent} from '../buttons/SharedButtonComponent';
import {AnexoCard, FileRow} from './AnexoCard';
import type {AnexoLayoutProps} from './layoutProps';
import {RemoveButton} from './RemoveButton';

/**
 * `disabled` takes the delete button out of the rows instead of greying it. `removerArquivos` has
 * no parameter for a file, so the parent decides what is removed.
 */
export function AnexoOfflineComponent({
  arquivos,
  texto = 'Selecione o arquivo para fazer upload',
  disabled,
  selecionaArquivo,
  removerArquivos,
}: AnexoLayoutProps) {
  const {colors} = useTemaService();
  return (
    <AnexoCard>
      {arquivos.map(({uri, name}) => (
        <FileRow key={uri} fileName={name} isSingleLine>
          {!disabled && <RemoveButton onPress={removerArquivos} />}
        </FileRow>
      ))}
      {!arquivos.length && (
        <>
          <Text style={[styles.text, {color: smallTextColor(Colors.hoki, colors)}]}>{texto}</Text>
          <SharedButtonComponent
            buttonColor={Colors.cello}
            textColor={Colors.white}
            onPress={selecionaArquivo}
            style={styles.button}>
            PROCURAR
          </SharedButtonComponent>
        </>
      )}
    </AnexoCard>
  );
}

const styles = StyleSheet.create({
  text: {fontSize: 14, textAlign: 'center'},
  button: {alignSelf: 'center', width: '49%'},
});
