import type {ComponentType} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export interface ImagemProps {
  /** With one of both measures the picture keeps its proportions. */
  width?: number;
  height?: number;
  /** Replaces the main colour. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A picture of the app, drawn as a component. */
export type Imagem = ComponentType<ImagemProps>;
