import {StyleSheet} from 'react-native';
import {Text} from 'react-native-paper';

import {Colors} from '../../theme/Colors';
import {corDeTexto} from '../../theme/corDeTexto';
import {useTemaService} from '../../theme/useTemaService';
import {SharedButtonComponent} from '../buttons/SharedButtonComponent';
import {BotaoRemover} from './BotaoRemover';
import {CartaoAnexo, LinhaArquivo} from './CartaoAnexo';
import type {AnexoLayoutProps} from './layoutProps';

export function AnexoOfflineComponent({
  arquivos,
  texto = 'Selecione o arquivo para fazer upload',
  disabled,
  selecionaArquivo,
  removerArquivos,
}: AnexoLayoutProps) {
  const {colors} = useTemaService();
  return (
    <CartaoAnexo>
      {arquivos.map(({uri, name}) => (
        <LinhaArquivo key={uri} nome={name} umaLinha>
          {!disabled && <BotaoRemover onPress={removerArquivos} />}
        </LinhaArquivo>
      ))}
      {!arquivos.length && (
        <>
          <Text style={[styles.texto, {color: corDeTexto(Colors.hoki, colors)}]}>{texto}</Text>
          <SharedButtonComponent
            buttonColor={Colors.cello}
            textColor={Colors.white}
            onPress={selecionaArquivo}
            style={styles.botao}>
            PROCURAR
          </SharedButtonComponent>
        </>
      )}
    </CartaoAnexo>
  );
}

const styles = StyleSheet.create({
  texto: {fontSize: 14, textAlign: 'center'},
  botao: {alignSelf: 'center', width: '49%'},
});
