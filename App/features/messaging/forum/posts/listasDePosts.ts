import type {AnexoForum, RespostaTopico} from '@/api/main/forumTypes';
import {isRecord, recordsOf} from '@/core/basics/recordsOf';

/** A post as the app uses it. Unlike in the server's record, its lists and its number of likes are never missing. */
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

/** Adds a post at the end of the list, and removes an older copy of it. */
export const comPost = (posts: readonly Post[], novo: Post): readonly Post[] => [
  ...posts.filter(({id}) => id !== novo.id),
  novo,
];

/**
 * Changes a post both in the list itself and among the comments of the replies. If `mudar` gives undefined, the post
 * is removed. All other posts stay the same objects, so that only the changed cards render again.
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
