/*
 * Nests the app's navigation. The stack of screens sits innermost, so that every route can read
 * the player's context, and starts at "SplashScreen", a name that has to exist in `routes`.
 */
import {WrapperAssistirAulaProvider} from './features/player/public/WrapperAssistirAulaContext';
import {WrapperAssistirAulaComponent} from './features/player/WrapperAssistirAulaComponent';
import {DefaultNavigationContainer} from './navigation/DefaultNavigationContainer';
import {ScreenStack} from './navigation/ScreenStack';
import {routes} from './routes';

export function ReduxNavigation() {
  return (
    <DefaultNavigationContainer>
      <WrapperAssistirAulaProvider>
        <WrapperAssistirAulaComponent>
          <ScreenStack routes={routes} initialRouteName="SplashScreen" />
        </WrapperAssistirAulaComponent>
      </WrapperAssistirAulaProvider>
    </DefaultNavigationContainer>
  );
}
