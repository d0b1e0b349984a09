import type {ReactNode} from 'react';

import type {Codigo} from '../api/types';
import type {RouteName, ScreenProps} from '../core/navigation/routeTypes';
import type {AuthState} from './SharedWrapperReduxComponent';

/**
 * The app bar above a screen; "avatar" stands where there is nothing to go back to, "exit" has no other button than the
 * one that leaves for the login screen.
 */
export type AppBarKind = 'none' | 'standard' | 'noButtons' | 'exit' | 'avatar' | 'avatarCello';

type ParamsOf<Props> = Props extends {route: {params: infer Params}} ? NonNullable<Params> : never;

export interface RouteRow<Props = never> {
  screen: (props: Props) => ReactNode;
  bar: AppBarKind;
  /**
   * The code of the record that the page shows. Another record opens on a page of its own; otherwise a page of the
   * route that lies open would come back with the old one.
   */
  registro?: (params: ParamsOf<Props>) => Codigo | undefined;
}

/** The rows of one feature: `export const homeRoutes = {…} satisfies RouteRows`. */
export type RouteRows = {[N in RouteName]?: RouteRow<ScreenProps<N> & AuthState>};

/** Every route has its row. */
export type RouteTable = Record<RouteName, RouteRow>;
