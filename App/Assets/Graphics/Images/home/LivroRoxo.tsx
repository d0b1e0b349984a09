/*
 * Draws a closed purple book, leaning to the left, with a globe on its cover and a yellow
 * bookmark.
 */
import {Circle, Ellipse, G, Path} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from './Desenho';

/**
 * Only the book is in the rotated group, so the two pale ellipses behind it stay level. The
 * rotation is -17 degrees about (100, 92). Back cover, page block and front cover are painted in
 * that order: the front ends at y=126, which leaves the pages visible below it. The globe's lines
 * are fitted to a circle at (108, 98) of radius 13, for instance from x=95 to 121.
 */
export const LivroRoxo = (props: ImagemProps) => (
  <Desenho viewBox="0 0 203 178" {...props}>
    <Ellipse cx="88" cy="120" rx="84" ry="46" fill="#FFFFFF" opacity="0.1" />
    <Ellipse cx="122" cy="92" rx="72" ry="62" fill="#B9A2FF" opacity="0.14" />
    <G transform="rotate(-17 100 92)">
      <Path d="M56 36h82a8 8 0 0 1 8 8v96a8 8 0 0 1-8 8H56z" fill="#3F1C8C" />
      <Path d="M60 126h80v16H60c-9 0-9-16 0-16z" fill="#F5F0FF" />
      <Path d="M62 131h78M62 137h78" stroke="#C9BDE8" strokeWidth="1.6" fill="none" />
      <Path d="M52 134V46c0-8 5-14 13-14h73a8 8 0 0 1 8 8v86H62c-6 0-10 3-10 8z" fill="#7B45E0" />
      <Path d="M52 134V46c0-8 5-14 13-14h5v94h-8c-6 0-10 3-10 8z" fill="#5A2BB8" />
      <Path d="M120 32h14v40l-7-7-7 7z" fill="#FFC400" />
      <Path d="M84 56h26M84 66h18" stroke="#D9C8FF" strokeWidth="5" strokeLinecap="round" fill="none" />
      <Circle cx="108" cy="98" r="13" fill="none" stroke="#D9C8FF" strokeWidth="4" />
      <Path
        d="M95 98h26M108 85c-8 8-8 18 0 26M108 85c8 8 8 18 0 26"
        stroke="#D9C8FF"
        strokeWidth="3"
        fill="none"
      />
    </G>
  </Desenho>
);
