import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useLayoutEffect, useRef} from 'react';

/** Runs when the student returns from another screen, but not when this one first opens. */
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
