/*
 * Draws a graduate with both arms raised amid confetti. The arms come before the body, which hides
 * where they join the shoulders, and the cap comes after the hair for the same reason.
 */
import {Circle, Path, Rect} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from '../home/Desenho';

/**
 * The figure is symmetrical around x 200: the arms end at 106 and 294, the hands are centred on
 * 102 and 298. A change on one side needs its mirror image on the other. Each confetti square
 * turns around its own centre, for example (78, 196) for the one that starts at (72, 190) and is
 * 12 wide.
 */
export const ParabensCaptacao = (props: ImagemProps) => (
  <Desenho viewBox="0 0 400 300" {...props}>
    <Circle cx="200" cy="158" r="132" fill="#D3E8F7" />
    <Path d="M96 62l14 10-15 9zM292 40l16 3-10 13z" fill="#F55753" />
    <Path d="M60 130l15-5 1 16zM330 116l13 10-15 6z" fill="#FFC400" />
    <Path d="M140 26l5 15-15-3zM346 190l-3 16-11-11z" fill="#27C5AA" />
    <Rect x="72" y="190" width="12" height="12" rx="2" fill="#7E5BD6" transform="rotate(24 78 196)" />
    <Rect x="246" y="22" width="12" height="12" rx="2" fill="#3A8FC8" transform="rotate(38 252 28)" />
    <Path
      d="M152 214 106 122M248 214l46-92"
      stroke="#0AB3C6"
      strokeWidth="30"
      strokeLinecap="round"
      fill="none"
    />
    <Circle cx="102" cy="112" r="17" fill="#F2BE95" />
    <Circle cx="298" cy="112" r="17" fill="#F2BE95" />
    <Path d="M134 290v-58c0-26 22-44 48-44h36c26 0 48 18 48 44v58z" fill="#0AB3C6" />
    <Path d="M182 188h36l-18 26z" fill="#FFFFFF" />
    <Rect x="186" y="164" width="28" height="30" rx="12" fill="#CF8F62" />
    <Circle cx="200" cy="138" r="38" fill="#F2BE95" />
    <Path d="M162 134c0-28 16-44 38-44s38 16 38 44c-12-14-64-14-76 0z" fill="#4A2C1D" />
    <Path d="M184 150c8 12 24 12 32 0z" fill="#FFFFFF" />
    <Circle cx="187" cy="138" r="4" fill="#1B3D63" />
    <Circle cx="213" cy="138" r="4" fill="#1B3D63" />
    <Path d="M166 96v20c20-12 48-12 68 0V96z" fill="#142B47" />
    <Path d="M200 64 128 92l72 28 72-28z" fill="#1E3D62" />
    <Path d="M200 92l54 10v26" stroke="#FFC400" strokeWidth="5" strokeLinecap="round" fill="none" />
    <Circle cx="254" cy="132" r="7" fill="#FFC400" />
  </Desenho>
);
