/*
 * Draws a figure holding a phone, pinned to the lower right corner of its parent and fading out
 * towards its feet. PessoaLogin paints from back to front in one 260 by 560 space: hair, neck,
 * body, straps, the face from Rosto, the sleeve, then phone and hand. The order matters because a
 * later shape covers an earlier one: the fingers come after the phone and so lie over it. The
 * style objects further down are shared by spreading them into the paths.
 */
import {StyleSheet, View} from 'react-native';
import {Circle, Defs, Ellipse, G, LinearGradient, Mask, Path, Rect, Stop, Svg} from 'react-native-svg';

import {Colors} from '@/theme/Colors';

/**
 * Shared by the face and the hand, which must match although they are drawn in different
 * functions.
 */
const PELE = '#BF7B55';
const SOMBRA = '#A0623F';
const CABELO = '#2A1B18';
const BRILHO = '#4A302A';

export function PessoaLogin() {
  // The figure is decoration: screen readers skip it and touches pass through to what lies
  // beneath. In the mask, light shows and dark hides. The gradient runs down the full 560 units,
  // so the figure is whole down to y 325 (0.58 × 560), fades, and is gone from y 493 (0.88 × 560).
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      pointerEvents="none"
      style={styles.lugar}>
      <Svg viewBox="0 0 260 560" preserveAspectRatio="xMaxYMax meet" width="100%" height="100%">
        <Defs>
          <LinearGradient id="pessoa-luz" x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0.58" stopColor={Colors.white} />
            <Stop offset="0.88" stopColor={Colors.black} />
          </LinearGradient>
          <Mask id="pessoa-mascara">
            <Rect width="260" height="560" fill="url(#pessoa-luz)" />
          </Mask>
        </Defs>
        <G mask="url(#pessoa-mascara)">
          <Path
            d="M96 124C78 52 112 16 156 18c46 2 66 40 58 92-4 28 8 52 16 74-34 24-110 26-142 4 10-20 14-42 8-64z"
            fill={CABELO}
          />
          <Path d="M134 148h44v64c0 18-44 18-44 0z" fill={SOMBRA} />
          <Path
            d="M66 560C54 452 50 312 74 256c9-21 36-35 62-44 10 12 30 12 40 0 26 8 54 21 62 44 16 58 20 196 22 304z"
            fill={Colors.amber}
          />
          <Path d="M130 213c9 26 42 26 52 0l8 4c-9 42-58 42-68 0z" fill={Colors.white} />
          <Path d="M100 228c-4 34-4 92 2 132M212 230c6 40 8 96 6 140" {...alca} />
          <Rosto />
          <Path d="M88 262c-24 44-32 92-26 130 22 4 42-16 66-40" {...manga} />
          <G transform="rotate(-12 140 318)">
            <Rect x="122" y="284" width="36" height="66" rx="6" fill={Colors.midnight} />
            <Rect
              x="125.500"
              y="290"
              width="29"
              height="52"
              rx="2"
              fill={Colors.robinEggBlue}
              opacity={0.85}
            />
            <Path
              d="M116 330c0-6 6-8 12-8h16c5 0 5 7 0 7h4c5 0 5 7 0 7h-1c5 0 4 7-1 7h-3c3 1 3 6-1 6h-12c-9 0-14-8-14-19z"
              fill={PELE}
            />
          </G>
        </G>
      </Svg>
    </View>
  );
}

/**
 * Uses the same coordinates as PessoaLogin, since its group has no transform. The ears come first
 * so that the face covers their inner halves: the face spans x 116 to 194 and the ears are centred
 * on 115 and 195.
 */
function Rosto() {
  return (
    <G>
      <Circle cx="115" cy="118" r="8" fill={SOMBRA} />
      <Circle cx="195" cy="118" r="8" fill={SOMBRA} />
      <Ellipse cx="155" cy="114" rx="39" ry="49" fill={PELE} />
      <Path
        d="M112 108c0-44 28-58 48-55 24 3 38 24 37 56-14-6-28-16-34-32-10 16-30 28-51 31z"
        fill={CABELO}
      />
      <Path d="M124 78c8-16 20-22 34-22" stroke={BRILHO} strokeWidth={4} strokeLinecap="round" fill="none" />
      <Path d="M133 105c4-4 10-4 14-1M165 104c4-3 10-3 14 1" {...traco} strokeWidth={2.6} />
      <Circle cx="140" cy="116" r="3.800" fill={CABELO} />
      <Circle cx="172" cy="116" r="3.800" fill={CABELO} />
      <Path d="M156 118c2 5 3 9-2 10" {...traco} stroke={SOMBRA} strokeWidth={2.4} />
      <Path d="M142 138c8 11 20 11 28 0z" fill={Colors.white} />
      <Circle cx="130" cy="132" r="6" fill={Colors.fire} opacity={0.16} />
      <Circle cx="181" cy="132" r="6" fill={Colors.fire} opacity={0.16} />
    </G>
  );
}

/**
 * Has no width, so each path sets its own. The nose puts `stroke` after the spread, because the
 * later prop wins. `as const` keeps 'round' a literal type, which the path's props require.
 */
const traco = {stroke: CABELO, strokeLinecap: 'round', fill: 'none'} as const;
const alca = {stroke: Colors.cello, strokeWidth: 15, strokeLinecap: 'round', fill: 'none'} as const;
/**
 * The sleeve is just a very thick line along the bent arm. Its round end at (128, 352) is partly
 * covered by the hand, which is painted later.
 */
const manga = {
  stroke: Colors.saffron,
  strokeWidth: 38,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
  fill: 'none',
} as const;

/**
 * The percentages refer to the parent, and the absolute position keeps the figure from taking room
 * in the layout.
 */
const styles = StyleSheet.create({
  lugar: {position: 'absolute', right: 0, bottom: 0, width: '66%', height: '66%'},
});
