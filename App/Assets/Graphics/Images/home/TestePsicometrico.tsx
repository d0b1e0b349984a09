/*
 * Draws a head in profile, facing right, with a dark shape inside it that holds a yellow puzzle
 * piece.
 */
import {Path} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from './Desenho';

/**
 * Each shape lies on the one before, so the order of head, dark shape and piece must hold. The
 * nose is the outline's furthest point, at x=74.
 */
export const TestePsicometrico = (props: ImagemProps) => (
  <Desenho viewBox="0 0 80 80" {...props}>
    <Path
      d="M38 6c18 0 30 12 30 28 0 5 6 11 6 14 0 2-3 3-6 3v8c0 5-3 7-8 7h-8v10H22V60C12 54 8 45 8 34 8 18 20 6 38 6z"
      fill="#D3E8F7"
    />
    <Path d="M36 14c14 0 22 8 22 20 0 11-8 19-20 19S17 45 17 34c0-12 7-20 19-20z" fill="#005387" />
    <Path d="M30 24h6c-2-5 6-5 4 0h7v8c5-2 5 6 0 4v8H30v-7c-5 2-5-6 0-4z" fill="#FFC400" />
    <Path d="M28 70h18" stroke="#9CC4DE" strokeWidth="2.5" strokeLinecap="round" />
  </Desenho>
);
