import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useLayoutEffect, useRef} from 'react';

/**
 * Runs `action` each time the student returns to this screen from another one. It doesn't run when the screen first
 * opens.
 */
export function useOnReopen(action: () => void): void {
  const latest = useRef(action);
  const wasOpen = useRef(false);
  useLayoutEffect(() => {
    latest.current = action;
  });
  useFocusEffect(
    useCallback(() => {
      if (wasOpen.current) latest.current();
      wasOpen.current = true;
    }, []),
  );
}
