import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useSyncExternalStore} from 'react';

/** Whether the caller's screen is on top, drawn anew when that changes. Outside the screens it always is. */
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
