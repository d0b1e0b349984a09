/*
 * Holds five small pictures for fields of study, offered as one list. Each passes two colours and
 * its shapes to Area, which paints the gradient ground and lays the shapes over it. The main
 * shapes end at y 64 or higher, so the lower third of the 101 units shows little but the ground.
 */
import type {ReactNode} from 'react';
import {Circle, Defs, Ellipse, G, LinearGradient, Path, Rect, Stop, Svg} from 'react-native-svg';

import type {Imagem, ImagemProps} from '../../Imagem';

interface Props extends ImagemProps {
  /**
   * Top colour, then bottom colour. The top one must begin with "#", because its remaining
   * characters become the gradient's id.
   */
  cores: [string, string];
  children: ReactNode;
}

/**
 * The default size equals the view box, so one unit is one point. With other proportions the
 * picture is cropped around its centre instead of distorted.
 */
function Area({cores: [alto, baixo], children, width = 113, height = 101, style}: Props) {
  // '#3A8FC8' becomes 'area3A8FC8'. The five top colours differ, and so do the ids; a new picture
  // that reused a top colour would share an id even if its lower colour were different.
  const id = `area${alto.slice(1)}`;
  return (
    <Svg
      viewBox="0 0 113 101"
      preserveAspectRatio="xMidYMid slice"
      width={width}
      height={height}
      style={style}
      aria-hidden>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={alto} />
          <Stop offset="1" stopColor={baixo} />
        </LinearGradient>
      </Defs>
      <Rect width="113" height="101" fill={`url(#${id})`} />
      {children}
    </Svg>
  );
}

/**
 * The books are ten units high and lie at y 48, 37 and 26, one unit apart, with the cap resting
 * above them.
 */
const Livros: Imagem = props => (
  <Area cores={['#3A8FC8', '#005387']} {...props}>
    <Circle cx="88" cy="20" r="26" fill="#FFFFFF" opacity="0.12" />
    <Rect x="30" y="48" width="54" height="10" rx="2" fill="#FFC400" />
    <Rect x="36" y="37" width="46" height="10" rx="2" fill="#F55753" />
    <Rect x="32" y="26" width="50" height="10" rx="2" fill="#31DCBE" />
    <Path d="M57 6 84 15 57 24 30 15z" fill="#1B3D63" />
    <Path d="M80 16v12" stroke="#FFC400" strokeWidth="2" />
  </Area>
);

/**
 * The red end starts at the same point as the pencil and is painted after it, covering its top.
 */
const Caderno: Imagem = props => (
  <Area cores={['#7E5BD6', '#2B2576']} {...props}>
    <Circle cx="18" cy="24" r="22" fill="#FFFFFF" opacity="0.1" />
    <Rect x="32" y="8" width="42" height="50" rx="4" fill="#FFFFFF" />
    <Path d="M40 8v50" stroke="#F55753" strokeWidth="2" />
    <Path d="M46 20h20M46 28h20M46 36h12" stroke="#A5A5A5" strokeWidth="3" strokeLinecap="round" />
    <Path d="m84 14 7 5-23 33-9 4 2-10z" fill="#FFC400" />
    <Path d="m84 14 7 5-4 6-7-5z" fill="#F55753" />
  </Area>
);

/**
 * The rays mirror each other around x 57, the bulb's middle: the left one spans 20 to 28, the
 * right one 86 to 94.
 */
const Lampada: Imagem = props => (
  <Area cores={['#27C5AA', '#0A6B70']} {...props}>
    <Circle cx="92" cy="60" r="30" fill="#FFFFFF" opacity="0.12" />
    <Path d="M57 10a18 18 0 0 0-10 33c2 2 3 4 3 6h14c0-2 1-4 3-6a18 18 0 0 0-10-33z" fill="#FFC400" />
    <Path d="M51 53h12M53 58h8" stroke="#FFFFFF" strokeWidth="3.5" strokeLinecap="round" />
    <Path
      d="M28 28h-8M94 28h-8M35 9l-5-5M79 9l5-5M35 47l-5 5M79 47l5 5"
      stroke="#FFFFFF"
      strokeWidth="3.5"
      strokeLinecap="round"
    />
  </Area>
);

/**
 * The middle line runs from 34 to 80, the circle's full width (57 ± 23). The other two are
 * shorter, to end near the rim.
 */
const Globo: Imagem = props => (
  <Area cores={['#F5AB35', '#B4531B']} {...props}>
    <Circle cx="20" cy="60" r="28" fill="#FFFFFF" opacity="0.12" />
    <G fill="none" stroke="#FFFFFF" strokeWidth="3.5">
      <Circle cx="57" cy="34" r="23" />
      <Ellipse cx="57" cy="34" rx="10" ry="23" />
      <Path d="M34 34h46M38 22h38M38 46h38" />
    </G>
  </Area>
);

/**
 * The yellow bubble is painted over the white one. The text lines stay above y 32, where the
 * yellow one begins.
 */
const Conversa: Imagem = props => (
  <Area cores={['#F06C9B', '#8A1F5C']} {...props}>
    <Circle cx="90" cy="16" r="24" fill="#FFFFFF" opacity="0.12" />
    <Path
      d="M30 12h40a6 6 0 0 1 6 6v18a6 6 0 0 1-6 6H44L32 52V42h-2a6 6 0 0 1-6-6V18a6 6 0 0 1 6-6z"
      fill="#FFFFFF"
    />
    <Path
      d="M60 32h28a5 5 0 0 1 5 5v14a5 5 0 0 1-5 5h-2v8l-9-8H60a5 5 0 0 1-5-5V37a5 5 0 0 1 5-5z"
      fill="#FFC400"
    />
    <Path d="M34 22h30M34 30h16" stroke="#8A1F5C" strokeWidth="3" strokeLinecap="round" />
  </Area>
);

/**
 * A picture is reached by its position, so inserting one in the middle changes what the later
 * positions show.
 */
export const areasDeEstudo: readonly Imagem[] = [Livros, Caderno, Lampada, Globo, Conversa];
