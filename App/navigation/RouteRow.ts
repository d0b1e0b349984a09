import type {ReactNode} from 'react';

import type {Codigo} from '@/api/types';
import type {RouteName, ScreenProps} from '@/core/navigation/routeTypes';
import type {AuthState} from './SharedWrapperReduxComponent';

/** "avatar" shows the student's photo, "avatarCello" the same on blue, "exit" a button that signs out. */
export type AppBarKind = 'none' | 'standard' | 'noButtons' | 'exit' | 'avatar' | 'avatarCello';

type ParamsOf<Props> = Props extends {route: {params: infer Params}} ? NonNullable<Params> : never;

export interface RouteRow<Props = never> {
  screen: (props: Props) => ReactNode;
  bar: AppBarKind;
  /** Without it, `navigate` would go back to the screen that is open for another record. */
  recordId?: (params: ParamsOf<Props>) => Codigo | undefined;
}

export type RouteRows = {[N in RouteName]?: RouteRow<ScreenProps<N> & AuthState>};

export type RouteTable = Record<RouteName, RouteRow>;
