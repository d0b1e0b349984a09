/*
 * Draws a badge with a two-leaved plant growing from a ground line above four letters. The letters
 * are strokes, not text, so they look the same whatever fonts are loaded.
 */
import {Circle, G, Path, Rect} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from '../home/Desenho';

/**
 * Both leaves start on the stem at x 180, at y 118 and y 142, within its run from 178 to 96.
 * Moving the stem means moving them too.
 */
export const LogotipoProjetoDeVida = (props: ImagemProps) => (
  <Desenho viewBox="0 0 360 300" {...props}>
    <Rect width="360" height="300" rx="24" fill="#005387" />
    <Circle cx="180" cy="112" r="76" fill="#FFFFFF" opacity="0.12" />
    <Path d="M180 178V96" stroke="#FFFFFF" strokeWidth="9" strokeLinecap="round" />
    <Path d="M180 118c-2-38 22-62 64-64 1 40-23 64-64 64z" fill="#FF7889" />
    <Path d="M180 142c0-30-20-49-54-50 0 32 20 50 54 50z" fill="#FFC400" />
    <Path d="M136 178h88" stroke="#FFFFFF" strokeWidth="9" strokeLinecap="round" />
    <G fill="none" stroke="#FFFFFF" strokeWidth="11" strokeLinecap="round" strokeLinejoin="round">
      <Path d="M84 214l19 46 19-46" />
      <Path d="M146 214l18 24 18-24M164 238v22" />
      <Path d="M206 260v-46h16a13 13 0 0 1 0 26h-16M222 240l14 20" />
      <Path d="M256 260l19-46 19 46M263 246h24" />
    </G>
  </Desenho>
);
