import {SharedTextoSpanComponent} from '../../../../shared/texts/SharedTextoSpanComponent';
import {usePagina} from '../page/PaginaContext';
import type {Post} from '../posts/listasDePosts';
import {BotaoIcone} from './BotaoIcone';

export function BotaoCurtir({post}: {post: Post}) {
  const {curtir} = usePagina();
  const curtidas = post.nrCurtida ?? 0;
  return (
    <BotaoIcone
      icone="thumb-up"
      rotulo={`${post.idRespostaCurtida ? 'Descurtir' : 'Curtir'}, curtidas: ${curtidas}`}
      flAtivo={Boolean(post.idRespostaCurtida)}
      operacao={`curtir ${post.id}`}
      onPress={() => void curtir(post)}>
      <SharedTextoSpanComponent>{curtidas}</SharedTextoSpanComponent>
    </BotaoIcone>
  );
}
