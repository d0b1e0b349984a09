import type {Topico} from '@/api/main/forumTypes';
import {mainApi} from '@/api/main/MainApi';
import {ifLoaded} from '@/core/http/ifLoaded';
import {lerPosts, type Post} from '../posts/listasDePosts';

/** Not through the store, which uses only its latest answer: the screen might wait in vain for this one. */
export const lerParticipacoes = ({id}: Topico): Promise<Post[] | undefined> =>
  ifLoaded(mainApi().getForumMinhasParticipacoes({idTopico: id}), lerPosts);
