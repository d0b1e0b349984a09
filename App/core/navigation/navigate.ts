import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';

import type {RouteArgs, RouteName} from './routeTypes';
import {simpleDispatchReset} from './simpleDispatchReset';

/** The app's navigation container. */
export const navigationRef = createNavigationContainerRef();

/** Opens a route; one that is already in the stack comes back to the top, with the new parameters. */
export function navigate<N extends RouteName>(name: N, ...[params]: RouteArgs<N>): void {
  if (!navigationRef.isReady()) return;
  const inner = params && 'screen' in params ? {pop: true, ...params} : params;
  navigationRef.dispatch(CommonActions.navigate(name, inner, {pop: true}));
}

/** Leaves the main stack with this one route, wherever it is called. */
export function reset<N extends RouteName>(name: N, ...[params]: RouteArgs<N>): void {
  if (!navigationRef.isReady()) return;
  const target = stackOf(name, navigationRef.getRootState());
  simpleDispatchReset(
    {reset: state => navigationRef.dispatch({...CommonActions.reset(state), target})},
    name,
    params,
  );
}

type State = NavigationState | PartialState<NavigationState>;

/** The key of the stack that registers the route: the outermost of those that are open. */
function stackOf(name: string, state: State | undefined): string | undefined {
  if (!state || state.routeNames?.includes(name)) return state?.key;
  return stackOf(name, state.routes[state.index ?? 0].state);
}
