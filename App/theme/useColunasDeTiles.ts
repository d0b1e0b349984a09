import {useWindowDimensions} from 'react-native';

// The text size from which three tiles in a row are too narrow for the longest words.
const TEXTO_GRANDE = 1.4;

/** How many tiles fit into a row. */
export const useColunasDeTiles = () => (useWindowDimensions().fontScale < TEXTO_GRANDE ? 3 : 2);
