import type {Topico} from '../../../../api/main/forumTypes';
import {MainApi} from '../../../../api/main/MainApi';
import {lerPosts, type Post} from '../posts/listasDePosts';

/**
 * The student's own posts in a topic as the server has them now, for whoever wants to know what has become of one.
 * Nothing when they can't be read. The page's own load goes on beside it.
 */
export async function lerParticipacoes({id}: Topico): Promise<Post[] | undefined> {
  const {ok, data} = await MainApi.create().getForumMinhasParticipacoes({idTopico: id});
  return ok ? lerPosts(data) : undefined;
}
