/*
 * Toggles the mark on a post through the page's `marcar`, with label and highlight both read from
 * `idRespostaMarcado`, so they change together once the post does.
 */
import {usePagina} from '../page/PaginaContext';
import type {Post} from '../posts/listasDePosts';
import {BotaoIcone} from './BotaoIcone';

export function BotaoMarcar({post}: {post: Post}) {
  const {marcar} = usePagina();
  return (
    <BotaoIcone
      icone="push-pin"
      rotulo={post.idRespostaMarcado ? 'Desmarcar' : 'Marcar'}
      flAtivo={Boolean(post.idRespostaMarcado)}
      operacao={`marcar post ${post.id}`}
      onPress={() => void marcar(post)}
    />
  );
}
