/*
 * Draws a green sprout on a small mound of soil, held between two open hands.
 */
import {Circle, Ellipse, Path} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from './Desenho';

/**
 * The hands mirror each other about x=52, the sprout's stem: the left one starts at x=10 and the
 * right one at 94. An edit to one needs the mirrored edit in the other, and so do the thumb lines.
 */
export const ExtensaoUniversitaria = (props: ImagemProps) => (
  <Desenho viewBox="0 0 120 120" {...props}>
    <Circle cx="52" cy="66" r="46" fill="#FFFFFF" opacity="0.16" />
    <Path d="M52 78V50" stroke="#B8E986" strokeWidth="4.5" strokeLinecap="round" />
    <Path d="M52 54c-1-13 7-21 23-22 1 15-8 23-23 22z" fill="#7ED321" />
    <Path d="M52 64c0-10-7-17-20-17 0 12 8 18 20 17z" fill="#B8E986" />
    <Ellipse cx="52" cy="80" rx="13" ry="5" fill="#7A4B2A" />
    <Path d="M10 70c6 0 10 3 14 7l10 9c4 3 9 5 15 5v15H37C22 106 10 94 10 79z" fill="#FFFFFF" />
    <Path d="M94 70c-6 0-10 3-14 7l-10 9c-4 3-9 5-15 5v15h12c15 0 27-12 27-27z" fill="#D3E8F7" />
    <Path d="M24 84l13 10M80 84 67 94" stroke="#3271A8" strokeWidth="2.4" strokeLinecap="round" />
  </Desenho>
);
