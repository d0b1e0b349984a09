import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useSyncExternalStore} from 'react';

/**
 * Whether the calling component's screen is the visible one. Re-renders when that changes. Always true for components
 * outside the screens, such as the menu.
 */
export function useFocused(): boolean {
  const navigation = useContext(NavigationContext);
  const listen = useCallback(
    (listener: () => void) => {
      const stops = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)];
      return () => stops.forEach(stop => stop?.());
    },
    [navigation],
  );
  return useSyncExternalStore(listen, () => navigation?.isFocused() ?? true);
}
