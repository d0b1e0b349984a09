import type {Topico} from '../../../../api/main/forumTypes';
import {MainApi} from '../../../../api/main/MainApi';
import {ifLoaded} from '../../../../core/http/ifLoaded';
import {lerPosts, type Post} from '../posts/listasDePosts';

/**
 * Loads the student's own posts in a topic from the server, to find out whether something that was sent has taken
 * effect. Undefined if that fails. This doesn't use the store's request for the same posts: a second call of that
 * request would make the app ignore the answer that the screen may be waiting for.
 */
export const lerParticipacoes = ({id}: Topico): Promise<Post[] | undefined> =>
  ifLoaded(MainApi.create().getForumMinhasParticipacoes({idTopico: id}), lerPosts);
