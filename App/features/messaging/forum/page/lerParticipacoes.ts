import type {Topico} from '@/api/main/forumTypes';
import {mainApi} from '@/api/main/MainApi';
import {ifLoaded} from '@/core/http/ifLoaded';
import {lerPosts, type Post} from '../posts/listasDePosts';

/** Not through the store, which answers only the later one of two simultaneous requests. */
export const lerParticipacoes = ({id}: Topico): Promise<Post[] | undefined> =>
  ifLoaded(mainApi().getForumMinhasParticipacoes({idTopico: id}), lerPosts);
