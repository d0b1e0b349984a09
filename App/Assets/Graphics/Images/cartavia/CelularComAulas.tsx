/*
 * Draws a phone showing a list of lessons, with a play banner on top, a star overlapping its right
 * side and a pale green disc behind.
 */
import {Circle, Ellipse, Path, Rect} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from '../home/Desenho';

/**
 * Shapes paint in source order, so the screen must follow the phone body and the ticks must follow
 * their circles. A row shares one y across three elements: the row at 120 is a circle at (78,
 * 120), a tick starting at (75, 120) and a bar starting at (91, 120). Move all of them together.
 * The row at 140 is grey and has no tick.
 */
export const CelularComAulas = (props: ImagemProps) => (
  <Desenho viewBox="0 0 200 200" {...props}>
    <Circle cx="100" cy="96" r="88" fill="#DAFBEB" />
    <Ellipse cx="100" cy="186" rx="60" ry="7" fill="#005387" opacity="0.15" />
    <Rect x="58" y="30" width="84" height="154" rx="12" fill="#1E3D62" />
    <Rect x="65" y="42" width="70" height="124" rx="3" fill="#FFFFFF" />
    <Circle cx="100" cy="175" r="3.5" fill="#D3E8F7" />
    <Rect x="71" y="49" width="58" height="36" rx="4" fill="#48B0F7" />
    <Path d="M95 58l14 9-14 9z" fill="#FFFFFF" />
    <Circle cx="78" cy="100" r="6" fill="#13AA46" />
    <Circle cx="78" cy="120" r="6" fill="#13AA46" />
    <Circle cx="78" cy="140" r="6" fill="#D2D2D2" />
    <Path
      d="M75 100l2.5 2.5 4-5M75 120l2.5 2.5 4-5"
      stroke="#FFFFFF"
      strokeWidth="2"
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Path d="M91 100h34M91 120h26M91 140h30" stroke="#788BA1" strokeWidth="5" strokeLinecap="round" />
    <Path d="M148 66l6.5 13.5 15 2-11 10.5 2.7 15-13.2-7.2-13.2 7.2 2.7-15-11-10.5 15-2z" fill="#FFC400" />
  </Desenho>
);
