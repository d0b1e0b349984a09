/*
 * Draws a separating line as the bottom border of an empty view.
 */
import {type DimensionValue, View} from 'react-native';

import {Colors} from '@/theme/Colors';

interface Props {
  marginVertical?: number;
  borderBottomWidth?: number;
  color?: string;
  /**
   * If left out, the parent's layout decides the width.
   */
  width?: DimensionValue;
}

export function SharedSeparatorComponent({
  marginVertical = 20,
  borderBottomWidth = 1,
  color = Colors.frost,
  width,
}: Props) {
  return <View style={{marginVertical, borderBottomWidth, borderBottomColor: color, width}} />;
}
