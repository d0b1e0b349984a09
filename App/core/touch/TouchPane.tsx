import {StyleSheet, View} from 'react-native';

/** Nobody sees it, but it takes every touch on what its parent has drawn before it. Keyboard and screen reader pass. */
export function TouchPane() {
  return (
    <View
      testID="touch-pane"
      // Android would make no view of one that draws nothing.
      collapsable={false}
      aria-hidden
      importantForAccessibility="no"
      style={styles.pane}
    />
  );
}

const styles = StyleSheet.create({
  // Drags pass through a view without any ground.
  pane: {...StyleSheet.absoluteFill, zIndex: 2, backgroundColor: '#00000001'},
});
