import type {Imagem} from '@/Assets/Graphics/Imagem';
import type {Permissao} from '@/core/auth/permissoes';
import type {RouteName} from '@/core/navigation/routeTypes';

/** Screens that can be opened without parameters. */
type MenuRoute = {
  [N in RouteName]: undefined extends ReactNavigation.RootParamList[N] ? N : never;
}[RouteName];

/** An entry of the menu. The home screen stores whole entries on the phone, so their fields must keep their names. */
export interface MenuItem {
  id: string;
  title: string;
  action: MenuRoute;
  /** The name of one of the Material Icons. */
  iconName?: string;
  /** A drawing to show instead of the icon. */
  IconeSvg?: Imagem;
  background?: string;
  badge?: number;
  /** The permission that lets a student see this entry. */
  permissao?: Permissao;
  params?: object;
  /** The route parameters that the side menu passes to the screen. The home screen's shortcuts pass none. */
  paramsMenu?: {origem: string};
  flNaoExibir?: boolean;
  /**
   * Shows the entry among the home screen's shortcuts, but not in the side menu. Such a shortcut needs no permission.
   */
  flOcultarMenuLateral?: boolean;
  flOcultarHome?: boolean;
  /**
   * The position among the home screen's shortcuts, from 1 to 5. It counts until the student changes their order.
   * Shortcuts without a position come after the others.
   */
  flPosicaoHomeDefault?: number;
  /** Whether the server is still being asked if the student may use this entry. */
  flFetching?: boolean;
  /** Shows the entry to all students, whatever their permissions. */
  flLiberadoTodos?: boolean;
}
