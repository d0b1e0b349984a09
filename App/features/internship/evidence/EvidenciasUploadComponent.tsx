/*
 * Renders the form that sends one piece of internship evidence, with its state and actions coming
 * from useEvidenciasUploadComponentState. The middle of the form follows the chosen file first and
 * the evidence type second: a file that is present is shown with a way to remove it, otherwise a
 * video asks for a link and the other types offer the file choosers. The comment field and its
 * counter are there for each type. The button hands over to the hook's onCadastrarEvidencia, which
 * reads the file or link and the comment from its own state.
 */
import {StyleSheet, View} from 'react-native';

import {removerApenasAlgunsEmotions} from '@/core/texts/emoji';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomTextAreaInput} from '@/shared/fields/CustomTextAreaInput';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {moderateScale} from '@/theme/moderateScale';
import {ArquivoEscolhido} from './ArquivoEscolhido';
import {EscolhaDoArquivo} from './EscolhaDoArquivo';
import {TipoEvidencia} from './tiposDeEvidencia';
import {type UploadProps, useEvidenciasUploadComponentState} from './useEvidenciasUploadComponentState';

/**
 * Serves both as the field's maxLength and as the counter's total, so the number shown can't drift
 * from the number enforced.
 */
const LIMITE_OBSERVACAO = 500;

/**
 * The three conditions in the middle exclude each other. With no file and the type "Vídeo" only
 * the link field shows; with no file and "Pdf" only EscolhaDoArquivo; once arquivo is set, only
 * ArquivoEscolhido, until onRemover clears it.
 */
export function EvidenciasUploadComponent(props: UploadProps) {
  const {tipoEvidencia, descricao} = props;
  // The hook's observacao stays undefined until something is typed, and is sent that way. The
  // default here is only for display, so that the counter can read a length and starts at 0/500.
  const {arquivo, observacao = '', flEnviando, ...estado} = useEvidenciasUploadComponentState(props);
  return (
    <View style={styles.formulario}>
      <SharedTituloTelaComponent
        dsTitulo={tipoEvidencia}
        dsSubtitulo={descricao}
        flAdicionarPadding={false}
      />
      {arquivo && <ArquivoEscolhido arquivo={arquivo} flEnviando={flEnviando} onRemover={estado.onRemover} />}
      {!arquivo && tipoEvidencia === TipoEvidencia.VIDEO && (
        <CustomTextInput
          mode="outlined"
          label="Link para o vídeo"
          placeholder="Exemplo: https://arquivos.example.com/meu-video"
          autoCapitalize="none"
          disabled={flEnviando}
          value={estado.dsLinkVideo}
          onChangeText={estado.setDsLinkVideo}
        />
      )}
      {!arquivo && tipoEvidencia !== TipoEvidencia.VIDEO && (
        <EscolhaDoArquivo tipoEvidencia={tipoEvidencia} {...estado} />
      )}
      <View>
        <CustomTextAreaInput
          mode="outlined"
          multiline
          numberOfLines={5}
          height={moderateScale(120)}
          maxLength={LIMITE_OBSERVACAO}
          label="Observações"
          placeholder="Deseja adicionar uma observação?"
          disabled={flEnviando}
          value={observacao}
          onChangeText={texto => estado.setObservacao(removerApenasAlgunsEmotions(texto))}
        />
        <SharedTextoCaptionComponent textAlign="right">
          {`${observacao.length}/${LIMITE_OBSERVACAO}`}
        </SharedTextoCaptionComponent>
      </View>
      <SharedButtonComponent loading={flEnviando} onPress={() => void estado.onCadastrarEvidencia()}>
        Enviar
      </SharedButtonComponent>
    </View>
  );
}

const styles = StyleSheet.create({formulario: {gap: 15}});
