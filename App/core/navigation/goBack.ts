import {backButton} from '../platform/back/backButton';
import {navigationRef} from './navigate';

/** Unlike `navigation.goBack()` it asks the handlers of `useHoldBack`. Gives false if no screen is below. */
export function goBack(): boolean {
  if (backButton.press()) return true;
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}
