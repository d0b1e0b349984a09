import type {Topico} from '../../../../api/main/forumTypes';
import {MainApi} from '../../../../api/main/MainApi';
import {ifLoaded} from '../../../../core/http/ifLoaded';
import {lerPosts, type Post} from '../posts/listasDePosts';

/**
 * The student's own posts in a topic as the server has them now, for whoever wants to know what has become of one.
 * Nothing when they can't be read. The page's own load goes on beside it.
 */
export const lerParticipacoes = ({id}: Topico): Promise<Post[] | undefined> =>
  ifLoaded(MainApi.create().getForumMinhasParticipacoes({idTopico: id}), lerPosts);
