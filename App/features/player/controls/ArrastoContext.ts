import {createContext} from 'react';
import type {PanGesture} from 'react-native-gesture-handler';

/**
 * The gesture with which the student drags the whole player. Controls inside the player that are dragged themselves,
 * such as the slider, block this gesture meanwhile.
 */
export const ArrastoContext = createContext<PanGesture | undefined>(undefined);
