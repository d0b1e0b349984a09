/*
 * Draws an attachment field in a dashed box: a name, a progress bar and a delete button for a
 * picked file, or a touchable prompt while the list is empty. Picking and removing go back to the
 * parent through callbacks, so the list itself changes there. A row gets its upload state from
 * `useUpload`, which re-renders it when the upload store notifies its listeners.
 */
import {StyleSheet, View} from 'react-native';

import {useTemaService} from '@/theme/useTemaService';
import {TouchableDebounce} from '../buttons/TouchableDebounce';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';
import {type ArquivoAnexo, getProgressColor} from './ArquivoAnexo';
import type {AnexoLayoutProps} from './layoutProps';
import {RemoveButton} from './RemoveButton';
import {SliderProgress} from './SliderProgress';
import {useUpload} from './uploads';

export function AnexoComponentReduzido({
  arquivos,
  texto = 'Clique aqui e selecione o arquivo para upload',
  selecionaArquivo,
  ...props
}: AnexoLayoutProps) {
  const {colors} = useTemaService();
  return (
    <View style={[styles.box, {borderColor: colors.onBackground}]}>
      {arquivos.map(arquivo => (
        <PickedFile key={arquivo.uri} arquivo={arquivo} {...props} />
      ))}
      {!arquivos.length && (
        <TouchableDebounce onPress={selecionaArquivo} style={styles.pick}>
          <SharedTextoSpanComponent>{texto}</SharedTextoSpanComponent>
        </TouchableDebounce>
      )}
    </View>
  );
}

interface PickedFileProps extends Pick<AnexoLayoutProps, 'disabled' | 'removerArquivos' | 'width'> {
  arquivo: ArquivoAnexo;
}

/**
 * `width` is a share of the bar's cell, not of the row. The cell takes 4 of 5 parts beside the
 * delete button, so 60% is about 48% of the row, and the full 60% when `disabled` hides the
 * button.
 */
function PickedFile({arquivo, disabled, removerArquivos, width = '60%'}: PickedFileProps) {
  // The lookup is by object identity, so a copy of the file wouldn't count as uploading. An
  // unknown percentage becomes 0 here: the bar stays empty, and the delete button is blocked until
  // the upload ends.
  const {isUploading, percent = 0} = useUpload(arquivo);
  const color = getProgressColor(percent);
  return (
    <View style={styles.file}>
      <SharedTextoSpanComponent numberOfLines={1}>{arquivo.name}</SharedTextoSpanComponent>
      <View style={styles.row}>
        <View style={styles.progress}>
          <SliderProgress
            max={100}
            value={percent}
            width={width}
            minimumTrackTintColor={color}
            backgroundButtonColor={color}
          />
        </View>
        {!disabled && (
          <View style={styles.remove}>
            <RemoveButton onPress={removerArquivos} disabled={isUploading && percent < 100} />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {borderWidth: 1, borderStyle: 'dashed', borderRadius: 10},
  pick: {padding: 12},
  file: {paddingTop: 10, paddingHorizontal: 12},
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 48},
  progress: {flex: 4},
  remove: {flex: 1, alignItems: 'center'},
});
