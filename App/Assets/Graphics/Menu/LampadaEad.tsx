/*
 * Draws a light bulb with rays as a single path, so that one `color` paints the whole icon.
 */
import {Path, Svg} from 'react-native-svg';

import type {ImagemProps} from '../Imagem';

/**
 * The second outline lies inside the bulb and is cut out as a highlight by the even-odd rule. As a
 * separate path in the same colour it would be invisible.
 */
const LAMPADA =
  'M14 1.5a7 7 0 0 0-4.2 12.6c.9.7 1.3 1.5 1.3 2.4h5.8c0-.9.4-1.7 1.3-2.4A7 7 0 0 0 14 1.5z' +
  'M14 4.1v1.2a3.3 3.3 0 0 0-3.3 3.3H9.5A4.5 4.5 0 0 1 14 4.1z' +
  'M11.1 17.6h5.8v1.5h-5.8zM11.9 20.2h4.2a2.1 2.1 0 0 1-4.2 0z';
const RAIOS =
  'M3.9 2.3l.7-1.1 2.3 1.4-.7 1.1zM2 7.9h2.8v1.3H2zM3.9 14.8l2.3-1.4.7 1.1-2.3 1.4z' +
  'M24.1 2.3l-.7-1.1-2.3 1.4.7 1.1zM26 7.9h-2.8v1.3H26zM24.1 14.8l-2.3-1.4-.7 1.1 2.3 1.4z';

export function LampadaEad({color = '#005486', width = 28, height = 23, style}: ImagemProps) {
  return (
    <Svg viewBox="0 0 28 23" width={width} height={height} style={style}>
      <Path d={LAMPADA + RAIOS} fill={color} fillRule="evenodd" />
    </Svg>
  );
}
