import type {ComponentType} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export interface ImagemProps {
  /** The drawing keeps its proportions, whatever width and height are given. */
  width?: number;
  height?: number;
  /** The main colour, for drawings in which it can be changed. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** An image that is drawn by code instead of being loaded from a file. */
export type Imagem = ComponentType<ImagemProps>;
