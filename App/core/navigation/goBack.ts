import {backButton} from '../platform/back/backButton';
import {navigationRef} from './navigate';

/**
 * Goes back one screen, unless a screen prevents it with `useHoldBack`. The app bar, the phone's back button and the
 * browser all go back through this function. A screen that closes itself calls `navigation.goBack()` instead, which
 * `useHoldBack` doesn't prevent. Gives false if there is no screen to go back to.
 */
export function goBack(): boolean {
  if (backButton.press()) return true;
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}
