import {backButton} from '../platform/back/backButton';
import {navigationRef} from './navigate';

/**
 * Goes back one screen, within an inner stack too, unless somebody holds that: see `useHoldBack`. The app bar, the
 * phone's button and the browser go back this way. A screen that leaves by itself calls `navigation.goBack()`, which
 * nobody holds. False when there is nothing to go back to.
 */
export function voltar(): boolean {
  if (backButton.press()) return true;
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}
