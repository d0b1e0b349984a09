import {type RefObject, useRef} from 'react';
import type {ScrollViewInstance, ViewStyle} from 'react-native';

export interface SnapSizes {
  /** From the beginning of one card to that of the next. */
  step: number;
  /** Before the first card. */
  margin: number;
  /** The card that is shown first. */
  firstIndex: number;
}

interface Snap {
  ref: RefObject<ScrollViewInstance | null>;
  list?: ViewStyle;
  item?: ViewStyle;
}

/** The phone's lists snap by themselves. */
export const useSnap = (_sizes: SnapSizes): Snap => ({ref: useRef(null)});
