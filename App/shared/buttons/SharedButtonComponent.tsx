import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {Button} from 'react-native-paper';

import {useTemaService} from '../../theme/useTemaService';

export function SharedButtonComponent({
  mode = 'contained',
  textColor,
  contentStyle,
  style,
  ...props
}: ComponentProps<typeof Button>) {
  const {colors} = useTemaService();
  // The kit writes on the screen's own ground in `primary`, which can't be read on a dark one.
  const onGround = mode.startsWith('contained') ? undefined : colors.onSurface;
  // A disabled button of the kit is white on a dark screen, and looks like the one to press.
  const disabledOnDark = props.disabled && mode === 'contained' && colors.isDarkMode;
  return (
    <Button
      {...props}
      style={[disabledOnDark && {backgroundColor: colors.surfaceVariant}, style]}
      mode={mode}
      textColor={textColor ?? onGround}
      contentStyle={[styles.content, contentStyle]}
    />
  );
}

const styles = StyleSheet.create({content: {minHeight: 48}});
