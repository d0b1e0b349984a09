import type {RouteProp} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import type {ReactNode} from 'react';

type Declared = ReactNavigation.RootParamList;

/** The names of all screens. Each feature adds its own to `ReactNavigation.RootParamList` in its `routes.ts`. */
export type RouteName = keyof Declared;

/** Parameters that any screen may have. The app bar and the menu read them. */
export interface FrameParams {
  appBar?: {title?: string; headerRight?: ReactNode};
  /**
   * Whether the screen was opened during the login, because a rule demands something of the student first, such as a
   * signature. It then shows neither the menu button nor buttons in the app bar.
   */
  flOrigemRegraAcesso?: boolean;
}

type WithFrame<Params> = [Params] extends [never] ? FrameParams : Params & FrameParams;

export type RouteParams<N extends RouteName> =
  WithFrame<NonNullable<Declared[N]>> | Extract<Declared[N], undefined>;

/** The arguments after a screen's name: the parameters may be left out only if the screen needs none. */
export type RouteArgs<N extends RouteName> = undefined extends Declared[N]
  ? [params?: RouteParams<N>]
  : [params: RouteParams<N>];

type ParamList = {[N in RouteName]: RouteParams<N>};

/**
 * The props of a screen. `navigation` lacks `navigate` and `push`: to open another screen use `navigate` from this
 * folder, which doesn't open the same screen twice.
 */
export interface ScreenProps<N extends RouteName = RouteName> {
  navigation: Omit<StackNavigationProp<ParamList, N>, 'navigate' | 'push'>;
  route: RouteProp<ParamList, N>;
}
