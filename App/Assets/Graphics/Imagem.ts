import type {ComponentType} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export interface ImagemProps {
  /** The drawing keeps its proportions, whatever width and height are given. */
  width?: number;
  height?: number;
  /** Only some drawings use it. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export type Imagem = ComponentType<ImagemProps>;
