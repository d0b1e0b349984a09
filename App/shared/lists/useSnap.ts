import {type RefObject, useRef} from 'react';
import type {ScrollViewInstance, ViewStyle} from 'react-native';

export interface SnapSizes {
  /** From the beginning of one card to the beginning of the next. */
  step: number;
  margin: number;
  firstIndex: number;
}

interface Snap {
  ref: RefObject<ScrollViewInstance | null>;
  list?: ViewStyle;
  item?: ViewStyle;
}

/** Does nothing, because on a phone the scrolling view itself stops at the beginning of a card. */
export const useSnap = (_sizes: SnapSizes): Snap => ({ref: useRef(null)});
