import type {AnyParams} from '../../core/navigation/routeTypes';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      MensageriaListagemScreen: AnyParams;
      NovaConversaScreen: AnyParams;
      ChatScreen: AnyParams;
      ForumScreen: AnyParams;
    }
  }
}

export const messagingRoutes = {
  MensageriaListagemScreen: {bar: 'standard'},
  NovaConversaScreen: {bar: 'standard'},
  ChatScreen: {bar: 'standard'},
  ForumScreen: {bar: 'standard'},
} satisfies RouteRows;
