/*
 * Shows the topic's deadlines and, while `flPrazoAberto` holds, the composer for a new answer or
 * for the edit of an existing one; otherwise a notice stands in its place. The composer joins text
 * from `CampoPost`, files from `useArquivosDaResposta` and the running state of `envioDaResposta`.
 * Sending passes text and files together to `postForumRespostaApi`, with the id of the edited
 * answer, or undefined for a new one.
 */
import {memo, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {Forum, PrazoTopico, Topico} from '@/api/main/forumTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {useOperation} from '@/core/hooks/operations';
import {isEmptyText} from '@/core/texts/emoji';
import {AlertText} from '@/shared/alerts/AlertText';
import {AnexoComponent} from '@/shared/attachments/AnexoComponent';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {usePagina} from '../page/PaginaContext';
import type {EstadoDoTopico} from '../page/TopicoAberto';
import {textoDoPrazo} from '../posts/regrasDoPost';
import {CampoPost} from './CampoPost';
import {useArquivosDaResposta} from './useArquivosDaResposta';

interface Props {
  topico: Topico;
  forum: Forum;
  /** Read only once, so another one needs a new `key`. */
  edicao: EstadoDoTopico['edicao'];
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

/**
 * A component of its own, so its hooks run, and its draft is read, just while the deadline is
 * open. When the deadline closes it unmounts and its state goes with it.
 */
function Compositor({topico, forum, edicao}: Props) {
  const {envioDaResposta, postForumRespostaApi, limparResposta, rascunhoDoPost} = usePagina();
  const {arquivos, flEnviandoAnexo, limparArquivos, ...anexos} = useArquivosDaResposta(Boolean(edicao));
  const {isRunning: flEnviando} = useOperation(envioDaResposta);
  // An edit would overwrite the draft of the new answer that the student had begun before.
  const [rascunho] = useState(() => (edicao ? undefined : rascunhoDoPost()));
  // Follows the field without causing a render by itself. `podeEnviar` holds the one fact about
  // the text that the buttons need.
  const dsTexto = useRef(edicao?.dsTexto ?? '');
  const [podeEnviar, setPodeEnviar] = useState(false);
  // Serves as the field's `key`: going from 0 to 1 mounts a new `CampoPost` and discards the text
  // state of the old one.
  const [nrLimpezas, setLimpezas] = useState(0);

  const cancelarResposta = () => {
    dsTexto.current = '';
    setLimpezas(antes => antes + 1);
    // Looks at the last file alone. If it is uploaded, the whole list is emptied and
    // `limparResposta` gets false; with no files, or with the last one not yet uploaded, the list
    // stays as it is and `limparResposta` gets true.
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
        key={nrLimpezas}
        placeholder="Resposta"
        initialText={edicao?.dsTexto}
        draft={rascunho}
        editable={!flEnviando}
        flFocar={Boolean(edicao)}
        onChange={texto => {
          dsTexto.current = texto;
          // Text that `isEmptyText` counts as empty keeps the send button disabled, as does an
          // upload in progress through `flEnviandoAnexo`.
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
          onPress={() => void postForumRespostaApi({id: edicao?.id, dsTexto: dsTexto.current, arquivos})}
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
