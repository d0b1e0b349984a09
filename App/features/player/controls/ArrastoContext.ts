import {createContext} from 'react';
import type {PanGesture} from 'react-native-gesture-handler';

/** Drags the whole player. Controls that are dragged themselves, such as the slider, have to block it. */
export const ArrastoContext = createContext<PanGesture | undefined>(undefined);
