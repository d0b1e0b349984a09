import type {RouteProp} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import type {ReactNode} from 'react';

type Declared = ReactNavigation.RootParamList;

/** Each feature adds its screens to `ReactNavigation.RootParamList` in its `routes.ts`. */
export type RouteName = keyof Declared;

/** Any screen may have these parameters. */
export interface FrameParams {
  appBar?: {title?: string; headerRight?: ReactNode};
  /** The screen was opened during the login, because a rule demands something first, such as a signature. */
  flOrigemRegraAcesso?: boolean;
}

type WithFrame<Params> = [Params] extends [never] ? FrameParams : Params & FrameParams;

export type RouteParams<N extends RouteName> =
  WithFrame<NonNullable<Declared[N]>> | Extract<Declared[N], undefined>;

/** The parameters may be left out only if the screen needs none. */
export type RouteArgs<N extends RouteName> = undefined extends Declared[N]
  ? [params?: RouteParams<N>]
  : [params: RouteParams<N>];

type ParamList = {[N in RouteName]: RouteParams<N>};

/** To open another screen use `navigate` from this folder, which doesn't open the same screen twice. */
export interface ScreenProps<N extends RouteName = RouteName> {
  navigation: Omit<StackNavigationProp<ParamList, N>, 'navigate' | 'push'>;
  route: RouteProp<ParamList, N>;
}
