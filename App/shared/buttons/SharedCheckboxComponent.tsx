import {Pressable, StyleSheet, View} from 'react-native';
import {Checkbox} from 'react-native-paper';

import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';

interface Props {
  /** Truthy: checked. The box never changes by itself. */
  status?: unknown;
  /** Shows `dsCheckbox` beside the box; the whole row is pressed. */
  flUsarContainer?: boolean;
  dsCheckbox?: string;
  /** Without it the box takes no touch, so that a pressable row around it does. */
  onPress?: () => void;
  accessibilityLabel?: string;
}

export function SharedCheckboxComponent({
  status,
  flUsarContainer = false,
  dsCheckbox,
  onPress,
  accessibilityLabel = dsCheckbox,
}: Props) {
  const box = <Checkbox.Android status={status ? 'checked' : 'unchecked'} />;
  if (!onPress && !flUsarContainer) return <View pointerEvents="none">{box}</View>;
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityState={{checked: !!status}}
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={flUsarContainer ? styles.row : styles.box}>
      <View pointerEvents="none" aria-hidden importantForAccessibility="no-hide-descendants">
        {box}
      </View>
      {flUsarContainer && (
        <SharedTextoSpanComponent style={styles.label}>{dsCheckbox}</SharedTextoSpanComponent>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 48},
  box: {width: 48, height: 48, alignItems: 'center', justifyContent: 'center'},
  label: {flexShrink: 1},
});
