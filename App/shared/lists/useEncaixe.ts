import {type RefObject, useRef} from 'react';
import type {ScrollViewInstance, ViewStyle} from 'react-native';

export interface MedidasDoEncaixe {
  /** From the beginning of one card to that of the next. */
  passo: number;
  /** Before the first card. */
  margem: number;
  /** The card that is shown first. */
  inicio: number;
}

interface Encaixe {
  ref: RefObject<ScrollViewInstance | null>;
  lista?: ViewStyle;
  item?: ViewStyle;
}

/** The phone's lists snap by themselves. */
export const useEncaixe = (_medidas: MedidasDoEncaixe): Encaixe => ({ref: useRef(null)});
