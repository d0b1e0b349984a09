/*
 * Draws three smiling friends side by side on a diagonal gradient, the outer two with a raised
 * arm. Each friend is a group painted from the body up to the hair and the smile, so that heads
 * cover necks and hair covers heads. The middle friend has hair in two parts, one behind the head
 * and one in front.
 */
import {Circle, Defs, G, LinearGradient, Path, Rect, Stop, Svg} from 'react-native-svg';

import {Colors} from '@/theme/Colors';

/**
 * Takes no props, so its container alone sets the size. `slice` fills that container and crops
 * what doesn't fit: a box of 412 by 372 doubles the scale and shows only x 103 to 309. The bodies
 * run down to y 200, past the lower edge at 186, so that no gap appears under them. Open curves
 * such as arms and smiles need `fill="none"`, because SVG would otherwise fill them with black.
 */
export const AmigosIndicados = () => (
  <Svg aria-hidden viewBox="0 0 412 186" preserveAspectRatio="xMidYMid slice" width="100%" height="100%">
    <Defs>
      <LinearGradient id="amigos-indicados" x1="0" y1="0" x2="1" y2="1">
        <Stop offset="0" stopColor={Colors.cello} />
        <Stop offset="1" stopColor={Colors.pictonBlue} />
      </LinearGradient>
    </Defs>
    <Rect width="412" height="186" fill="url(#amigos-indicados)" />
    <Circle cx="350" cy="30" r="86" fill={Colors.white} opacity={0.1} />
    <Circle cx="50" cy="170" r="90" fill={Colors.robinEggBlue} opacity={0.2} />
    <G>
      <Path d="M92 200v-58c0-24 14-36 33-36s33 12 33 36v58z" fill={Colors.amber} />
      <Path
        d="M150 128c16-10 24-26 26-46"
        stroke={Colors.amber}
        strokeWidth="14"
        strokeLinecap="round"
        fill="none"
      />
      <Circle cx="177" cy="74" r="8.5" fill="#8A5436" />
      <Rect x="117" y="90" width="16" height="22" rx="7" fill="#754428" />
      <Circle cx="125" cy="74" r="22" fill="#9A6040" />
      <Path d="M102 76c-4-26 8-38 24-38s27 12 22 34c-14 0-24-4-30-10-2 8-8 13-16 14z" fill="#1D1412" />
      <Path d="M118 84c5 5 11 5 16 0" stroke="#FFFFFF" strokeWidth="3" strokeLinecap="round" fill="none" />
    </G>
    <G>
      <Path d="M184 200v-50c0-22 13-33 31-33s31 11 31 33v50z" fill={Colors.white} />
      <Rect x="207" y="102" width="16" height="22" rx="7" fill="#C48E68" />
      <Path d="M194 88c-2-24 8-34 21-34s23 10 21 34l4 26h-50z" fill="#6B3A1E" />
      <Circle cx="215" cy="88" r="20" fill="#E0AD88" />
      <Path d="M195 84c4-14 12-20 20-20s16 6 20 20c-10 0-18-3-22-9-4 6-10 9-18 9z" fill="#6B3A1E" />
      <Path d="M208 97c5 5 10 5 15 0" stroke="#A0442E" strokeWidth="3" strokeLinecap="round" fill="none" />
    </G>
    <G>
      <Path d="M272 200v-56c0-24 14-36 33-36s33 12 33 36v56z" fill={Colors.turquoise} />
      <Path
        d="M280 130c-16-10-23-26-24-46"
        stroke={Colors.turquoise}
        strokeWidth="14"
        strokeLinecap="round"
        fill="none"
      />
      <Circle cx="256" cy="76" r="8.5" fill="#F0C6A4" />
      <Rect x="297" y="92" width="16" height="22" rx="7" fill="#D9A47E" />
      <Circle cx="305" cy="76" r="22" fill="#F0C6A4" />
      <Path d="M283 74c-3-22 8-34 23-34s27 12 21 34c-6-6-10-12-11-18-8 8-20 12-33 18z" fill="#B5562B" />
      <Path d="M298 86c5 5 10 5 15 0" stroke="#A0442E" strokeWidth="3" strokeLinecap="round" fill="none" />
    </G>
  </Svg>
);
