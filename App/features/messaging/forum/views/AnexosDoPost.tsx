/*
 * Lists the attachments of a post, each with a remove button if the caller asks for one. The
 * button passes the attachment and its post to the page's `deletarAnexo`, which asks the student
 * first and later updates the lists.
 */
import {View} from 'react-native';

import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {usePagina} from '../page/PaginaContext';
import type {Post} from '../posts/listasDePosts';
import {BotaoIcone} from './BotaoIcone';
import {LinhaAnexo} from './LinhaAnexo';

interface Props {
  post: Post;
  /**
   * Off by default, so a caller has to ask for the remove buttons explicitly.
   */
  flRemovivel?: boolean;
}

export function AnexosDoPost({post, flRemovivel = false}: Props) {
  const {deletarAnexo} = usePagina();
  // Without attachments the heading is left out too.
  if (!post.respostaAnexoList.length) return null;
  return (
    <View>
      <SharedTextoCaptionComponent>Anexos</SharedTextoCaptionComponent>
      {post.respostaAnexoList.map(anexo => (
        <LinhaAnexo key={anexo.id} anexo={anexo}>
          {flRemovivel && (
            <BotaoIcone
              icone="delete"
              rotulo={`Remover o anexo ${anexo.idCentralArquivo.nmOriginalArquivo}`}
              operacao={`remover anexo ${anexo.id}`}
              onPress={() => deletarAnexo(anexo, post)}
            />
          )}
        </LinhaAnexo>
      ))}
    </View>
  );
}
