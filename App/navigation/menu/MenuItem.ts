import type {Imagem} from '@/Assets/Graphics/Imagem';
import type {Permissao} from '@/core/auth/permissoes';
import type {RouteName} from '@/core/navigation/routeTypes';

type RouteWithoutParams = {
  [N in RouteName]: undefined extends ReactNavigation.RootParamList[N] ? N : never;
}[RouteName];

/**
 * The home screen stores whole entries on the phone, so their fields must keep their names. A stored entry also keeps its
 * title, icon and route: after a route is renamed, its old shortcut does nothing.
 */
export interface MenuItem {
  id: string;
  title: string;
  action: RouteWithoutParams;
  /** A name from the Material Icons. */
  iconName?: string;
  /** Shown instead of the icon. */
  IconeSvg?: Imagem;
  background?: string;
  badge?: number;
  permissao?: Permissao;
  params?: object;
  /** Passed by the side menu, but not by the home screen's shortcuts. */
  paramsMenu?: {origem: string};
  flNaoExibir?: boolean;
  /** As a shortcut of the home screen such an entry needs no permission. */
  flOcultarMenuLateral?: boolean;
  flOcultarHome?: boolean;
  /** Only counts while no order of the shortcuts is stored, and when the student restores the default. */
  flPosicaoHomeDefault?: number;
  flFetching?: boolean;
  flLiberadoTodos?: boolean;
}
