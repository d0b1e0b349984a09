import {StyleSheet, View} from 'react-native';

/**
 * An invisible view that takes every touch on the elements rendered before it in the same parent. Keyboard and screen
 * reader can still use those elements.
 */
export function TouchPane() {
  return (
    <View
      testID="touch-pane"
      // Without this, Android creates no native view for an element that draws nothing, and touches would pass
      // through.
      collapsable={false}
      aria-hidden
      importantForAccessibility="no"
      style={styles.pane}
    />
  );
}

const styles = StyleSheet.create({
  // The background is almost transparent, but it must exist: without a background, drags would reach the elements
  // below the view.
  pane: {...StyleSheet.absoluteFill, zIndex: 2, backgroundColor: '#00000001'},
});
