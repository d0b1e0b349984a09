import {createContext} from 'react';
import type {PanGesture} from 'react-native-gesture-handler';

/**
 * The gesture that drags the whole player. Controls inside the player that are dragged themselves, such as the
 * slider, use this to block it meanwhile.
 */
export const ArrastoContext = createContext<PanGesture | undefined>(undefined);
