/*
 * Shows what the teacher returned for one question: a written feedback, a file, both or nothing.
 * The text comes from `gabarito` and the file from `resposta`, so each part has its own condition
 * and repeats the heading.
 */
import {StyleSheet, View} from 'react-native';

import type {Questao} from '@/api/main/ensino/questionariosTypes';
import {HtmlView} from '@/shared/html/HtmlView';
import {ArquivoGuardado} from './ArquivoGuardado';
import {TituloResposta} from './TituloResposta';
import type {useBaixarArquivos} from './useBaixarArquivos';

/**
 * Taken from the hook's own type, so the two members follow its signatures.
 */
interface Props extends Pick<ReturnType<typeof useBaixarArquivos>, 'onBaixarRetorno' | 'isBaixando'> {
  questao: Questao;
}

export function RetornoDoProfessor({questao: {gabarito, resposta}, onBaixarRetorno, isBaixando}: Props) {
  // Without a `nome` the file is listed under `nomeArquivoHash`.
  const arquivo = resposta?.arquivoRetorno;
  return (
    <>
      {Boolean(gabarito?.resposta) && (
        <View style={styles.texto}>
          <TituloResposta>RETORNO DO PROFESSOR</TituloResposta>
          <HtmlView html={gabarito?.resposta} typedBy="universidade" />
        </View>
      )}
      {arquivo && (
        <View>
          <TituloResposta>RETORNO DO PROFESSOR</TituloResposta>
          <ArquivoGuardado
            nome={arquivo.nome ?? arquivo.nomeArquivoHash}
            flBaixando={isBaixando(arquivo)}
            onPress={() => void onBaixarRetorno(arquivo)}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({texto: {gap: 8}});
