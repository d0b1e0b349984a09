/*
 * Draws a phone with an open book on its screen, two signal arcs above it and a green tick badge
 * at its lower right.
 */
import {Circle, Ellipse, Path, Rect} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from '../home/Desenho';

/**
 * The arcs and the book are centred on x=100: the outer arc runs from 62 to 138, and the pages
 * reach from 77 to 123. The badge must stay after the phone, since it spans x 127 to 165 and so
 * crosses the body's right edge at 136. Its tick goes from (137, 150) down to (143.5, 157) and up
 * to (155.5, 144), inside the circle.
 */
export const CelularComInternet = (props: ImagemProps) => (
  <Desenho viewBox="0 0 200 200" {...props}>
    <Circle cx="100" cy="96" r="88" fill="#FFF3C4" />
    <Ellipse cx="100" cy="186" rx="60" ry="7" fill="#005387" opacity="0.15" />
    <Path
      d="M62 50c22-20 54-20 76 0M76 63c14-12 34-12 48 0"
      stroke="#48B0F7"
      strokeWidth="7"
      strokeLinecap="round"
      fill="none"
    />
    <Rect x="64" y="76" width="72" height="108" rx="10" fill="#1E3D62" />
    <Rect x="70" y="86" width="60" height="84" rx="3" fill="#FFFFFF" />
    <Circle cx="100" cy="177" r="3" fill="#D3E8F7" />
    <Path d="M100 112c-7-6-16-6-23-4v34c7-2 16-2 23 4z" fill="#005387" />
    <Path d="M100 112c7-6 16-6 23-4v34c-7-2-16-2-23 4z" fill="#3A8FC8" />
    <Path
      d="M82 117c4-1 9 0 13 2M82 125c4-1 9 0 13 2M118 117c-4-1-9 0-13 2M118 125c-4-1-9 0-13 2"
      stroke="#FFFFFF"
      strokeWidth="2.5"
      strokeLinecap="round"
      fill="none"
    />
    <Path d="M80 156h40" stroke="#D2D2D2" strokeWidth="4" strokeLinecap="round" />
    <Circle cx="146" cy="150" r="19" fill="#13AA46" />
    <Path
      d="M137 150l6.5 7 12-13"
      stroke="#FFFFFF"
      strokeWidth="5"
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Desenho>
);
