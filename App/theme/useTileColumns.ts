import {useWindowDimensions} from 'react-native';

// From this text size on, three tiles in a row are too narrow for the longest words.
const LARGE_TEXT = 1.4;

export const useTileColumns = () => (useWindowDimensions().fontScale < LARGE_TEXT ? 3 : 2);
