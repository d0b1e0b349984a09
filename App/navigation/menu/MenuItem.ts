import type {Permissao} from '../../core/auth/permissoes';
import type {Imagem} from '../../Assets/Graphics/Imagem';
import type {RouteName} from '../../core/navigation/routeTypes';

/** Routes that open without parameters. */
type MenuRoute = {
  [N in RouteName]: undefined extends ReactNavigation.RootParamList[N] ? N : never;
}[RouteName];

/** An entry of the menu. The home screen also stores these records, whole. */
export interface MenuItem {
  id: string;
  title: string;
  action: MenuRoute;
  /** Of the Material Icons. */
  iconName?: string;
  /** In place of the icon. */
  IconeSvg?: Imagem;
  background?: string;
  badge?: number;
  /** The permission that must be exactly true. */
  permissao?: Permissao;
  params?: object;
  /** What the menu sheet opens the route with. */
  paramsMenu?: {origem: string};
  flNaoExibir?: boolean;
  /** Only among the home shortcuts, and there without a permission. */
  flOcultarMenuLateral?: boolean;
  flOcultarHome?: boolean;
  /** 1 to 5: among the first home shortcuts. */
  flPosicaoHomeDefault?: number;
  /** Whether the student may use it is still being asked. */
  flFetching?: boolean;
  /** Needs no permission. */
  flLiberadoTodos?: boolean;
}
