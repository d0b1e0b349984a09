/*
 * Draws the delete icon as a touchable with a spoken label, and ties the icon's grey colour to
 * `disabled`, so that a blocked button also looks blocked.
 */
import {StyleSheet} from 'react-native';

import {Colors} from '@/theme/Colors';
import {SharedIconComponent} from '../buttons/SharedIconComponent';
import {TouchableDebounce} from '../buttons/TouchableDebounce';

interface Props {
  onPress: () => void;
  disabled?: boolean;
}

export function RemoveButton({onPress, disabled}: Props) {
  return (
    <TouchableDebounce
      accessibilityLabel="Remover o arquivo"
      onPress={onPress}
      disabled={disabled}
      style={styles.button}>
      <SharedIconComponent
        type="MaterialCommunityIcons"
        name="delete"
        color={disabled ? Colors.gray : Colors.error}
      />
    </TouchableDebounce>
  );
}

/**
 * The minimum width widens the area to touch beyond the icon itself.
 */
const styles = StyleSheet.create({button: {minWidth: 48, alignItems: 'center'}});
