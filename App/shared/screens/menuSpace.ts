import {NavigationRouteContext} from '@react-navigation/native';
import {useContext} from 'react';

import {isMenuAllowed} from '@/core/navigation/isMenuAllowed';
import {InWindow} from '../sheets/InWindow';

/** Includes the button's distance from the lower edge and a gap above it. */
export const MENU_BUTTON_HEIGHT = 80;

/** For the end of a scrolling screen, whose last line the menu button would otherwise cover. */
export function useMenuSpace(): number {
  const route = useContext(NavigationRouteContext);
  const isInWindow = useContext(InWindow);
  return route && !isInWindow && isMenuAllowed(route) ? MENU_BUTTON_HEIGHT : 0;
}
