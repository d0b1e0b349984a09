import {DefaultNavigationContainer} from './navigation/DefaultNavigationContainer';
import {PrimaryNav} from './navigation/PrimaryNav';
import {routes} from './routes';

/** All that is drawn by navigating. */
export function ReduxNavigation() {
  return (
    <DefaultNavigationContainer>
      <PrimaryNav routes={routes} />
    </DefaultNavigationContainer>
  );
}
