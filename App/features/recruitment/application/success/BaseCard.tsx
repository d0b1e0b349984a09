/*
 * Draws a themed surface around its children; flat leaves out the shadow and the rounded corners
 * together, as both sit in one style. The caller's style comes last, so it wins over both.
 */
import {type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle} from 'react-native';

import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';

interface Props extends ViewProps {
  flat?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function BaseCard({flat = false, style, ...props}: Props) {
  const {colors} = useTemaService();
  return <View {...props} style={[{backgroundColor: colors.surface}, !flat && styles.elevado, style]} />;
}

const styles = StyleSheet.create({
  elevado: {
    shadowColor: Colors.black,
    shadowOffset: {width: 0, height: 2},
    shadowOpacity: 0.15,
    shadowRadius: 20,
    elevation: 5,
    borderRadius: 8,
  },
});
