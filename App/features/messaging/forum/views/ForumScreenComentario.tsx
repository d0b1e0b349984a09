/*
 * Draws the comments under one answer, each with its text, its attachments and either a footer or
 * an edit form. The list keeps a single `idEdicao`, so at most one comment is in edit at a time.
 * The edit button opens the form, the form hands its text to `postForumComentarioApi`, and success
 * closes it. A comment's edit button and form share an operation name such as `editar post 12`, so
 * both show the same work.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {dateUtil} from '@/core/dates/dateUtil';
import {isSameId} from '@/core/texts/isSameId';
import {HtmlView} from '@/shared/html/HtmlView';
import {Colors} from '@/theme/Colors';
import {ForumScreenLog} from '../ForumScreenLog';
import {usePagina} from '../page/PaginaContext';
import type {Post} from '../posts/listasDePosts';
import {isEditavel} from '../posts/regrasDoPost';
import {AnexosDoPost} from './AnexosDoPost';
import {BotaoCurtir} from './BotaoCurtir';
import {BotaoIcone} from './BotaoIcone';
import {CabecalhoPost} from './CabecalhoPost';
import {FormularioPost} from './FormularioPost';

interface Props {
  idRespostaPai: number;
  comentarios: readonly Post[];
}

export function ForumScreenComentario({idRespostaPai, comentarios}: Props) {
  const {postForumComentarioApi} = usePagina();
  const [idEdicao, setIdEdicao] = useState<number>();

  const editar = ({id}: Post) => {
    ForumScreenLog.editarIniciou(id);
    // An open form turns any press into a close: with comment 7 in edit, pressing the button of 9
    // closes 7, and a second press opens 9.
    setIdEdicao(atual => (atual === undefined ? id : undefined));
  };
  const enviar = async (comentario: Post, dsTexto: string) => {
    // A failed request leaves the form open with the student's text in it. The third argument
    // names the existing comment; `NovoComentario` leaves it out for a new one.
    if (await postForumComentarioApi(dsTexto, idRespostaPai, comentario.id)) setIdEdicao(undefined);
  };

  return comentarios.map(comentario => (
    <View key={comentario.id} role="article" style={styles.comentario}>
      <Cabecalho comentario={comentario} onEditar={() => editar(comentario)} />
      <HtmlView html={comentario.dsTexto} typedBy="aluno" />
      <AnexosDoPost post={comentario} />
      {idEdicao === comentario.id ? (
        <FormularioPost
          placeholder="Comentário"
          initialText={comentario.dsTexto ?? ''}
          botao="EDITAR"
          operacao={`editar post ${comentario.id}`}
          onEnviar={dsTexto => void enviar(comentario, dsTexto)}
        />
      ) : (
        <View style={styles.rodape}>
          <BotaoCurtir post={comentario} />
        </View>
      )}
    </View>
  ));
}

function Cabecalho({comentario, onEditar}: {comentario: Post; onEditar: () => void}) {
  const {cdUsuario, deletarComentarios} = usePagina();
  // Ownership alone is enough for the green dot, but the edit and delete buttons also need
  // `isEditavel`.
  const flProprio = isSameId(comentario.cdUsuario?.cdUsuario, cdUsuario);
  return (
    <CabecalhoPost
      nome={comentario.cdUsuario?.nmUsuario ?? ''}
      data={`Comentado em ${dateUtil().ddmmyyhhmm(comentario.dhInsert)}`}
      flProprio={flProprio}>
      {flProprio && isEditavel(comentario) && (
        <>
          <BotaoIcone
            icone="edit"
            rotulo="Editar o comentário"
            operacao={`editar post ${comentario.id}`}
            onPress={onEditar}
          />
          <BotaoIcone
            icone="delete"
            rotulo="Excluir o comentário"
            operacao={`excluir post ${comentario.id}`}
            onPress={() => deletarComentarios(comentario)}
          />
        </>
      )}
    </CabecalhoPost>
  );
}

const styles = StyleSheet.create({
  comentario: {
    marginLeft: 20,
    marginTop: 10,
    paddingLeft: 10,
    borderLeftWidth: 2,
    borderLeftColor: Colors.silverChalice2,
  },
  rodape: {flexDirection: 'row'},
});
