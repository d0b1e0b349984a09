import {createStackNavigator} from '@react-navigation/stack';
import {Suspense, type FunctionComponent} from 'react';
import {useReducedMotion} from 'react-native-reanimated';

import {useFocused} from '../core/hooks/useFocused';
import {Appeared} from '../core/touch/Appeared';
import {HeldPane, HoldArea} from '../core/touch/HoldArea';
import {navigationOptionsCustomHeader} from './bar/navigationOptionsCustomHeader';
import {LimiteDeErro} from '../shared/screens/LimiteDeErro';
import type {RouteRow} from './RouteRow';
import {SharedWrapperReduxComponent} from './SharedWrapperReduxComponent';

const Stack = createStackNavigator();

/** Without its record a page opens too, and says itself what is missing. */
function idDaPagina(registro: NonNullable<RouteRow['registro']>, params: unknown): string {
  try {
    return String(registro(params as never));
  } catch {
    return '';
  }
}

/** A screen that has been drawn, or lies on top again, gets no second tap. */
function ApareceuNoTopo() {
  const flNoTopo = useFocused();
  return flNoTopo && <Appeared />;
}

interface Props {
  routes: Record<string, RouteRow>;
  /** The first of `routes` when missing. */
  initialRouteName?: string;
}

/**
 * A stack of screens: the main one, or that of a flow within one of its screens. What a flow's screens share stands in
 * a provider around its stack, and goes with it.
 */
export function Pilha({routes, initialRouteName}: Props) {
  const flParado = useReducedMotion();
  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{
        gestureEnabled: false,
        headerMode: 'screen',
        animation: flParado ? 'none' : 'reveal_from_bottom',
        // In a browser a long screen would otherwise scroll as a whole, app bar and notices included.
        cardStyle: {flex: 1},
      }}
      screenLayout={({children}) => (
        <LimiteDeErro flTela>
          <Suspense fallback={null}>
            <HoldArea>
              {children}
              <HeldPane />
              <ApareceuNoTopo />
            </HoldArea>
          </Suspense>
        </LimiteDeErro>
      )}>
      {Object.entries(routes).map(([name, {screen, bar, registro}]) => (
        <Stack.Screen
          key={name}
          name={name}
          options={navigationOptionsCustomHeader(bar)}
          getId={registro && (({params}) => idDaPagina(registro, params))}>
          {/* The rows were checked against their routes where the features declare them. */}
          {props => <SharedWrapperReduxComponent {...props} tela={screen as FunctionComponent} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}
