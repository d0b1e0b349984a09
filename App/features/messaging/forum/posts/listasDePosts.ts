import type {AnexoForum, RespostaTopico} from '../../../../api/main/forumTypes';
import {isRegistro, registros} from '../../../../core/http/registros';

/** A post whose lists and count are always there. */
export interface Post extends Omit<RespostaTopico, 'respostaList'> {
  nrCurtida: number;
  /** A reply's comments. */
  respostaList: readonly Post[];
  respostaAnexoList: AnexoForum[];
}

export const lerPost = (post: RespostaTopico): Post => ({
  ...post,
  nrCurtida: Number(post.nrCurtida) || 0,
  respostaList: lerPosts(post.respostaList),
  respostaAnexoList: registros(post.respostaAnexoList).filter(({idCentralArquivo}) =>
    isRegistro(idCentralArquivo),
  ),
});

export const lerPosts = (posts: readonly RespostaTopico[] | null | undefined): Post[] =>
  registros(posts).map(lerPost);

/** The list with the post at its end; an older copy of it goes. */
export const comPost = (posts: readonly Post[], novo: Post): readonly Post[] => [
  ...posts.filter(({id}) => id !== novo.id),
  novo,
];

/**
 * Changes a post wherever it stands, as an item of its own and among a reply's comments; without a result it goes.
 * All other records stay the same ones, so that only the changed cards are drawn again.
 */
export function mudarPost(
  posts: readonly Post[],
  id: number,
  mudar: (post: Post) => Post | undefined,
): readonly Post[] {
  const novos = posts.flatMap(post => {
    if (post.id === id) return mudar(post) ?? [];
    const respostaList = mudarPost(post.respostaList, id, mudar);
    return respostaList === post.respostaList ? post : {...post, respostaList};
  });
  return novos.length === posts.length && novos.every((post, i) => post === posts[i]) ? posts : novos;
}
