import type {RouteArgs, RouteName} from './routeTypes';

/** The address at which the browser opens this screen after the sign-in; one without `params` leads home. */
export const enderecoDaTela = <N extends RouteName>(name: N, ...[params]: RouteArgs<N>) =>
  `/${name}?params=${encodeURIComponent(JSON.stringify(params ?? {}))}`;
