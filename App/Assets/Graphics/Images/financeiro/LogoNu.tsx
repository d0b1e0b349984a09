/*
 * Draws a rounded square tile with a white arch and a white cup side by side.
 */
import {Path, Rect, Svg} from 'react-native-svg';

import {Colors} from '@/theme/Colors';
import type {ImagemProps} from '../../Imagem';

/**
 * Here color paints the tile, not the strokes, which stay white; a white color would hide the
 * mark. The arch spans x 8 to 18 and the cup 23 to 33.
 */
export function LogoNu({color = Colors.platinatePurple, width = 40, height = 40, style}: ImagemProps) {
  return (
    <Svg viewBox="0 0 40 40" width={width} height={height} style={style} aria-hidden>
      <Rect width={40} height={40} rx={9} fill={color} />
      <Path
        d="M8 28V17a5 5 0 0 1 10 0v11M23 13v10a5 5 0 0 0 10 0V13"
        fill="none"
        stroke={Colors.white}
        strokeWidth={3.6}
        strokeLinecap="round"
      />
    </Svg>
  );
}
