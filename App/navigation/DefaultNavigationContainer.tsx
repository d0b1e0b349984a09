import {NavigationContainer} from '@react-navigation/native';
import type {ReactNode} from 'react';

import {navigationRef} from '../core/navigation/navigate';

/** The root of all navigation. */
export function DefaultNavigationContainer({children}: {children: ReactNode}) {
  return <NavigationContainer ref={navigationRef}>{children}</NavigationContainer>;
}
