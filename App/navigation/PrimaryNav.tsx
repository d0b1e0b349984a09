import {createStackNavigator} from '@react-navigation/stack';
import {Suspense, type FunctionComponent} from 'react';

import {EnvironmentConfig} from '../core/settings/EnvironmentConfig';
import {navigationOptionsCustomHeader} from './bar/navigationOptionsCustomHeader';
import type {RouteRow, RouteTable} from './RouteRow';
import {SharedWrapperReduxComponent} from './SharedWrapperReduxComponent';
import {TelaEmConstrucao} from './TelaEmConstrucao';

const Stack = createStackNavigator();

/** The main stack: every screen of the app. */
export function PrimaryNav({routes}: {routes: RouteTable}) {
  const rows: [string, RouteRow][] = Object.entries(routes);
  return (
    <Stack.Navigator
      initialRouteName="SplashScreen"
      screenOptions={{
        gestureEnabled: false,
        headerMode: 'screen',
        animation: 'reveal_from_bottom',
        // In a browser a long screen would otherwise scroll as a whole, app bar and notices included.
        cardStyle: {flex: 1},
      }}
      screenLayout={({children}) => <Suspense fallback={null}>{children}</Suspense>}>
      {rows
        .filter(([, {screen}]) => screen || EnvironmentConfig.flGaleria)
        .map(([name, {screen = TelaEmConstrucao, bar}]) => (
          <Stack.Screen key={name} name={name} options={navigationOptionsCustomHeader(bar)}>
            {/* The rows were checked against their routes where the features declare them. */}
            {props => <SharedWrapperReduxComponent {...props} tela={screen as FunctionComponent} />}
          </Stack.Screen>
        ))}
    </Stack.Navigator>
  );
}
