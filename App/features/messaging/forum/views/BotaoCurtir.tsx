/*
 * Shows the number of likes on a button that likes or unlikes the post. Its `operacao` equals the
 * name under which `marcas` runs the request, so the two must change together.
 */
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {usePagina} from '../page/PaginaContext';
import type {Post} from '../posts/listasDePosts';
import {BotaoIcone} from './BotaoIcone';

export function BotaoCurtir({post}: {post: Post}) {
  const {curtir} = usePagina();
  return (
    <BotaoIcone
      icone="thumb-up"
      rotulo={`${post.idRespostaCurtida ? 'Descurtir' : 'Curtir'}, curtidas: ${post.nrCurtida}`}
      flAtivo={Boolean(post.idRespostaCurtida)}
      operacao={`curtir post ${post.id}`}
      onPress={() => void curtir(post)}>
      <SharedTextoSpanComponent>{post.nrCurtida}</SharedTextoSpanComponent>
    </BotaoIcone>
  );
}
