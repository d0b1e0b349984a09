import {useWindowDimensions} from 'react-native';

// The text size, as a multiple of the normal one, from which three tiles in a row are too narrow for the longest
// words.
const LARGE_TEXT = 1.4;

/** How many tiles fit into a row. */
export const useTileColumns = () => (useWindowDimensions().fontScale < LARGE_TEXT ? 3 : 2);
