/*
 * Draws a one-colour emblem of a sprout with two leaves above a pair of open hands.
 */
import {Path, Svg} from 'react-native-svg';

import {Colors} from '@/theme/Colors';
import type {ImagemProps} from '../../Imagem';

/**
 * The stem's stroke and the filled leaves and hands share color, so the emblem tints as a whole;
 * the white default needs a darker background. The hands mirror about x=19, ending at 17.5 and
 * 20.5, and that gap of 3 is what keeps them apart in a single colour.
 */
export function LogoExtensao({width = 38, height = 38, color = Colors.white, style}: ImagemProps) {
  return (
    <Svg viewBox="0 0 38 38" width={width} height={height} style={style}>
      <Path d="M19 22v-9" stroke={color} strokeWidth={2.2} strokeLinecap="round" />
      <Path d="M19 14c0-5 3.5-8 9-8 0 5.500-3.500 8-9 8z" fill={color} />
      <Path d="M19 17c0-4-2.800-6.500-7.500-6.500 0 4.500 3 6.500 7.500 6.500z" fill={color} />
      <Path
        d="M4 21.500c2 0 3.500 1 5 2.500l4 3.500c1.500 1.200 3 1.800 4.500 1.800V34h-4C9 34 4 29.500 4 24.500z"
        fill={color}
      />
      <Path
        d="M34 21.500c-2 0-3.500 1-5 2.500l-4 3.500c-1.500 1.200-3 1.800-4.500 1.800V34h4C29 34 34 29.500 34 24.500z"
        fill={color}
      />
    </Svg>
  );
}
