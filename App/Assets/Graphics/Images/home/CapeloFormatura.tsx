/*
 * Draws a graduation cap with a golden tassel on a teal disc, with a long shadow falling to the
 * lower right.
 */
import {Circle, Path} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from './Desenho';

/**
 * The board is one diamond, and a lighter triangle over its left half makes the fold. The cord
 * ends at (392, 330), where the ball, centred at y=336, hides its end; the tassel below is centred
 * on the same x=392, so these shapes move together.
 */
export const CapeloFormatura = (props: ImagemProps) => (
  <Desenho viewBox="0 0 512 512" {...props}>
    <Circle cx="256" cy="256" r="240" fill="#0AB3C6" />
    <Path d="M426 426 300 300l-150 52 92 143c68 4 134-20 184-69z" fill="#067E8C" opacity="0.55" />
    <Path d="M150 232v100c0 30 48 54 106 54s106-24 106-54V232z" fill="#1E3D62" />
    <Path d="M150 268c24 22 62 34 106 34s82-12 106-34v-36H150z" fill="#142B47" />
    <Path d="M256 128 74 212l182 84 182-84z" fill="#2C5687" />
    <Path d="M256 128 74 212l182 84z" fill="#3A6BA3" />
    <Path
      d="M256 212 392 238v92"
      fill="none"
      stroke="#FFC400"
      strokeWidth="12"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx="256" cy="212" r="14" fill="#FFC400" />
    <Circle cx="392" cy="336" r="15" fill="#FFD84D" />
    <Path d="M380 344h24l10 64h-44z" fill="#FFC400" />
    <Path d="M388 350l-4 54M398 350l3 54" stroke="#E0A100" strokeWidth="5" />
  </Desenho>
);
