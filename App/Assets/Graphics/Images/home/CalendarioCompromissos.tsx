/*
 * Draws a tilted wall calendar with one day marked in red and a clock over its lower right corner.
 */
import {Circle, G, Path, Rect} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from './Desenho';

/**
 * The group turns everything by 7 degrees about the centre (40, 40), so coordinates inside it are
 * those of the upright calendar. Day cells step by 11 across and 10 down; the red cell at x=37
 * fills the gap that the grey ones leave between 26 and 48. The clock's top is at 55 - 14 = 41,
 * just below the first row, which ends at 40. Its hands meet at the clock's centre, (52, 55).
 */
export const CalendarioCompromissos = (props: ImagemProps) => (
  <Desenho viewBox="0 0 80 80" {...props}>
    <G transform="rotate(7 40 40)">
      <Rect x="10" y="15" width="54" height="52" rx="7" fill="#8A3E00" opacity="0.35" />
      <Rect x="8" y="12" width="54" height="52" rx="7" fill="#FFFFFF" />
      <Path d="M8 27v-8a7 7 0 0 1 7-7h40a7 7 0 0 1 7 7v8z" fill="#005387" />
      <Path d="M21 7v10M35 7v10M49 7v10" stroke="#FFE3B0" strokeWidth="4" strokeLinecap="round" />
      <G fill="#D3E0EA">
        <Rect x="15" y="33" width="8" height="7" rx="1.5" />
        <Rect x="26" y="33" width="8" height="7" rx="1.5" />
        <Rect x="48" y="33" width="8" height="7" rx="1.5" />
        <Rect x="15" y="43" width="8" height="7" rx="1.5" />
        <Rect x="26" y="43" width="8" height="7" rx="1.5" />
        <Rect x="15" y="53" width="8" height="7" rx="1.5" />
      </G>
      <Rect x="37" y="33" width="8" height="7" rx="1.5" fill="#F0213B" />
      <Circle cx="52" cy="55" r="14" fill="#FFC400" />
      <Circle cx="52" cy="55" r="10.5" fill="#FFFFFF" />
      <Path
        d="M52 48.500V55l4.5 3"
        fill="none"
        stroke="#005387"
        strokeWidth="2.6"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  </Desenho>
);
