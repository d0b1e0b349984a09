/*
 * Draws a single-colour outline of a written page with a ribbon seal at its lower right corner.
 */
import {Circle, G, Path, Svg} from 'react-native-svg';

import {Colors} from '@/theme/Colors';
import type {ImagemProps} from '../../Imagem';

/**
 * The group hands its stroke settings down to the shapes, so color tints the whole drawing. The
 * page outline is left open between (92, 62) and (62, 106) to make room for the seal centred at
 * (80, 80).
 */
export function DesenhoContrato({color = Colors.mamba, width = 116, height = 116, style}: ImagemProps) {
  return (
    <Svg viewBox="0 0 116 116" width={width} height={height} style={style} aria-hidden>
      <G fill="none" stroke={color} strokeWidth={4} strokeLinejoin="round" strokeLinecap="round">
        <Path d="M62 106H26a6 6 0 0 1-6-6V16a6 6 0 0 1 6-6h44l22 22v30" />
        <Path d="M70 10v22h22" />
        <Path d="M34 30h20M34 46h44M34 60h30M34 74h20M34 88h14" />
        <Circle cx={80} cy={80} r={14} />
        <Circle cx={80} cy={80} r={6} />
        <Path d="M72 92v16l8-5 8 5V92" />
      </G>
    </Svg>
  );
}
