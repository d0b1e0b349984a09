/*
 * Draws the head and shoulders of a doctor in a white coat over green clothing, with a stethoscope
 * and a red cross.
 */
import {Circle, Ellipse, G, Path} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from './Desenho';

export const PosMedicina = (props: ImagemProps) => (
  <Desenho viewBox="0 0 56 72" {...props}>
    <Path d="M1 72C0 54 5 46 14 43c8-3 20-3 28 0 9 3 14 11 13 29z" fill="#FFFFFF" />
    <Path d="M19 42h18l-9 17z" fill="#27C5AA" />
    <Path d="M18 42 28 60 24 72M38 42 28 60l4 12" fill="none" stroke="#C9D3DE" strokeWidth="1.8" />
    <Path d="M22 31h12v11c0 5-12 5-12 0z" fill="#754428" />
    <Ellipse cx="28" cy="23" rx="11.5" ry="14" fill="#9A6040" />
    <Path d="M16 24C13 9 20 2 30 2c9 0 14 6 11 20-2-4-3-7-6-9-6 2-12 1-15-1-2 4-2 8-4 12z" fill="#1D1412" />
    <Path d="M23.5 24.500h.01M32.5 24.500h.01" stroke="#1D1412" strokeWidth="2.6" strokeLinecap="round" />
    <Path d="M23.5 30c3 3.6 6.5 3.6 9 0z" fill="#FFFFFF" />
    <G fill="none" stroke="#005387" strokeWidth="2.2" strokeLinecap="round">
      <Path d="M16 42c-2 10 0 15 5 17M40 42c2 8 1 12-1 15" />
    </G>
    <Circle cx="38.5" cy="60" r="3.6" fill="#00DBF2" stroke="#005387" strokeWidth="1.6" />
    <Path
      d="M19 58c4 0 5 4 4 7M19 58c-3 1-4 4-3 7"
      fill="none"
      stroke="#005387"
      strokeWidth="2"
      strokeLinecap="round"
    />
    <Path d="M9.5 62h6M12.5 59v6" stroke="#F0213B" strokeWidth="2.2" strokeLinecap="round" />
  </Desenho>
);
