/*
 * Draws a waving person with headphones sitting behind an open laptop, cropped at the bottom edge
 * of the picture.
 */
import {Circle, Ellipse, Path, Rect} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from './Desenho';

/**
 * The head is built in layers: hair at the back, then the face, then the fringe, then the
 * headphones, so reordering them would bury the face. The eyes are lines only 0.01 long whose
 * round caps turn them into dots as wide as the stroke, 2.6; without the round cap they would all
 * but vanish. The laptop comes last because its lid, from y=52 down, has to cover the torso.
 */
export const BoasVindasEad = (props: ImagemProps) => (
  <Desenho viewBox="0 0 76 72" {...props}>
    <Circle cx="40" cy="40" r="31" fill="#00DBF2" opacity="0.22" />
    <Path d="M10 72c-2-16 2-26 12-29 9-3 21-3 30 0 10 3 14 13 12 29z" fill="#FFC400" />
    <Path d="M27 41c3 6 17 6 20 0l3 1c-3 10-23 10-26 0z" fill="#FFFFFF" />
    <Path d="M31 32h12v10c0 5-12 5-12 0z" fill="#9A5D3B" />
    <Path d="M22 25C19 10 28 3 38 3s18 8 15 23c2 7 1 12-3 15H25c-4-4-5-9-3-16z" fill="#2A1B18" />
    <Ellipse cx="37" cy="24" rx="11.5" ry="14" fill="#BF7B55" />
    <Path d="M25 23c0-12 6-16 13-16s11 6 11 15c-6-1-10-4-12-8-3 5-7 8-12 9z" fill="#2A1B18" />
    <Path d="M23 26C21 8 29 1 38 1s17 7 15 25" fill="none" stroke="#FFFFFF" strokeWidth="2.6" />
    <Rect x="20" y="20" width="6" height="12" rx="3" fill="#F0213B" />
    <Rect x="49.5" y="20" width="6" height="12" rx="3" fill="#F0213B" />
    <Path d="M32.5 25.500h.01M41.5 25.500h.01" stroke="#2A1B18" strokeWidth="2.6" strokeLinecap="round" />
    <Path d="M32.5 31c3 3.6 6.5 3.6 9 0z" fill="#FFFFFF" />
    <Path d="M60 60c6-6 8-14 8-24" fill="none" stroke="#F2A900" strokeWidth="8" strokeLinecap="round" />
    <Path
      d="M64 34c-2-5-4-9-2-10 2 0 3 3 4 5-1-5-1-9 1-9s2 4 3 8c0-4 1-7 3-6 1 1 0 4 0 7 1-2 2-3 3-2 0 5-3 9-6 10z"
      fill="#BF7B55"
    />
    <Path d="M18 52h40a2 2 0 0 1 2 2v18H16V54a2 2 0 0 1 2-2z" fill="#E8ECF1" />
    <Path d="M18 54h40v18H18z" fill="#C9D3DE" />
    <Circle cx="38" cy="62" r="4" fill="#005387" />
  </Desenho>
);
