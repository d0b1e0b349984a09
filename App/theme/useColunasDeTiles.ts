import {useWindowDimensions} from 'react-native';

// From this text size on a third of the screen is too narrow for the longest words.
const TEXTO_GRANDE = 1.4;

/** How many tiles stand side by side. */
export const useColunasDeTiles = () => (useWindowDimensions().fontScale < TEXTO_GRANDE ? 3 : 2);
