/*
 * Draws the Pix symbol from two outlines, each used twice: the second copy is turned 180 degrees
 * about (256, 256), the centre of the 512 by 512 view box.
 */
import Svg, {Path, type SvgProps} from 'react-native-svg';

const LOBULO =
  'M104 120 L201 23 Q256 -32 311 23 L408 120 H392 Q363 120 342 141 L263 220 Q256 227 249 220 L170 141 Q149 120 120 120 Z';
const ASA =
  'M89 136 H120 Q143 136 159 152 L238 231 Q262 256 238 281 L159 360 Q143 376 120 376 H89 L23 311 Q-32 256 23 201 Z';

export const SvgComponent = ({fill = '#00bdae', ...props}: SvgProps) => (
  <Svg viewBox="0 0 512 512" fill={fill} {...props}>
    <Path d={LOBULO} />
    <Path d={LOBULO} transform="rotate(180 256 256)" />
    <Path d={ASA} />
    <Path d={ASA} transform="rotate(180 256 256)" />
  </Svg>
);
