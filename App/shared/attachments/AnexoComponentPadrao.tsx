import {StyleSheet} from 'react-native';

import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {SharedButtonComponent} from '../buttons/SharedButtonComponent';
import {SharedIconComponent} from '../buttons/SharedIconComponent';
import {SharedTextoCaptionComponent} from '../texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';
import {AnexoCard, FileRow} from './AnexoCard';
import type {ArquivoAnexo} from './ArquivoAnexo';
import type {AnexoLayoutProps} from './layoutProps';
import {RemoveButton} from './RemoveButton';
import {useUpload} from './uploads';

export function AnexoComponentPadrao({
  arquivos,
  texto = 'Clique aqui e selecione o arquivo para upload',
  selecionaArquivo,
  ...props
}: AnexoLayoutProps) {
  const {colors} = useTemaService();
  return (
    <AnexoCard>
      <SharedIconComponent
        type="MaterialCommunityIcons"
        name="cloud-upload"
        size={60}
        color={readableColor(Colors.cello, colors)}
        style={styles.cloud}
      />
      {arquivos.map(arquivo => (
        <PickedFile key={arquivo.uri} arquivo={arquivo} {...props} />
      ))}
      {!arquivos.length && (
        <>
          <SharedTextoCaptionComponent textAlign="center">{texto}</SharedTextoCaptionComponent>
          <SharedButtonComponent
            buttonColor={Colors.cello}
            textColor={Colors.white}
            onPress={selecionaArquivo}
            style={styles.button}>
            {' PROCURAR '}
          </SharedButtonComponent>
        </>
      )}
    </AnexoCard>
  );
}

interface PickedFileProps extends Pick<AnexoLayoutProps, 'disabled' | 'removerArquivos'> {
  arquivo: ArquivoAnexo;
}

function PickedFile({arquivo, disabled, removerArquivos}: PickedFileProps) {
  const {isUploading, percent} = useUpload(arquivo);
  const {name, uploaded} = arquivo;
  const canRemove = !percent || (!disabled && (!isUploading || percent >= 100));
  // Not "enviado": the answer or message that the file belongs to hasn't been sent yet.
  const status = isUploading
    ? `Carregando arquivo… ${Math.min(percent ?? 0, 99)}%`
    : uploaded
      ? 'Arquivo carregado'
      : undefined;
  return (
    <>
      <FileRow fileName={name}>{canRemove && <RemoveButton onPress={removerArquivos} />}</FileRow>
      {status && <SharedTextoSpanComponent>{status}</SharedTextoSpanComponent>}
    </>
  );
}

const styles = StyleSheet.create({cloud: {alignSelf: 'center'}, button: {alignSelf: 'center'}});
