import type {AnexoForum, RespostaTopico} from '@/api/main/forumTypes';
import {isRecord, recordsOf} from '@/core/basics/recordsOf';

/** Unlike in the server's record, the lists and the number of likes are never missing. */
export interface Post extends Omit<RespostaTopico, 'respostaList'> {
  nrCurtida: number;
  /** The comments on a reply. */
  respostaList: readonly Post[];
  respostaAnexoList: AnexoForum[];
}

export const lerPost = (post: RespostaTopico): Post => ({
  ...post,
  nrCurtida: Number(post.nrCurtida) || 0,
  respostaList: lerPosts(post.respostaList),
  respostaAnexoList: recordsOf(post.respostaAnexoList).filter(({idCentralArquivo}) =>
    isRecord(idCentralArquivo),
  ),
});

export const lerPosts = (posts: readonly RespostaTopico[] | null | undefined): Post[] =>
  recordsOf(posts).map(lerPost);

export const comPost = (posts: readonly Post[], novo: Post): readonly Post[] => [
  ...posts.filter(({id}) => id !== novo.id),
  novo,
];

/** Unchanged posts stay the same objects, so that only the changed card renders again. */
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
