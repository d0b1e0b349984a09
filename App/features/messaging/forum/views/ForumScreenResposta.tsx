import {memo, useEffect, useMemo, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {Forum, PrazoTopico, Topico} from '@/api/main/forumTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {isEmptyText} from '@/core/texts/emoji';
import {AlertText} from '@/shared/alerts/AlertText';
import {AnexoComponent} from '@/shared/attachments/AnexoComponent';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {useOcupado, usePagina} from '../page/PaginaContext';
import type {Composicao} from '../page/respostasNaoEnviadas';
import {textoDoPrazo} from '../posts/regrasDoPost';
import {CampoPost} from './CampoPost';
import {useArquivosDaResposta} from './useArquivosDaResposta';

interface Props {
  topico: Topico;
  forum: Forum;
  /** Read only once, so new content needs a new `key`. */
  composicao?: Composicao;
}

export const ForumScreenResposta = memo(function ForumScreenResposta(props: Props) {
  const {flPrazoAberto} = usePagina();
  return (
    <View style={styles.resposta}>
      <SharedTextoH6Component accessibilityRole="header">SUA RESPOSTA</SharedTextoH6Component>
      {recordsOf<PrazoTopico>(props.topico.prazoTopicoList).map(prazo => (
        <SharedTextoSpanComponent key={prazo.id}>{`${textoDoPrazo(prazo)} `}</SharedTextoSpanComponent>
      ))}
      {flPrazoAberto ? (
        <Compositor {...props} />
      ) : (
        <AlertText tipo="info" texto="Prazo encerrado para adicionar resposta a este tópico." />
      )}
    </View>
  );
});

function Compositor({topico, forum, composicao}: Props) {
  const {postForumRespostaApi, limparResposta, ligarCompositor, rascunhoDoPost} = usePagina();
  const {arquivos, flEnviandoAnexo, limparArquivos, ...anexos} = useArquivosDaResposta(composicao?.arquivos);
  const flEnviando = useOcupado('responder');
  // An edit would overwrite the draft of the new answer that the student had begun before.
  const flNova = !composicao?.id;
  const rascunho = useMemo(() => (flNova ? rascunhoDoPost() : undefined), [flNova, rascunhoDoPost]);
  const dsTexto = useRef(composicao?.dsTexto ?? '');
  const [podeEnviar, setPodeEnviar] = useState(
    Boolean(composicao?.arquivos) && !isEmptyText(composicao?.dsTexto),
  );
  const [campo, setCampo] = useState({nr: 0, inicial: composicao?.dsTexto});

  const lerResposta = () => ({id: composicao?.id, dsTexto: dsTexto.current, arquivos});
  useEffect(() => ligarCompositor(lerResposta));

  const cancelarResposta = () => {
    dsTexto.current = '';
    setCampo(({nr}) => ({nr: nr + 1, inicial: ''}));
    const flAnexado = Boolean(arquivos.at(-1)?.uploaded);
    if (flAnexado) limparArquivos();
    limparResposta(!flAnexado);
  };

  return (
    <>
      {topico.flAnexo && (
        <View style={[styles.anexos, {pointerEvents: flEnviando ? 'none' : 'auto'}]}>
          <SharedTextoSpanComponent>Anexar arquivos</SharedTextoSpanComponent>
          <AnexoComponent
            arquivos={arquivos}
            tamanhoMax={forum.nrTamanhoAnexo}
            disabled={flEnviando}
            {...anexos}
          />
        </View>
      )}
      <CampoPost
        key={campo.nr}
        placeholder="Resposta"
        initialText={campo.inicial}
        draft={rascunho}
        editable={!flEnviando}
        flFocar={composicao?.id !== undefined && campo.nr === 0}
        onChange={texto => {
          dsTexto.current = texto;
          setPodeEnviar(!isEmptyText(texto));
        }}
      />
      <View style={styles.botoes}>
        <SharedButtonComponent
          mode="outlined"
          disabled={flEnviando}
          onPress={cancelarResposta}
          style={styles.botao}>
          Limpar
        </SharedButtonComponent>
        <SharedButtonComponent
          loading={flEnviando}
          disabled={!podeEnviar || flEnviandoAnexo}
          onPress={() => void postForumRespostaApi(lerResposta())}
          style={styles.botao}>
          Enviar
        </SharedButtonComponent>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  resposta: {gap: 10, paddingVertical: 10},
  anexos: {gap: 6},
  botoes: {flexDirection: 'row', gap: 10},
  botao: {flex: 1},
});
