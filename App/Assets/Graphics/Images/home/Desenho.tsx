/*
 * Shared SVG frame for drawings that bring their own colours: each supplies a viewBox and shapes,
 * while size and style pass through to Svg.
 */
import type {ReactNode} from 'react';
import {Svg} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';

/**
 * color is left out because the frame itself does no tinting.
 */
interface Props extends Omit<ImagemProps, 'color'> {
  viewBox: string;
  children: ReactNode;
}

/**
 * children arrive through the spread too, and aria-hidden keeps screen readers off a decorative
 * picture.
 */
export const Desenho = (props: Props) => <Svg aria-hidden {...props} />;
