import {StyleSheet, View} from 'react-native';

import {useTemaService} from '../../theme/useTemaService';
import {TouchableDebounce} from '../buttons/TouchableDebounce';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';
import {type ArquivoAnexo, getProgressColor} from './ArquivoAnexo';
import {BotaoRemover} from './BotaoRemover';
import {useEnviando} from './envios';
import type {AnexoLayoutProps} from './layoutProps';
import {SliderProgress} from './SliderProgress';

export function AnexoComponentReduzido({
  arquivos,
  texto = 'Clique aqui e selecione o arquivo para upload',
  selecionaArquivo,
  ...props
}: AnexoLayoutProps) {
  const {colors} = useTemaService();
  return (
    <View style={[styles.caixa, {borderColor: colors.onBackground}]}>
      {arquivos.map(arquivo => (
        <Arquivo key={arquivo.uri} arquivo={arquivo} {...props} />
      ))}
      {!arquivos.length && (
        <TouchableDebounce onPress={selecionaArquivo} style={styles.escolher}>
          <SharedTextoSpanComponent>{texto}</SharedTextoSpanComponent>
        </TouchableDebounce>
      )}
    </View>
  );
}

interface ArquivoProps extends Pick<AnexoLayoutProps, 'disabled' | 'removerArquivos' | 'width'> {
  arquivo: ArquivoAnexo;
}

function Arquivo({arquivo, disabled, removerArquivos, width = '60%'}: ArquivoProps) {
  const enviando = useEnviando(arquivo);
  const {name, percent = 0} = arquivo;
  const cor = getProgressColor(percent);
  return (
    <View style={styles.arquivo}>
      <SharedTextoSpanComponent numberOfLines={1}>{name}</SharedTextoSpanComponent>
      <View style={styles.linha}>
        <View style={styles.progresso}>
          <SliderProgress
            max={100}
            value={percent}
            width={width}
            minimumTrackTintColor={cor}
            backgroundButtonColor={cor}
          />
        </View>
        {!disabled && (
          <View style={styles.remover}>
            <BotaoRemover onPress={removerArquivos} disabled={enviando && percent < 100} />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  caixa: {borderWidth: 1, borderStyle: 'dashed', borderRadius: 10},
  escolher: {padding: 12},
  arquivo: {paddingTop: 10, paddingHorizontal: 12},
  linha: {flexDirection: 'row', alignItems: 'center', minHeight: 48},
  progresso: {flex: 4},
  remover: {flex: 1, alignItems: 'center'},
});
