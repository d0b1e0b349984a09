import {useWindowDimensions} from 'react-native';

const LADO_MAXIMO = 500;

/** The shorter side of the window, which what is drawn is measured by; on a tablet no more than a large phone's. */
export function useLadoDaTela(): number {
  const {width, height} = useWindowDimensions();
  return Math.min(width, height, LADO_MAXIMO);
}
