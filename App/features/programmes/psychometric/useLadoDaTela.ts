import {useWindowDimensions} from 'react-native';

const LADO_MAXIMO = 500;

/** Limited, so that drawings don't become too large on a tablet. */
export function useLadoDaTela(): number {
  const {width, height} = useWindowDimensions();
  return Math.min(width, height, LADO_MAXIMO);
}
