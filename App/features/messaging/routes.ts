/*
 * Declares the messaging screens twice: as types, for the parameters that each route takes, and as
 * rows, with a lazily imported screen and its bar. Both lists use the same route names, so a new
 * screen needs an entry in each.
 */
import type {Conversa} from '@/api/main/atendimentoTypes';
import type {Forum, Topico} from '@/api/main/forumTypes';
import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRows} from '@/navigation/RouteRow';

/**
 * Merges into React Navigation's global parameter list. `undefined` marks a route that is opened
 * without parameters.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      MensageriaListagemScreen: undefined;
      NovaConversaScreen: undefined;
      ChatScreen: {mensagem: Conversa};
      ForumScreen: {forum: Forum; topico: Topico; cdShortname: string};
    }
  }
}

export const messagingRoutes = {
  MensageriaListagemScreen: {
    screen: lazyScreen(() => import('./chat/list/MensageriaListagemScreen')),
    bar: 'standard',
  },
  NovaConversaScreen: {
    screen: lazyScreen(() => import('./chat/newConversation/NovaConversaScreen')),
    bar: 'standard',
  },
  ChatScreen: {
    screen: lazyScreen(() => import('./chat/conversation/ChatScreen')),
    bar: 'standard',
    recordId: ({mensagem}) => mensagem.id,
  },
  ForumScreen: {
    screen: lazyScreen(() => import('./forum/ForumScreen')),
    bar: 'standard',
    // The id is the topic's, not the forum's, so two topics of one forum yield different ids.
    recordId: ({topico}) => topico.id,
  },
} satisfies RouteRows;
