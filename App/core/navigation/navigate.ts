import {CommonActions, createNavigationContainerRef, StackActions} from '@react-navigation/native';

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

/** Opens a route over the first screen of the main stack; whatever lay between them has gone. */
export function navigateDoInicio<N extends RouteName>(name: N, ...params: RouteArgs<N>): void {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch({...StackActions.popToTop(), target: navigationRef.getRootState()?.key});
  navigate(name, ...params);
}

/** Puts a route in the place of the screen on top. */
export function replace<N extends RouteName>(name: N, ...[params]: RouteArgs<N>): void {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(name, params));
}

/** Whether the main stack holds this route, on top or further down. */
export const isOpen = (name: RouteName): boolean =>
  navigationRef.isReady() && Boolean(navigationRef.getRootState()?.routes.some(route => route.name === name));

/** Goes back to a route that lies further down, as it was left; false where there is none. */
export function voltarAte(name: RouteName): boolean {
  const flAberta = isOpen(name);
  if (flAberta) navigationRef.dispatch(CommonActions.navigate(name, undefined, {pop: true, merge: true}));
  return flAberta;
}

/** Leaves the main stack with this one route, wherever it is called. */
export function reset<N extends RouteName>(name: N, ...[params]: RouteArgs<N>): void {
  if (!navigationRef.isReady()) return;
  const target = navigationRef.getRootState()?.key;
  simpleDispatchReset(
    {reset: state => navigationRef.dispatch({...CommonActions.reset(state), target})},
    name,
    params,
  );
}
