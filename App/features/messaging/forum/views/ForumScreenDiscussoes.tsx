/*
 * Draws one answer of the discussion as a card, with its text, attachments, footer buttons and, on
 * demand, the edit form, the new comment form and the list of comments. The three panels open
 * independently, each from its own flag in this component, while the requests come from
 * `usePagina`. `flEditavel` is worked out once here and passed to the header, where it decides
 * about the edit and delete buttons.
 */
import {memo, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {primeiroUltimoNome} from '@/core/profile/personNames';
import {isSameId} from '@/core/texts/isSameId';
import {HtmlView} from '@/shared/html/HtmlView';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {ForumScreenLog} from '../ForumScreenLog';
import {usePagina} from '../page/PaginaContext';
import type {Post} from '../posts/listasDePosts';
import {isEditavel, textoDaData} from '../posts/regrasDoPost';
import {AnexosDoPost} from './AnexosDoPost';
import {BotaoCurtir} from './BotaoCurtir';
import {BotaoIcone} from './BotaoIcone';
import {BotaoMarcar} from './BotaoMarcar';
import {CabecalhoPost} from './CabecalhoPost';
import {FormularioPost} from './FormularioPost';
import {ForumScreenComentario} from './ForumScreenComentario';
import {BotaoComentar, NovoComentario} from './NovoComentario';

/**
 * `memo` skips an answer whose `resposta` object is the same as before, so a change has to arrive
 * as a new object; one altered in place could stay undrawn.
 */
export const ForumScreenDiscussoes = memo(function ForumScreenDiscussoes({resposta}: {resposta: Post}) {
  const {cdUsuario, postForumEditResposta} = usePagina();
  const [flEditando, setEditando] = useState(false);
  const [flComentando, setComentando] = useState(false);
  // Stays true when the last comment goes away, which is why the button's highlight also checks
  // the count.
  const [flComentarios, setComentarios] = useState(false);
  const {id, dsTexto, respostaList} = resposta;
  // Both conditions have to hold. Existing comments limit removal further: with
  // `respostaList.length` at 2 the edit button remains, but the delete button disappears and
  // `flRemovivel` turns false for the attachments.
  const flEditavel = isSameId(resposta.cdUsuario?.cdUsuario, cdUsuario) && isEditavel(resposta);

  const editar = () => {
    // Runs before the toggle, so `flEditando` still tells what the press does: true means the
    // student is cancelling.
    if (flEditando) ForumScreenLog.editarCancelar(id);
    else ForumScreenLog.editarIniciou(id);
    setEditando(!flEditando);
  };
  const enviar = async (novoTexto: string) => {
    // Closes after a successful save alone; a failure keeps the form and its text for another try.
    if (await postForumEditResposta(id, novoTexto)) setEditando(false);
  };

  return (
    <View role="article">
      <SharedContainerListagemComponent mainContainerStyle={styles.cartao}>
        <Cabecalho resposta={resposta} flEditavel={flEditavel} onEditar={editar} />
        <HtmlView html={dsTexto} typedBy="aluno" />
        {flEditando && (
          <FormularioPost
            placeholder="Resposta"
            initialText={dsTexto ?? ''}
            botao="EDITAR"
            operacao={`editar post ${id}`}
            onEnviar={novoTexto => void enviar(novoTexto)}
          />
        )}
        <AnexosDoPost post={resposta} flRemovivel={flEditavel && !respostaList.length} />
        <View style={styles.rodape}>
          <BotaoCurtir post={resposta} />
          <BotaoIcone
            icone="question-answer"
            rotulo={`Comentários: ${respostaList.length}`}
            flAtivo={flComentarios && respostaList.length > 0}
            disabled={!respostaList.length}
            onPress={() => setComentarios(!flComentarios)}>
            <SharedTextoSpanComponent>{respostaList.length}</SharedTextoSpanComponent>
          </BotaoIcone>
          <BotaoComentar flAberto={flComentando} onPress={() => setComentando(!flComentando)} />
        </View>
        {flComentando && <NovoComentario idRespostaPai={id} />}
      </SharedContainerListagemComponent>
      {flComentarios && <ForumScreenComentario idRespostaPai={id} comentarios={respostaList} />}
    </View>
  );
});

interface CabecalhoProps {
  resposta: Post;
  flEditavel: boolean;
  /**
   * Toggles the form, so a second press on the edit button cancels.
   */
  onEditar: () => void;
}

function Cabecalho({resposta, flEditavel, onEditar}: CabecalhoProps) {
  const {cdUsuario, deletarDiscussoes} = usePagina();
  // May be missing, so the name and the id below are read with `?.`.
  const autor = resposta.cdUsuario;
  return (
    <CabecalhoPost
      nome={primeiroUltimoNome(autor?.nmUsuario)}
      data={textoDaData(resposta)}
      flProprio={isSameId(autor?.cdUsuario, cdUsuario)}>
      <BotaoMarcar post={resposta} />
      {flEditavel && (
        <BotaoIcone
          icone="edit"
          rotulo="Editar a resposta"
          operacao={`editar post ${resposta.id}`}
          onPress={onEditar}
        />
      )}
      {flEditavel && !resposta.respostaList.length && (
        <BotaoIcone
          icone="delete"
          rotulo="Excluir a resposta"
          operacao={`excluir post ${resposta.id}`}
          onPress={() => deletarDiscussoes(resposta)}
        />
      )}
    </CabecalhoPost>
  );
}

const styles = StyleSheet.create({
  cartao: {marginBottom: 0},
  rodape: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8},
});
