import {useSafeAreaFrame, useSafeAreaInsets} from 'react-native-safe-area-context';

/** What the phone's own bars leave of the window; an open keyboard takes nothing away. */
export function useAreaDoApp(): {width: number; height: number} {
  const {width, height} = useSafeAreaFrame();
  const {top, right, bottom, left} = useSafeAreaInsets();
  return {width: width - left - right, height: height - top - bottom};
}
