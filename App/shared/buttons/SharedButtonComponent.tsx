/*
 * Draws a button from a ripple touchable, a label, and an icon or, while loading, a spinner.
 * `buttonColors` works out the colours from the mode, the caller's wishes and the theme, and
 * `busyState` supplies the props that tell screen readers of loading. Whatever the component
 * doesn't use itself goes on to `TouchableRipple`.
 */
import type {ComponentProps} from 'react';
import {ActivityIndicator, Platform, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {type ButtonProps, Icon, Text, TouchableRipple} from 'react-native-paper';

import {useTemaService} from '@/theme/useTemaService';
import {busyState} from './busyState';
import {buttonColors, type ButtonLook} from './buttonColors';

/**
 * Leaves out the props that this component declares or narrows itself.
 */
type TouchableProps = Omit<ComponentProps<typeof TouchableRipple>, 'children' | 'disabled' | 'style'>;
type KitProps = Pick<ButtonProps, 'children' | 'icon' | 'loading' | 'labelStyle' | 'maxFontSizeMultiplier'>;

interface Props extends TouchableProps, KitProps, Partial<ButtonLook> {
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/**
 * Shared by icon and spinner, so a label beside an icon keeps its place when loading starts.
 */
const ICON = 18;

/** Unlike the component library's button, it shows a long label on several lines. */
export function SharedButtonComponent({
  mode = 'contained',
  disabled = false,
  buttonColor,
  textColor,
  cor,
  isOnBlue,
  children,
  icon,
  loading = false,
  style,
  contentStyle,
  labelStyle,
  maxFontSizeMultiplier,
  ...props
}: Props) {
  const {colors} = useTemaService();
  // `loading` isn't passed on, so a busy button keeps the colours of a ready one, although it
  // can't be pressed.
  const {background, text, border} = buttonColors(
    {mode, disabled, buttonColor, textColor, cor, isOnBlue},
    colors,
  );
  // The caller's props are spread first, so the button role below wins over them. `style` comes
  // last in its list and can override the colours and the outline.
  return (
    <TouchableRipple
      {...props}
      borderless
      accessibilityRole="button"
      {...busyState(loading, props.accessibilityLabel)}
      disabled={disabled || loading}
      style={[
        styles.button,
        {backgroundColor: background, borderColor: border},
        mode === 'outlined' && styles.outlined,
        style,
      ]}>
      <View style={[styles.content, mode === 'text' && styles.narrow, contentStyle]}>
        {loading ? (
          <ActivityIndicator
            // In the browser `busyState` already tells screen readers.
            accessibilityLabel={Platform.OS === 'web' ? undefined : 'Carregando'}
            size={ICON}
            color={text}
          />
        ) : (
          icon && <Icon source={icon} size={ICON} color={text} />
        )}
        <Text
          variant="labelLarge"
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          style={[styles.label, {color: text}, labelStyle]}>
          {children}
        </Text>
      </View>
    </TouchableRipple>
  );
}

/**
 * The height is a minimum, so the button grows when the label wraps. `flexShrink` on the label is
 * what makes it wrap within the row instead of running past the padding.
 */
const styles = StyleSheet.create({
  button: {minWidth: 64, borderRadius: 10},
  outlined: {borderWidth: 1},
  content: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    gap: 8,
    paddingHorizontal: 24,
    paddingVertical: 10,
  },
  narrow: {paddingHorizontal: 12},
  label: {flexShrink: 1, textAlign: 'center'},
});
