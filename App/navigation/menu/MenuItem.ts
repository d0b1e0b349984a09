import type {Permissao} from '../../core/auth/permissoes';
import type {Imagem} from '../../Assets/Graphics/Imagem';
import type {RouteName} from '../../core/navigation/routeTypes';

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
  /** The parameters with which the menu opens the screen. */
  paramsMenu?: {origem: string};
  flNaoExibir?: boolean;
  /** Shows the entry only among the home screen's shortcuts, even to students without the permission. */
  flOcultarMenuLateral?: boolean;
  flOcultarHome?: boolean;
  /** From 1 to 5: the position among the shortcuts that the home screen shows at first. */
  flPosicaoHomeDefault?: number;
  /** Whether the server is still being asked if the student may use this entry. */
  flFetching?: boolean;
  /** Shows the entry to all students, whatever their permissions. */
  flLiberadoTodos?: boolean;
}
