import type {Topico} from '../../../../api/main/forumTypes';
import {MainApi} from '../../../../api/main/MainApi';
import {ifLoaded} from '../../../../core/http/ifLoaded';
import {lerPosts, type Post} from '../posts/listasDePosts';

/**
 * Loads the student's own posts in a topic from the server, to find out whether something that was sent has taken
 * effect. Undefined if that fails. The store has a request for the same posts, but it isn't used here: a second call
 * would make the app ignore the answer to the first, for which the screen may be waiting.
 */
export const lerParticipacoes = ({id}: Topico): Promise<Post[] | undefined> =>
  ifLoaded(MainApi.create().getForumMinhasParticipacoes({idTopico: id}), lerPosts);
