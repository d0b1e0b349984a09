/*
 * Draws a tree growing out of two stacked books, on a pale blue disc with a soft shadow at the
 * bottom.
 */
import {Circle, Ellipse, Path, Rect} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from '../home/Desenho';

/**
 * The trunk runs down to y=148 while the upper book starts at 146, so painting the book later
 * hides the trunk's foot. The crown circles likewise cover the branch ends. The books touch
 * exactly: the yellow one fills y 146 to 164 and the blue one 164 to 184. If one moves, its white
 * page block and grey page line must move with it.
 */
export const LivrosPorUmaArvore = (props: ImagemProps) => (
  <Desenho viewBox="0 0 200 200" {...props}>
    <Circle cx="100" cy="96" r="88" fill="#D3E8F7" />
    <Ellipse cx="100" cy="186" rx="74" ry="7" fill="#005387" opacity="0.15" />
    <Path d="M95 148c2-22 2-44 0-66h10c-2 22-2 44 0 66z" fill="#7A4A2B" />
    <Path
      d="M100 112c8-4 16-10 22-19M98 100c-8-4-15-9-20-17"
      stroke="#7A4A2B"
      strokeWidth="5"
      strokeLinecap="round"
      fill="none"
    />
    <Circle cx="76" cy="76" r="24" fill="#13AA46" />
    <Circle cx="126" cy="80" r="22" fill="#0E8A39" />
    <Circle cx="102" cy="56" r="30" fill="#3EC381" />
    <Path
      d="M88 48c4-6 10-9 17-9M66 74c2-5 6-8 11-9"
      stroke="#FFFFFF"
      strokeWidth="4"
      strokeLinecap="round"
      fill="none"
      opacity="0.6"
    />
    <Rect x="52" y="146" width="96" height="18" rx="4" fill="#FFC400" />
    <Path d="M60 150h88v10H60a5 5 0 0 1 0-10z" fill="#FFFFFF" />
    <Rect x="42" y="164" width="112" height="20" rx="4" fill="#005387" />
    <Path d="M51 168.500h103v11H51a5.5 5.5 0 0 1 0-11z" fill="#FFFFFF" />
    <Path d="M66 153.500h82M58 174h96" stroke="#D2D2D2" strokeWidth="1.5" />
  </Desenho>
);
