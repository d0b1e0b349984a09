import type {RouteProp} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import type {ReactNode} from 'react';

type Declared = ReactNavigation.RootParamList;

/** The main stack's routes. Each feature adds its own to `ReactNavigation.RootParamList` in its `routes.ts`. */
export type RouteName = keyof Declared;

/** What the app frame reads of any route's parameters. */
export interface FrameParams {
  appBar?: {title?: string; headerRight?: ReactNode};
  /** Opened from an access rule: neither buttons in the app bar nor the menu button. */
  flOrigemRegraAcesso?: boolean;
}

type WithFrame<Params> = [Params] extends [never] ? FrameParams : Params & FrameParams;

export type RouteParams<N extends RouteName> =
  WithFrame<NonNullable<Declared[N]>> | Extract<Declared[N], undefined>;

/** A route that needs no parameters opens by its name alone. */
export type RouteArgs<N extends RouteName> = undefined extends Declared[N]
  ? [params?: RouteParams<N>]
  : [params: RouteParams<N>];

type ParamList = {[N in RouteName]: RouteParams<N>};

/** What the screen of a route is drawn with. Other routes open with `navigate`. */
export interface ScreenProps<N extends RouteName = RouteName> {
  navigation: Omit<StackNavigationProp<ParamList, N>, 'navigate' | 'push'>;
  route: RouteProp<ParamList, N>;
}
