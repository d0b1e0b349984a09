/*
 * Draws a dot for each page and derives its colour and size from the shared position inside an
 * animated style, so the dots can follow a swipe without a render. To a screen reader the row is a
 * single adjustable control, whose two actions call onTurn with 1 or -1.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {interpolate, interpolateColor, useAnimatedStyle} from 'react-native-reanimated';

import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import type {Position} from './useCarousel';

interface Props {
  count: number;
  /**
   * Counts from 0; the spoken label adds 1.
   */
  active: number;
  position: Position;
  color?: string;
  style: StyleProp<ViewStyle>;
  onTurn: (pages: number) => void;
}

const ACTIONS = [
  {name: 'increment', label: 'Próxima página'},
  {name: 'decrement', label: 'Página anterior'},
];

export function CarouselDots({count, active, position, color, style, onTurn}: Props) {
  const {isDarkMode} = useTemaService().colors;
  const shades = isDarkMode ? [Colors.gray, Colors.white] : [Colors.frost, Colors.cello];
  // A given colour replaces the theme's pair, and the other dots are then frost in dark mode too.
  const range = color ? [Colors.frost, color] : shades;
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={`Página ${active + 1} de ${count}`}
      accessibilityActions={ACTIONS}
      onAccessibilityAction={({nativeEvent}) => onTurn(nativeEvent.actionName === 'increment' ? 1 : -1)}
      style={[styles.dots, style]}>
      {Array.from({length: count}, (_, index) => (
        <Dot key={index} index={index} count={count} position={position} range={range} />
      ))}
    </View>
  );
}

interface DotProps {
  index: number;
  count: number;
  position: Position;
  /** The colour of the other pages' dots, then that of the current page's dot. */
  range: string[];
}

function Dot({index, count, position, range}: DotProps) {
  const look = useAnimatedStyle(() => {
    const away = index - position.get();
    // Measures the distance around a ring, so that the last and the first dot blend into each
    // other. With 5 pages at position 4.5, dot 0 has away = -4.5; the rounded quotient is -1,
    // which leaves a distance of 0.5. So near is 0.5 and the scale 0.9.
    const near = 1 - Math.min(Math.abs(away - count * Math.round(away / count)), 1);
    return {
      backgroundColor: interpolateColor(near, [0, 1], range),
      transform: [{scale: interpolate(near, [0, 1], [0.8, 1])}],
    };
  });
  return <Animated.View style={[styles.dot, look]} />;
}

const styles = StyleSheet.create({
  dots: {flexDirection: 'row', justifyContent: 'center', paddingVertical: 30, zIndex: 1},
  dot: {width: 10, height: 10, borderRadius: 5, marginHorizontal: 4},
});
