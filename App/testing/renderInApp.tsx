/*
 * Renders one element for a test as the first screen of a small navigator, inside the app's real
 * providers and beside the dialog host. The student is signed in at the local server before
 * anything is rendered. `Context` then passes the tokens to the global context and keeps the
 * element back until they have arrived there. Other routes are placeholders that show where a
 * navigation led and with what.
 */
import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {render} from '@testing-library/react-native';
import {type ReactElement, type ReactNode, useEffect} from 'react';
import {Text} from 'react-native';

import {AppProviders} from '@/AppProviders';
import {DialogHost} from '@/core/dialogs/DialogHost';
import {navigationRef} from '@/core/navigation/navigate';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {type SignedIn, signIn} from './signIn';

interface Options {
  /** An R.A. (student number), or null to render with nobody signed in. */
  login?: string | null;
  /**
   * The element gets these as the params of its route, readable with `useRoute`.
   */
  params?: object;
  /** Routes to which the element may navigate. Each shows its name and parameters, not its screen. */
  routes?: string[];
}

const Stack = createStackNavigator();

export async function renderInApp(
  element: ReactElement,
  {login = '123456-7', params, routes = []}: Options = {},
) {
  // Must finish before rendering, because the providers may read what `signIn` stores.
  const signedIn = login === null ? null : await signIn(login);
  return render(
    <AppProviders>
      <Context signedIn={signedIn}>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
            <Stack.Screen name="TestScreen" initialParams={params}>
              {() => element}
            </Stack.Screen>
            {routes.map(name => (
              <Stack.Screen key={name} name={name} component={OtherScreen} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </Context>
      <DialogHost />
    </AppProviders>,
  );
}

/**
 * Bridges the gap between the sign-in, which happens outside React, and the global context, which
 * screens read.
 */
export function Context({signedIn, children}: {signedIn: SignedIn | null; children: ReactNode}) {
  const {flAppInicializado, token, setToken, setRefreshToken, setTipoAluno} = useGlobalContextService();
  useEffect(() => {
    // The effect runs again once the app has initialized, and only then sets the tokens.
    if (!flAppInicializado || !signedIn) return;
    setToken(signedIn.tokens.token ?? null);
    setRefreshToken(signedIn.tokens.refreshToken ?? null);
    setTipoAluno(signedIn.tipoAluno ?? null);
  }, [flAppInicializado, signedIn, setToken, setRefreshToken, setTipoAluno]);
  // With a student, the children wait for the token, so no screen mounts and sends requests
  // without one. With nobody signed in, initialization is enough.
  return flAppInicializado && (token || !signedIn) ? children : null;
}

/**
 * For example, params `{id: 7}` on `HomeScreen` show as `HomeScreen {"id":7}`, which a test can
 * look for as text.
 */
export function OtherScreen({route}: {route: {name: string; params?: object}}) {
  return (
    <Text>
      {route.name} {route.params && JSON.stringify(route.params)}
    </Text>
  );
}
