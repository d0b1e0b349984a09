import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useLayoutEffect, useRef} from 'react';

/** Acts each time the student comes back to the screen from another one, not when it opens. */
export function useOnReopen(action: () => void): void {
  const latest = useRef(action);
  const flAberta = useRef(false);
  useLayoutEffect(() => {
    latest.current = action;
  });
  useFocusEffect(
    useCallback(() => {
      if (flAberta.current) latest.current();
      flAberta.current = true;
    }, []),
  );
}
