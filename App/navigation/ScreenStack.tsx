import {createStackNavigator} from '@react-navigation/stack';
import {type FunctionComponent, Suspense} from 'react';
import {useReducedMotion} from 'react-native-reanimated';

import {useFocused} from '@/core/hooks/useFocused';
import {Appeared} from '@/core/touch/Appeared';
import {HeldPane, HoldArea} from '@/core/touch/HoldArea';
import {ErrorBoundary} from '@/shared/screens/ErrorBoundary';
import {navigationOptionsCustomHeader} from './bar/navigationOptionsCustomHeader';
import type {RouteRow} from './RouteRow';
import {SharedWrapperReduxComponent} from './SharedWrapperReduxComponent';

const Stack = createStackNavigator();

/**
 * Gives the id by which the navigation library tells apart two open screens that show different records. If the
 * parameters lack the record, the id is empty: the screen still opens, and tells the student what is missing.
 */
function pageId(recordId: NonNullable<RouteRow['recordId']>, params: unknown): string {
  try {
    return String(recordId(params as never));
  } catch {
    return '';
  }
}

/**
 * Blocks touches for a moment when the screen has opened or is visible again, so that the second tap of a quick
 * double tap presses nothing on it.
 */
function AppearedOnTop() {
  const isOnTop = useFocused();
  return isOnTop && <Appeared />;
}

interface Props {
  routes: Record<string, RouteRow>;
  /** The screen that is open at first. By default the first one of `routes`. */
  initialRouteName?: string;
}

/**
 * A stack of screens. The app has one main stack. A screen can contain a stack of its own if it leads through several
 * steps, for instance to apply for a course. Data that those steps share belongs in a provider around the inner
 * stack; it is discarded together with that stack.
 */
export function ScreenStack({routes, initialRouteName}: Props) {
  const isStill = useReducedMotion();
  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{
        gestureEnabled: false,
        headerMode: 'screen',
        animation: isStill ? 'none' : 'reveal_from_bottom',
        // Limits each screen to the height of the window. In the browser a long screen would otherwise scroll
        // together with its app bar.
        cardStyle: {flex: 1},
      }}
      screenLayout={({children}) => (
        <ErrorBoundary isScreen>
          <Suspense fallback={null}>
            <HoldArea>
              {children}
              <HeldPane />
              <AppearedOnTop />
            </HoldArea>
          </Suspense>
        </ErrorBoundary>
      )}>
      {Object.entries(routes).map(([name, {screen, bar, recordId}]) => (
        <Stack.Screen
          key={name}
          name={name}
          options={navigationOptionsCustomHeader(bar)}
          getId={recordId && (({params}) => pageId(recordId, params))}>
          {/* `screen` is cast, because the types of its parameters are already checked where each feature
              declares its screens. */}
          {props => <SharedWrapperReduxComponent {...props} tela={screen as FunctionComponent} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}
