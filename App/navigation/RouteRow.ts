import type {ReactNode} from 'react';

import type {Codigo} from '@/api/types';
import type {RouteName, ScreenProps} from '@/core/navigation/routeTypes';
import type {AuthState} from './SharedWrapperReduxComponent';

/**
 * The kind of app bar above a screen. "avatar" shows the student's photo if there is no screen to go back to.
 * "avatarCello" does the same on a blue bar. "exit" has only one button, which signs the student out.
 */
export type AppBarKind = 'none' | 'standard' | 'noButtons' | 'exit' | 'avatar' | 'avatarCello';

type ParamsOf<Props> = Props extends {route: {params: infer Params}} ? NonNullable<Params> : never;

export interface RouteRow<Props = never> {
  screen: (props: Props) => ReactNode;
  bar: AppBarKind;
  /**
   * Gives the id of the record that the screen shows, such as the subject's code. Needed if the screen can be open
   * several times for different records. Without it the app would go back to the open screen of another record
   * instead of opening a new one.
   */
  recordId?: (params: ParamsOf<Props>) => Codigo | undefined;
}

/** The screens of one feature: `export const homeRoutes = {…} satisfies RouteRows`. */
export type RouteRows = {[N in RouteName]?: RouteRow<ScreenProps<N> & AuthState>};

/** All screens of the app. The type makes sure that none is missing. */
export type RouteTable = Record<RouteName, RouteRow>;
