import {WrapperAssistirAulaComponent} from './features/player/WrapperAssistirAulaComponent';
import {WrapperAssistirAulaProvider} from './features/player/public/WrapperAssistirAulaContext';
import {DefaultNavigationContainer} from './navigation/DefaultNavigationContainer';
import {Pilha} from './navigation/Pilha';
import {routes} from './routes';

/** All that is reached by navigating, with the class player above it. */
export function ReduxNavigation() {
  return (
    <DefaultNavigationContainer>
      <WrapperAssistirAulaProvider>
        <WrapperAssistirAulaComponent>
          <Pilha routes={routes} initialRouteName="SplashScreen" />
        </WrapperAssistirAulaComponent>
      </WrapperAssistirAulaProvider>
    </DefaultNavigationContainer>
  );
}
