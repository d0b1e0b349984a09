import {StyleSheet} from 'react-native';
import {IconButton} from 'react-native-paper';

import {moderateScale} from '../../theme/moderateScale';

interface Props {
  icon: string;
  label: string;
  color: string;
  onPress: () => void;
  /** Acts as soon as a touch starts, not on its release. */
  flAoTocar?: boolean;
  disabled?: boolean;
}

export function BotaoBarra({icon, label, color, onPress, flAoTocar = false, disabled}: Props) {
  // A screen reader touches nothing: its tap comes as an action.
  const aoTocar = {
    onPressIn: onPress,
    accessibilityActions: [{name: 'activate'}],
    onAccessibilityAction: onPress,
  };
  return (
    <IconButton
      icon={icon}
      size={moderateScale(24)}
      iconColor={color}
      disabled={disabled}
      accessibilityLabel={label}
      {...(flAoTocar ? aoTocar : {onPress})}
      style={styles.botao}
    />
  );
}

const styles = StyleSheet.create({botao: {width: 48, height: 48, margin: 0}});
