import {useSafeAreaFrame, useSafeAreaInsets} from 'react-native-safe-area-context';

/** An open keyboard doesn't make the area smaller. */
export function useAppArea(): {width: number; height: number} {
  const {width, height} = useSafeAreaFrame();
  const {top, right, bottom, left} = useSafeAreaInsets();
  return {width: width - left - right, height: height - top - bottom};
}
