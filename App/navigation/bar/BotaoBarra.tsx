import {StyleSheet} from 'react-native';
import {IconButton} from 'react-native-paper';

import {moderateScale} from '../../theme/moderateScale';

interface Props {
  icon: string;
  label: string;
  color: string;
  onPress: () => void;
  disabled?: boolean;
}

/** Acts as soon as a touch starts on it. */
export function BotaoBarra({icon, label, color, onPress, disabled}: Props) {
  return (
    <IconButton
      icon={icon}
      size={moderateScale(24)}
      iconColor={color}
      disabled={disabled}
      accessibilityLabel={label}
      // A screen reader touches nothing: its tap comes as an action.
      accessibilityActions={[{name: 'activate'}]}
      onAccessibilityAction={onPress}
      onPressIn={onPress}
      style={styles.botao}
    />
  );
}

const styles = StyleSheet.create({botao: {width: 48, height: 48, margin: 0}});
