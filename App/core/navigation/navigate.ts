import {CommonActions, createNavigationContainerRef, StackActions} from '@react-navigation/native';

import type {RouteArgs, RouteName} from './routeTypes';
import {simpleDispatchReset} from './simpleDispatchReset';

export const navigationRef = createNavigationContainerRef();

/** Goes back to the screen if it is already open, instead of opening it a second time. */
export function navigate<N extends RouteName>(name: N, ...[params]: RouteArgs<N>): void {
  if (!navigationRef.isReady()) return;
  const inner = params && 'screen' in params ? {pop: true, ...params} : params;
  navigationRef.dispatch(CommonActions.navigate(name, inner, {pop: true}));
}

/** Closes all screens between the first one and the new one. */
export function navigateFromFirst<N extends RouteName>(name: N, ...params: RouteArgs<N>): void {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch({...StackActions.popToTop(), target: navigationRef.getRootState()?.key});
  navigate(name, ...params);
}

export function replace<N extends RouteName>(name: N, ...[params]: RouteArgs<N>): void {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(name, params));
}

/** Also true if other screens cover it. */
export const isOpen = (name: RouteName): boolean =>
  navigationRef.isReady() && Boolean(navigationRef.getRootState()?.routes.some(route => route.name === name));

/** The screen keeps its parameters and its state. */
export function goBackTo(name: RouteName): boolean {
  const wasOpen = isOpen(name);
  if (wasOpen) navigationRef.dispatch(CommonActions.navigate(name, undefined, {pop: true, merge: true}));
  return wasOpen;
}

/** Also works from a screen that lies within another one. */
export function reset<N extends RouteName>(name: N, ...[params]: RouteArgs<N>): void {
  if (!navigationRef.isReady()) return;
  const target = navigationRef.getRootState()?.key;
  simpleDispatchReset(
    {reset: state => navigationRef.dispatch({...CommonActions.reset(state), target})},
    name,
    params,
  );
}
