import {useWindowDimensions} from 'react-native';

const LADO_MAXIMO = 500;

/**
 * The length of the window's shorter side, but at most 500. Drawings are sized in proportion to it, so that they
 * don't become too large on a tablet.
 */
export function useLadoDaTela(): number {
  const {width, height} = useWindowDimensions();
  return Math.min(width, height, LADO_MAXIMO);
}
