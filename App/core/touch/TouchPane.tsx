import {StyleSheet, View} from 'react-native';

/** Covers what was rendered before it in the same parent. Keyboard and screen reader still reach that. */
export function TouchPane() {
  return (
    <View
      testID="touch-pane"
      // Otherwise Android creates no native view for an element that draws nothing, and touches pass through.
      collapsable={false}
      aria-hidden
      importantForAccessibility="no"
      style={styles.pane}
    />
  );
}

const styles = StyleSheet.create({
  // Without a background, drags would reach the elements below the view.
  pane: {...StyleSheet.absoluteFill, zIndex: 2, backgroundColor: '#00000001'},
});
