/*
 * Fills its parent with a decorative blue gradient and faint slanted panels. It is absolutely
 * positioned, so it takes no room in the layout, and it has to be rendered before its siblings to
 * lie behind them.
 */
import {StyleSheet, View} from 'react-native';
import {Defs, LinearGradient, Path, Rect, Stop, Svg} from 'react-native-svg';

import {Colors} from '@/theme/Colors';

/**
 * With slice, the 412 by 892 drawing grows until it covers the area and the overflow is cropped
 * evenly. On an area of 412 by 1000 the scale is about 1.12, so some 25 units are lost on each
 * side. The fill finds the gradient by its id, so both names must match. aria-hidden and
 * importantForAccessibility together keep screen readers out on both platforms.
 */
export function FundoLogin() {
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={StyleSheet.absoluteFill}>
      <Svg viewBox="0 0 412 892" preserveAspectRatio="xMidYMid slice" width="100%" height="100%">
        <Defs>
          <LinearGradient id="fundo-login" x1="0" y1="0" x2="0.5" y2="1">
            <Stop offset="0" stopColor={Colors.jellyBeanLight} />
            <Stop offset="0.45" stopColor={Colors.cello} />
            <Stop offset="1" stopColor={Colors.midnight} />
          </LinearGradient>
        </Defs>
        <Rect width="412" height="892" fill="url(#fundo-login)" />
        <Path d="M-60 40 150 118v500L-60 540z" fill={Colors.white} opacity={0.05} />
        <Path d="M150 118 392 390v228L150 346z" fill={Colors.robinEggBlue} opacity={0.07} />
        <Path d="M602 40 392 118v500l210-78z" fill={Colors.white} opacity={0.05} />
        <Path d="M0 892v-96l412-150v246z" fill={Colors.midnight} opacity={0.25} />
      </Svg>
    </View>
  );
}
