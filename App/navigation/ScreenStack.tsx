/*
 * Builds a stack navigator from a table of routes, with one screen for each entry. Each screen's
 * content is wrapped in an error boundary, then `Suspense`, then the area that can be held. A
 * screen that throws or is still loading therefore affects its own content, while its app bar
 * stays. `recordId` decides whether navigation returns to an open page or adds another.
 */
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

/**
 * Created once, outside the component: a navigator made during rendering would be a new component
 * type each time and would lose its screens. Nested stacks share this object, but each mounted
 * navigator has its own state.
 */
const Stack = createStackNavigator();

/** Without a record the id is empty, so that the screen still opens. */
function pageId(recordId: NonNullable<RouteRow['recordId']>, params: unknown): string {
  // Ids are compared as text, so the records 1 and '1' share a page. `recordId` may read a field
  // of a record that isn't in the parameters; the error is caught because it would otherwise break
  // the navigation.
  try {
    return String(recordId(params as never));
  } catch {
    return '';
  }
}

function AppearedOnTop() {
  // `Appeared` is mounted anew each time the screen gets the focus, so its effect starts again on
  // every return and not just at the first opening.
  const isOnTop = useFocused();
  return isOnTop && <Appeared />;
}

interface Props {
  routes: Record<string, RouteRow>;
  /**
   * If it is missing, the navigator starts with the first entry of `routes`.
   */
  initialRouteName?: string;
}

export function ScreenStack({routes, initialRouteName}: Props) {
  const isStill = useReducedMotion();
  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{
        gestureEnabled: false,
        headerMode: 'screen',
        animation: isStill ? 'none' : 'reveal_from_bottom',
        // In the browser a long screen would otherwise scroll together with its app bar.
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
          {/* Each feature's `RouteRows` has already checked the parameters of `screen`. */}
          {props => <SharedWrapperReduxComponent {...props} tela={screen as FunctionComponent} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}
