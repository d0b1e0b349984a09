import {CommonActions, createNavigationContainerRef, StackActions} from '@react-navigation/native';

import type {RouteArgs, RouteName} from './routeTypes';
import {simpleDispatchReset} from './simpleDispatchReset';

/** Gives access to the app's navigation from code outside the screens. */
export const navigationRef = createNavigationContainerRef();

/**
 * Opens a screen. If the screen is already open below others, those others are closed, and the screen gets the new
 * parameters.
 */
export function navigate<N extends RouteName>(name: N, ...[params]: RouteArgs<N>): void {
  if (!navigationRef.isReady()) return;
  const inner = params && 'screen' in params ? {pop: true, ...params} : params;
  navigationRef.dispatch(CommonActions.navigate(name, inner, {pop: true}));
}

/** Opens a screen directly above the first one. All screens between them are closed. */
export function navigateFromFirst<N extends RouteName>(name: N, ...params: RouteArgs<N>): void {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch({...StackActions.popToTop(), target: navigationRef.getRootState()?.key});
  navigate(name, ...params);
}

/**
 * Replaces the visible screen with another one. Going back then leads to the screen that was below the replaced one.
 */
export function replace<N extends RouteName>(name: N, ...[params]: RouteArgs<N>): void {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(name, params));
}

/** Whether the screen is open, even if other screens cover it. */
export const isOpen = (name: RouteName): boolean =>
  navigationRef.isReady() && Boolean(navigationRef.getRootState()?.routes.some(route => route.name === name));

/** Goes back to an open screen, which keeps its parameters and its state. Gives false if the screen isn't open. */
export function goBackTo(name: RouteName): boolean {
  const wasOpen = isOpen(name);
  if (wasOpen) navigationRef.dispatch(CommonActions.navigate(name, undefined, {pop: true, merge: true}));
  return wasOpen;
}

/**
 * Closes all screens and opens this one in their place. That also works from a screen that lies within another
 * screen.
 */
export function reset<N extends RouteName>(name: N, ...[params]: RouteArgs<N>): void {
  if (!navigationRef.isReady()) return;
  const target = navigationRef.getRootState()?.key;
  simpleDispatchReset(
    {reset: state => navigationRef.dispatch({...CommonActions.reset(state), target})},
    name,
    params,
  );
}
