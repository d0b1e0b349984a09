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

/**
 * Turns the record that a screen shows into the screen's id. If the parameters lack the record, the id is empty: the
 * screen still opens and tells itself what is missing.
 */
function idDaPagina(registro: NonNullable<RouteRow['registro']>, params: unknown): string {
  try {
    return String(registro(params as never));
  } catch {
    return '';
  }
}

/**
 * Blocks touches for a moment when the screen has opened or is visible again, so that the second tap of a quick
 * double tap presses nothing on it.
 */
function ApareceuNoTopo() {
  const flNoTopo = useFocused();
  return flNoTopo && <Appeared />;
}

interface Props {
  routes: Record<string, RouteRow>;
  /** The first of `routes` if this is missing. */
  initialRouteName?: string;
}

/**
 * A stack of screens. The app has a main one, and a screen can contain one of its own for the steps of a process.
 * Data that those steps share belongs in a provider around the inner stack; it is discarded together with the stack.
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
        // In the browser a long screen would otherwise scroll together with its app bar.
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
          {/* The type of the parameters isn't checked here, but where each feature declares its screens. */}
          {props => <SharedWrapperReduxComponent {...props} tela={screen as FunctionComponent} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}
