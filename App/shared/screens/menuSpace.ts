import {NavigationRouteContext} from '@react-navigation/native';
import {useContext} from 'react';

import {isMenuAllowed} from '@/core/navigation/isMenuAllowed';
import {InWindow} from '../sheets/InWindow';

/**
 * The height of the floating menu button, including its distance from the lower edge of the screen and a gap above
 * it.
 */
export const MENU_BUTTON_HEIGHT = 80;

/**
 * Returns the space that a scrolling screen leaves at its end, so that the menu button doesn't cover the last line.
 * It is 0 if the screen has no menu button.
 */
export function useMenuSpace(): number {
  const route = useContext(NavigationRouteContext);
  const isInWindow = useContext(InWindow);
  return route && !isInWindow && isMenuAllowed(route) ? MENU_BUTTON_HEIGHT : 0;
}
