/*
 * Renders a real route by its name, as the app's own navigation container and stack would show it.
 * All other routes are known to the stack but show only their name and params, so a test can
 * follow a navigation without loading the target screen. Signing in and waiting for the token work
 * as in `renderInApp`.
 */
import {render} from '@testing-library/react-native';

import {AppProviders} from '@/AppProviders';
import {DialogHost} from '@/core/dialogs/DialogHost';
import type {RouteName, RouteParams} from '@/core/navigation/routeTypes';
import {WrapperAssistirAulaProvider} from '@/features/player/public/WrapperAssistirAulaContext';
import {DefaultNavigationContainer} from '@/navigation/DefaultNavigationContainer';
import type {RouteRow} from '@/navigation/RouteRow';
import {ScreenStack} from '@/navigation/ScreenStack';
import {routes} from '@/routes';
import {Context, OtherScreen} from './renderInApp';
import {signIn} from './signIn';

/**
 * Derived from the app's route table, so new routes are covered without a change here.
 */
const others = Object.fromEntries(
  Object.keys(routes).map((name): [string, RouteRow] => [name, {screen: OtherScreen, bar: 'none'}]),
);

interface Options {
  /**
   * Unlike in `renderInApp`, null isn't accepted: a route is always shown to a signed-in student.
   */
  login?: string;
  /** The screen to which "back" leads. */
  below?: RouteName;
}

/** Unlike `renderInApp`, also shows the route's app bar. */
export async function renderRoute<N extends RouteName>(
  name: N,
  params?: RouteParams<N>,
  {login = '123456-7', below = 'HomeScreen'}: Options = {},
) {
  const signedIn = await signIn(login);
  // The last route of the initial state is the one on display, with `below` under it. The real row
  // is spread after the placeholders, so it wins for `name`; if `below` is the same route, both
  // entries show the real screen.
  return render(
    <AppProviders>
      <Context signedIn={signedIn}>
        <DefaultNavigationContainer initialState={{routes: [{name: below}, {name, params}]}}>
          <WrapperAssistirAulaProvider>
            <ScreenStack routes={{...others, [name]: routes[name]}} />
          </WrapperAssistirAulaProvider>
        </DefaultNavigationContainer>
      </Context>
      <DialogHost />
    </AppProviders>,
  );
}
