import type {ReactNode} from 'react';
import {Svg} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';

interface Props extends Omit<ImagemProps, 'color'> {
  viewBox: string;
  children: ReactNode;
}

/** The frame of a drawing that only adorns: a screen reader passes over it. */
export const Desenho = (props: Props) => <Svg aria-hidden {...props} />;
