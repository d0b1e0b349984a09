import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useTemaService} from '@/theme/useTemaService';

/**
 * The area of a loading placeholder. Screen readers say "Carregando" for the whole area and don't read the single
 * blocks.
 */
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

// In the dark appearance the placeholder is dimmed, because its light greys would be too bright.
const styles = StyleSheet.create({dark: {opacity: 0.2}});
