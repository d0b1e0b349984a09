import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useTemaService} from '@/theme/useTemaService';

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

// The placeholder's light greys would be too bright in the dark appearance.
const styles = StyleSheet.create({dark: {opacity: 0.2}});
