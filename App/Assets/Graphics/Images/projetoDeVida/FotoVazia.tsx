/*
 * Draws a plain head and shoulders in one blue on a paler 180 by 250 ground, for a picture frame
 * without a photo.
 */
import {Circle, Path, Rect} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from '../home/Desenho';

export const FotoVazia = (props: ImagemProps) => (
  <Desenho viewBox="0 0 180 250" {...props}>
    <Rect width="180" height="250" fill="#D3E8F7" />
    <Circle cx="90" cy="92" r="32" fill="#8DB4D0" />
    <Path d="M30 204c0-40 24-66 60-66s60 26 60 66z" fill="#8DB4D0" />
  </Desenho>
);
