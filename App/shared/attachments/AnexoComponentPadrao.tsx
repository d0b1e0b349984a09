import {StyleSheet} from 'react-native';

import {Colors} from '../../theme/Colors';
import {corLegivel} from '../../theme/corLegivel';
import {useTemaService} from '../../theme/useTemaService';
import {SharedButtonComponent} from '../buttons/SharedButtonComponent';
import {SharedIconComponent} from '../buttons/SharedIconComponent';
import {SharedTextoCaptionComponent} from '../texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';
import type {ArquivoAnexo} from './ArquivoAnexo';
import {BotaoRemover} from './BotaoRemover';
import {CartaoAnexo, LinhaArquivo} from './CartaoAnexo';
import {useEnviando} from './envios';
import type {AnexoLayoutProps} from './layoutProps';

export function AnexoComponentPadrao({
  arquivos,
  texto = 'Clique aqui e selecione o arquivo para upload',
  selecionaArquivo,
  ...props
}: AnexoLayoutProps) {
  const {colors} = useTemaService();
  return (
    <CartaoAnexo>
      <SharedIconComponent
        type="MaterialCommunityIcons"
        name="cloud-upload"
        size={60}
        color={corLegivel(Colors.cello, colors)}
        style={styles.nuvem}
      />
      {arquivos.map(arquivo => (
        <Arquivo key={arquivo.uri} arquivo={arquivo} {...props} />
      ))}
      {!arquivos.length && (
        <>
          <SharedTextoCaptionComponent textAlign="center">{texto}</SharedTextoCaptionComponent>
          <SharedButtonComponent
            buttonColor={Colors.cello}
            textColor={Colors.white}
            onPress={selecionaArquivo}
            style={styles.botao}>
            {' PROCURAR '}
          </SharedButtonComponent>
        </>
      )}
    </CartaoAnexo>
  );
}

interface ArquivoProps extends Pick<AnexoLayoutProps, 'disabled' | 'removerArquivos'> {
  arquivo: ArquivoAnexo;
}

function Arquivo({arquivo, disabled, removerArquivos}: ArquivoProps) {
  const enviando = useEnviando(arquivo);
  const {name, percent, uploaded} = arquivo;
  const removivel = !percent || (!disabled && (!enviando || percent >= 100));
  // Not "sent": the answer or the message that it belongs to still has to go out.
  const situacao = enviando
    ? `Carregando arquivo… ${Math.min(percent ?? 0, 99)}%`
    : uploaded
      ? 'Arquivo carregado'
      : undefined;
  return (
    <>
      <LinhaArquivo nome={name}>{removivel && <BotaoRemover onPress={removerArquivos} />}</LinhaArquivo>
      {situacao && <SharedTextoSpanComponent>{situacao}</SharedTextoSpanComponent>}
    </>
  );
}

const styles = StyleSheet.create({nuvem: {alignSelf: 'center'}, botao: {alignSelf: 'center'}});
