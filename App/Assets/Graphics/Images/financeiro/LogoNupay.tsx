/*
 * Draws a wide rounded tile with a white arch and cup, followed by a small chevron pointing right.
 */
import {Path, Rect, Svg} from 'react-native-svg';

import {Colors} from '@/theme/Colors';
import type {ImagemProps} from '../../Imagem';

/**
 * As the tile takes color and the strokes stay white, a pale color loses the mark. The default 40
 * by 30 matches the viewBox. The chevron goes from (31.5, 11.5) to its tip at (35, 15) and back to
 * (31.5, 18.5), centred on the tile's height.
 */
export function LogoNupay({color = Colors.platinatePurple, width = 40, height = 30, style}: ImagemProps) {
  return (
    <Svg viewBox="0 0 40 30" width={width} height={height} style={style} aria-hidden>
      <Rect width={40} height={30} rx={7} fill={color} />
      <Path
        d="M8 21v-7a4 4 0 0 1 8 0v7M20 10v7a4 4 0 0 0 8 0v-7"
        fill="none"
        stroke={Colors.white}
        strokeWidth={3}
        strokeLinecap="round"
      />
      <Path
        d="M31.5 11.5 35 15l-3.5 3.5"
        fill="none"
        stroke={Colors.white}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}
