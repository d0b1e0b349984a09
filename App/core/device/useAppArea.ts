import {useSafeAreaFrame, useSafeAreaInsets} from 'react-native-safe-area-context';

/**
 * The size of the area that the app may draw on: the window without the phone's status and navigation bars. An open
 * keyboard doesn't make it smaller.
 */
export function useAppArea(): {width: number; height: number} {
  const {width, height} = useSafeAreaFrame();
  const {top, right, bottom, left} = useSafeAreaInsets();
  return {width: width - left - right, height: height - top - bottom};
}
