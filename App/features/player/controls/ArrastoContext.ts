import {createContext} from 'react';
import type {PanGesture} from 'react-native-gesture-handler';

/** The drag that moves the whole player, for controls inside it that are dragged themselves. */
export const ArrastoContext = createContext<PanGesture | undefined>(undefined);
