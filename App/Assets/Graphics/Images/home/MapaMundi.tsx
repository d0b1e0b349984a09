/*
 * Draws a folded paper map with green land, a dashed route and a red pin.
 */
import {Circle, Path} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from './Desenho';

/**
 * The map has four panels, each 28 wide, from x=8 to 120. Their edges alternate between y=30 and
 * y=20 and their blues alternate too, which gives the zigzag fold. The white crease lines come
 * after the land so that the folds run across it. The route's dashes are 4 on and 4 off, but round
 * caps add 1.2 at each end, leaving gaps of about 1.6. The pin's tip is at (84, 66), near the
 * route's end at (76, 62).
 */
export const MapaMundi = (props: ImagemProps) => (
  <Desenho viewBox="0 0 128 128" {...props}>
    <Path d="M8 30 36 20v80L8 110z" fill="#8ED8F2" />
    <Path d="M36 20l28 10v80L36 100z" fill="#5FBFE6" />
    <Path d="M64 30l28-10v80l-28 10z" fill="#8ED8F2" />
    <Path d="M92 20l28 10v80L92 100z" fill="#5FBFE6" />
    <Path
      d="M14 40c8-8 18-12 26-8 6 4 2 10-4 12-6 4-4 10-10 12-6-2-14-6-12-16zM30 62c6-2 14 2 14 10s-6 12-8 20c-6-4-10-20-6-30z"
      fill="#4BB13C"
    />
    <Path
      d="M58 40c4-6 12-8 16-4-2 6-8 8-14 8zM58 52c8-4 20-2 22 6 0 10-6 18-10 26-6-2-6-12-8-18-4-4-6-8-4-14zM80 38c10-8 24-8 34 0 2 8-4 14-12 16 0 6-4 10-8 8-2-6-6-8-12-10-4-4-4-10-2-14zM100 74c6-4 14 0 14 6-2 6-12 8-16 2z"
      fill="#4BB13C"
    />
    <Path d="M36 20v80M64 30v80M92 20v80" stroke="#FFFFFF" strokeWidth="1.6" opacity="0.8" />
    <Path
      d="M34 66c10 14 30 10 42-4"
      fill="none"
      stroke="#FFFFFF"
      strokeWidth="2.4"
      strokeDasharray="4 4"
      strokeLinecap="round"
    />
    <Path d="M84 34c-7 0-12 5-12 12 0 8 12 20 12 20s12-12 12-20c0-7-5-12-12-12z" fill="#F0213B" />
    <Circle cx="84" cy="46" r="4.5" fill="#FFFFFF" />
  </Desenho>
);
