import {useRef} from 'react';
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
  size?: number;
}

export function BotaoBarra({icon, label, color, onPress, flAoTocar = false, disabled, size = 24}: Props) {
  const jaAgiu = useRef(false);
  const onTouch = () => {
    jaAgiu.current = true;
    onPress();
  };
  // The tap of a screen reader and a very short one start no touch.
  const onRelease = () => {
    if (!jaAgiu.current) onPress();
    jaAgiu.current = false;
  };
  return (
    <IconButton
      icon={icon}
      size={moderateScale(size)}
      iconColor={color}
      disabled={disabled}
      accessibilityLabel={label}
      onPressIn={flAoTocar ? onTouch : undefined}
      onPress={onRelease}
      style={styles.botao}
    />
  );
}

const styles = StyleSheet.create({botao: {width: 48, height: 48, margin: 0}});
