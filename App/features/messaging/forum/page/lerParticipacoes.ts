import type {Topico} from '@/api/main/forumTypes';
import {mainApi} from '@/api/main/MainApi';
import {ifLoaded} from '@/core/http/ifLoaded';
import {lerPosts, type Post} from '../posts/listasDePosts';

/**
 * Loads the student's own posts in a topic from the server, to find out whether something that was sent has taken
 * effect. Undefined if that fails. The app's store can load the same posts, but it only uses the answer to its latest
 * request. If it were called here, the screen might wait in vain for an earlier answer.
 */
export const lerParticipacoes = ({id}: Topico): Promise<Post[] | undefined> =>
  ifLoaded(mainApi().getForumMinhasParticipacoes({idTopico: id}), lerPosts);
