/*
 * Holds four slide pictures that share one backdrop. Each picture hands its props and its own
 * shapes to Fundo, which draws two pale circles and puts the shapes on top. All of them use a
 * space of 412 by 270 and keep their subject in the right half or close to it.
 */
import type {ReactNode} from 'react';
import {Circle, G, Path, Rect, Svg} from 'react-native-svg';

import type {Imagem, ImagemProps} from '../../Imagem';

/**
 * Of the picture's props only `style` reaches the Svg; the size comes from the container, which is
 * filled and may crop the edges.
 */
const Fundo = ({children, style}: ImagemProps & {children: ReactNode}) => (
  <Svg
    aria-hidden
    viewBox="0 0 412 270"
    preserveAspectRatio="xMidYMid slice"
    width="100%"
    height="100%"
    style={style}>
    <Circle cx="346" cy="60" r="130" fill="#00DBF2" opacity="0.5" />
    <Circle cx="50" cy="260" r="110" fill="#FFFFFF" opacity="0.4" />
    {children}
  </Svg>
);

/**
 * The ticket covers x 200 to 400 and y 90 to 210, so the rotation turns it around its own centre,
 * (300, 150). Each side is 38 + 44 + 38 units long, and the middle 44 is a half circle curving
 * inwards.
 */
const Cupom: Imagem = props => (
  <Fundo {...props}>
    <G transform="rotate(-12 300 150)">
      <Path d="M200 90h200v38a22 22 0 0 0 0 44v38H200v-38a22 22 0 0 0 0-44z" fill="#FFFFFF" />
      <Path d="M262 98v104" stroke="#005387" strokeWidth="5" strokeDasharray="10 9" />
      <Path d="M350 116l-44 68" stroke="#005387" strokeWidth="9" strokeLinecap="round" />
      <Circle cx="308" cy="126" r="11" fill="none" stroke="#005387" strokeWidth="8" />
      <Circle cx="348" cy="174" r="11" fill="none" stroke="#005387" strokeWidth="8" />
    </G>
  </Fundo>
);

const Formulario: Imagem = props => (
  <Fundo {...props}>
    <Rect x="230" y="50" width="140" height="180" rx="12" fill="#FFFFFF" />
    <Path d="M254 90h92M254 120h92M254 150h56" stroke="#005387" strokeWidth="9" strokeLinecap="round" />
    <Path d="m376 120 20 14-68 96-28 12 6-30z" fill="#FFC400" />
  </Fundo>
);

/**
 * Ten units separate the board's lowest corner (y 162) from the notch in the cap below it (y 172).
 * Without that gap the two white shapes would merge.
 */
const Capelo: Imagem = props => (
  <Fundo {...props}>
    <Path d="M300 66 410 114 300 162 190 114z" fill="#FFFFFF" />
    <Path d="M236 144v44c34 28 94 28 128 0v-44l-64 28z" fill="#FFFFFF" />
    <Path d="M394 122v66" stroke="#FFC400" strokeWidth="9" strokeLinecap="round" />
    <Circle cx="394" cy="200" r="13" fill="#FFC400" />
  </Fundo>
);

/**
 * The ribbon is painted before the round seal, which hides its upper end.
 */
const Regulamento: Imagem = props => (
  <Fundo {...props}>
    <Path d="M230 46h100l44 44v140H230z" fill="#FFFFFF" />
    <Path d="M330 46v44h44z" fill="#005387" />
    <Path d="M254 112h96M254 138h96M254 164h56" stroke="#005387" strokeWidth="8" strokeLinecap="round" />
    <Path d="M330 206l-10 44 20-12 20 12-10-44z" fill="#FFC400" />
    <Circle cx="340" cy="196" r="24" fill="#FFC400" />
  </Fundo>
);

/** In the order of the referral programme's steps. */
export const slidesPalvinco = [Cupom, Formulario, Capelo, Regulamento] as const;
