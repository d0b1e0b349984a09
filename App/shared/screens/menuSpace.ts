import {NavigationRouteContext} from '@react-navigation/native';
import {useContext} from 'react';

import {isMenuAllowed} from '../../core/navigation/isMenuAllowed';
import {InWindow} from '../sheets/InWindow';

/** How far the floating menu button reaches up from the screen's edge, with a gap above it. */
export const MENU_BUTTON_HEIGHT = 80;

/** The room that a scrolling content leaves at its end, so that the menu button never lies over the last line. */
export function useMenuSpace(): number {
  const route = useContext(NavigationRouteContext);
  const isInWindow = useContext(InWindow);
  return route && !isInWindow && isMenuAllowed(route) ? MENU_BUTTON_HEIGHT : 0;
}
