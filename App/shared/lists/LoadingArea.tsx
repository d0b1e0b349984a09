import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useTemaService} from '../../theme/useTemaService';

/** The ground of a placeholder. A screen reader says that something loads, not how many blocks there are. */
export function LoadingArea({style, children}: {style?: StyleProp<ViewStyle>; children: ReactNode}) {
  const {colors} = useTemaService();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Carregando"
      style={[colors.isDarkMode && styles.dark, style]}>
      {children}
    </View>
  );
}

// The light greys of the blocks would glare on a dark ground.
const styles = StyleSheet.create({dark: {opacity: 0.2}});
