/*
 * Shows a checkbox in one of three forms: a box that ignores touches, a touchable box alone, or a
 * touchable row with the box and its text. `onPress` and `flUsarContainer` choose the form. The
 * drawn box has no handler of its own, because `TouchableChoice` takes the press.
 */
import {StyleSheet, View} from 'react-native';
import {Checkbox} from 'react-native-paper';

import {useTemaService} from '@/theme/useTemaService';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';
import {TouchableChoice} from './TouchableChoice';

interface Props {
  /**
   * Read by truthiness: `true` and `1` check the box, while `false`, `0`, `null` and `undefined`
   * don't.
   */
  status?: unknown;
  /** Shows `dsCheckbox` beside the box. */
  flUsarContainer?: boolean;
  dsCheckbox?: string;
  /** Without it and `flUsarContainer`, touches on the box reach a pressable row around it. */
  onPress?: () => void;
  disabled?: boolean;
  textColor?: string;
  /**
   * Falls back to `dsCheckbox`, so a touchable box alone still has a name although that text isn't
   * shown.
   */
  accessibilityLabel?: string;
}

export function SharedCheckboxComponent({
  status,
  flUsarContainer = false,
  dsCheckbox,
  onPress,
  disabled = false,
  textColor,
  accessibilityLabel = dsCheckbox,
}: Props) {
  const {colors} = useTemaService();
  const checked = !!status;
  const box = (
    <Checkbox.Android
      status={checked ? 'checked' : 'unchecked'}
      color={colors.onSurface}
      disabled={disabled}
    />
  );
  if (!onPress && !flUsarContainer) return <View pointerEvents="none">{box}</View>;

  // Both touchable forms share these props, so their role, name and state can't drift apart. `as
  // const` keeps the role a literal type instead of a plain string.
  const choice = {
    accessibilityRole: 'checkbox',
    accessibilityLabel,
    checked,
    disabled,
    onPress,
    mark: box,
  } as const;
  if (!flUsarContainer) return <TouchableChoice {...choice} style={styles.alone} />;
  return (
    <TouchableChoice {...choice}>
      <SharedTextoSpanComponent cor={textColor} style={styles.label}>
        {dsCheckbox}
      </SharedTextoSpanComponent>
    </TouchableChoice>
  );
}

const styles = StyleSheet.create({
  alone: {width: 48, justifyContent: 'center'},
  label: {flexShrink: 1},
});
