/*
 * An icon button for the app bar that can act as soon as it is touched instead of on release. With
 * `actsOnTouch`, a normal tap reports both moments, and a flag keeps it from acting twice.
 */
import {useRef} from 'react';
import {StyleSheet} from 'react-native';
import {IconButton} from 'react-native-paper';

import {moderateScale} from '@/theme/moderateScale';

interface Props {
  icon: string;
  label: string;
  color: string;
  onPress: () => void;
  actsOnTouch?: boolean;
  disabled?: boolean;
  size?: number;
}

export function BarButton({icon, label, color, onPress, actsOnTouch = false, disabled, size = 24}: Props) {
  // A ref, because the flag must survive a redraw between touch and release and needs none itself.
  const hasActed = useRef(false);
  const onTouch = () => {
    hasActed.current = true;
    onPress();
  };
  // Screen readers and very short taps report only the release.
  const onRelease = () => {
    // After a touch that has acted, the release just clears the flag for the next tap.
    if (!hasActed.current) onPress();
    hasActed.current = false;
  };
  return (
    <IconButton
      icon={icon}
      size={moderateScale(size)}
      iconColor={color}
      disabled={disabled}
      accessibilityLabel={label}
      onPressIn={actsOnTouch ? onTouch : undefined}
      onPress={onRelease}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({button: {width: 48, height: 48, margin: 0}});
