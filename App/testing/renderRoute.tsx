import {render} from '@testing-library/react-native';

import {AppProviders} from '../AppProviders';
import type {RouteName, RouteParams} from '../core/navigation/routeTypes';
import {DialogHost} from '../core/platform/DialogHost';
import {WrapperAssistirAulaProvider} from '../features/player/public/WrapperAssistirAulaContext';
import {DefaultNavigationContainer} from '../navigation/DefaultNavigationContainer';
import {Pilha} from '../navigation/Pilha';
import type {RouteRow} from '../navigation/RouteRow';
import {routes} from '../routes';
import {Context, OtherScreen} from './renderInApp';
import {signIn} from './signIn';

const others = Object.fromEntries(
  Object.keys(routes).map((name): [string, RouteRow] => [name, {screen: OtherScreen, bar: 'none'}]),
);

interface Options {
  /** Who is signed in: an account of the local server. */
  login?: string;
  /** The screen that lies beneath. */
  below?: RouteName;
}

/** Draws a screen by its route, as the app does. Each of the other routes shows its name and its parameters. */
export async function renderRoute<N extends RouteName>(
  name: N,
  params?: RouteParams<N>,
  {login = '123456-7', below = 'HomeScreen'}: Options = {},
) {
  const signedIn = await signIn(login);
  return render(
    <AppProviders>
      <Context signedIn={signedIn}>
        <DefaultNavigationContainer initialState={{routes: [{name: below}, {name, params}]}}>
          <WrapperAssistirAulaProvider>
            <Pilha routes={{...others, [name]: routes[name]}} />
          </WrapperAssistirAulaProvider>
        </DefaultNavigationContainer>
      </Context>
      <DialogHost />
    </AppProviders>,
  );
}
