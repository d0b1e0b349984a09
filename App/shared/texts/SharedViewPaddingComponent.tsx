/*
 * A view with a fixed padding, applied last so that a padding in style can't replace it.
 */
import {View, type ViewProps, type ViewStyle} from 'react-native';

import {Metrics} from '@/theme/Metrics';

interface Props extends Omit<ViewProps, 'style'> {
  style?: ViewStyle;
}

export function SharedViewPaddingComponent({style, ...props}: Props) {
  return <View {...props} style={{...style, padding: Metrics.doubleBaseMargin}} />;
}
