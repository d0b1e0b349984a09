/*
 * Draws a raised hand coming out of a blue sleeve, with yellow rays around it.
 */
import {Path} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from './Desenho';

/**
 * The viewBox is 1024 wide, so strokes look thick in the code: at a width of 128 a ray of 36 shows
 * as 4.5. The side rays mirror about x=512, as 212 and 812 show. The hand follows the cuff so that
 * its base overlaps the cuff's top, and the finger lines come after the hand.
 */
export const MaoLevantada = (props: ImagemProps) => (
  <Desenho viewBox="0 0 1024 1024" {...props}>
    <Path
      d="M212 316 132 268M286 190l-48-78M812 316l80-48M738 190l48-78M512 140V48"
      stroke="#FFC400"
      strokeWidth="36"
      strokeLinecap="round"
      fill="none"
    />
    <Path d="M388 900h268v124H388z" fill="#0070E4" />
    <Path d="M372 860h300v72H372z" fill="#48B0F7" />
    <Path
      d="M392 880c-8-80-60-130-110-214-24-42 22-78 60-46l62 66V330c0-58 82-58 82 0v-56c0-60 84-60 84 0v62c0-56 80-56 80 2v52c0-50 74-50 74 4v268c0 96-60 136-72 218z"
      fill="#F2BE95"
    />
    <Path
      d="M486 330v190M570 336v184M650 390v140"
      stroke="#CF8F62"
      strokeWidth="16"
      strokeLinecap="round"
      fill="none"
    />
    <Path
      d="M404 686c40 10 66 40 70 84"
      stroke="#CF8F62"
      strokeWidth="16"
      strokeLinecap="round"
      fill="none"
    />
  </Desenho>
);
