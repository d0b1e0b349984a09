import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {Menu} from 'react-native-paper';

import {useTemaService} from '@/theme/useTemaService';

interface Props {
  icon: ComponentProps<typeof Menu.Item>['leadingIcon'];
  title: string;
  onPress: () => void;
  disabled?: boolean;
}

export function BarMenuItem({icon, ...props}: Props) {
  const {colors} = useTemaService();
  return (
    <Menu.Item
      {...props}
      leadingIcon={icon}
      // The library draws the icon in `onSurfaceVariant`, which is too pale here.
      theme={{colors: {onSurfaceVariant: colors.onSurface}}}
      // The library's maximum width is too small for the longest entries in a large text size.
      style={styles.item}
      contentStyle={styles.text}
    />
  );
}

const styles = StyleSheet.create({item: {maxWidth: '100%'}, text: {flexShrink: 1, maxWidth: '100%'}});
