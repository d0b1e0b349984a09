/*
 * Passes on the four safe-area insets in a new object on each render.
 */
import {type EdgeInsets, useSafeAreaInsets} from 'react-native-safe-area-context';

export function useAppSafeAreaService(): EdgeInsets {
  const {top, right, bottom, left} = useSafeAreaInsets();
  return {top, right, bottom, left};
}
