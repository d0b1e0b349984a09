import type {Forum, Topico} from '../../api/main/forumTypes';
import type {AnyParams} from '../../core/navigation/routeTypes';
import {lazyScreen} from '../../navigation/lazyScreen';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      MensageriaListagemScreen: AnyParams;
      NovaConversaScreen: AnyParams;
      ChatScreen: AnyParams;
      ForumScreen: {forum: Forum; topico: Topico; cdShortname: string};
    }
  }
}

export const messagingRoutes = {
  MensageriaListagemScreen: {bar: 'standard'},
  NovaConversaScreen: {bar: 'standard'},
  ChatScreen: {bar: 'standard'},
  ForumScreen: {
    screen: lazyScreen(() => import('./forum/ForumScreen')),
    bar: 'standard',
    registro: ({topico}) => topico.id,
  },
} satisfies RouteRows;
