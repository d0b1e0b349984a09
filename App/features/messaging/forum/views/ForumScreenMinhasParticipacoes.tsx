/*
 * Draws a post that may be either an answer or a comment, told apart by whether it has a parent.
 * Answers can show the mark button, the edit button and a comment count; comments get none of
 * these. No form opens here: edit and delete pass the whole post to the page's `editar` and
 * `deletar`. The rights narrow step by step, from own to editable to deletable, and each later
 * flag includes the earlier ones.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {dateUtil} from '@/core/dates/dateUtil';
import {primeiroUltimoNome} from '@/core/profile/personNames';
import {isSameId} from '@/core/texts/isSameId';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {HtmlView} from '@/shared/html/HtmlView';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {usePagina} from '../page/PaginaContext';
import type {Post} from '../posts/listasDePosts';
import {isEditavel} from '../posts/regrasDoPost';
import {AnexosDoPost} from './AnexosDoPost';
import {BotaoCurtir} from './BotaoCurtir';
import {BotaoIcone} from './BotaoIcone';
import {BotaoMarcar} from './BotaoMarcar';
import {CabecalhoPost} from './CabecalhoPost';

export const ForumScreenMinhasParticipacoes = memo(function ForumScreenMinhasParticipacoes({
  post,
}: {
  post: Post;
}) {
  const {cdUsuario, editar, deletar} = usePagina();
  const {colors} = useTemaService();
  const {id, dsTexto, respostaList} = post;
  // A post without `idRespostaPai` is an answer. One with a parent, say 15, is a comment and has
  // "Comentado em" before its date.
  const flResposta = !post.idRespostaPai;
  const flProprio = isSameId(post.cdUsuario?.cdUsuario, cdUsuario);
  // A comment can be editable by this flag and still have no edit button, since that one also asks
  // for `flResposta`.
  const flEditavel = flProprio && isEditavel(post);
  // Also passed on as `flRemovivel`, so attachments follow the same rule as the post itself. An
  // own, editable answer with one comment keeps its edit button but loses the delete button.
  const flExcluivel = flEditavel && !respostaList.length;
  return (
    <View role="article">
      <SharedContainerListagemComponent mainContainerStyle={styles.cartao}>
        <CabecalhoPost
          nome={primeiroUltimoNome(post.cdUsuario?.nmUsuario)}
          data={`${flResposta ? 'Respondido' : 'Comentado'} em ${dateUtil().ddmmyyhhmm(post.dhInsert)}`}
          flProprio={flProprio}>
          {flResposta && <BotaoMarcar post={post} />}
          {flResposta && flEditavel && (
            <BotaoIcone icone="edit" rotulo="Editar a participação" onPress={() => editar(post)} />
          )}
          {flExcluivel && (
            <BotaoIcone
              icone="delete"
              rotulo="Excluir a participação"
              operacao={`excluir post ${id}`}
              onPress={() => deletar(post)}
            />
          )}
        </CabecalhoPost>
        <HtmlView html={dsTexto} typedBy="aluno" />
        <AnexosDoPost post={post} flRemovivel={flExcluivel} />
        <View style={styles.rodape}>
          <BotaoCurtir post={post} />
          {flResposta && (
            <View
              style={styles.comentarios}
              accessible
              accessibilityLabel={`Comentários: ${respostaList.length}`}>
              <SharedTextoSpanComponent>{respostaList.length}</SharedTextoSpanComponent>
              <SharedIconComponent
                name="question-answer"
                size={20}
                color={readableColor(Colors.hoki, colors)}
              />
            </View>
          )}
        </View>
      </SharedContainerListagemComponent>
    </View>
  );
});

const styles = StyleSheet.create({
  cartao: {marginBottom: 0},
  rodape: {flexDirection: 'row', alignItems: 'center', gap: 8},
  comentarios: {flexDirection: 'row', alignItems: 'center', gap: 4},
});
