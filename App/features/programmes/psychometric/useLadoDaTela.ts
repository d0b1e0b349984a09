import {useWindowDimensions} from 'react-native';

/** The shorter side of the window, which what is drawn is measured by: it keeps its size when the phone is turned. */
export function useLadoDaTela(): number {
  const {width, height} = useWindowDimensions();
  return Math.min(width, height);
}
