import type {RouteArgs, RouteName} from './routeTypes';

/** Without `params` the address would open the home screen. */
export const screenAddress = <N extends RouteName>(name: N, ...[params]: RouteArgs<N>) =>
  `/${name}?params=${encodeURIComponent(JSON.stringify(params ?? {}))}`;
