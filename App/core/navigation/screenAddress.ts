import type {RouteArgs, RouteName} from './routeTypes';

/**
 * The address that opens this screen in the browser. It always contains `params`, because an address without them
 * opens the home screen.
 */
export const screenAddress = <N extends RouteName>(name: N, ...[params]: RouteArgs<N>) =>
  `/${name}?params=${encodeURIComponent(JSON.stringify(params ?? {}))}`;
