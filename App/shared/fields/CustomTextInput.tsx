import {type ComponentProps, type ReactNode, type Ref, useState} from 'react';
import {type TextInputInstance, type TextInputProps, View} from 'react-native';
import {HelperText, TextInput} from 'react-native-paper';

import type {Mask} from '../../core/texts/masks';
import {Colors} from '../../theme/Colors';
import {useTemaService} from '../../theme/useTemaService';
import {useMask} from './useMask';

type KitProps = ComponentProps<typeof TextInput>;

export interface CustomTextInputProps extends Omit<KitProps, 'render'> {
  /** Shown while `error` is set. */
  errorMessage?: string;
  /** Each one a line of its own under the field. */
  errors?: string[];
  /** Lays out what is typed or pasted, and sets the field's length: one of `core/texts/masks`. */
  mask?: Mask;
  /** Draws the inner input in place of the plain one: one with a mask, for instance. */
  render?: (input: TextInputProps & {ref?: Ref<TextInputInstance>}) => ReactNode;
}

/**
 * A text field with its errors under it. Where typing must not redraw the screen, give it `defaultValue` in place of
 * `value` and keep what `onChangeText` tells in a ref.
 */
export function CustomTextInput({
  error,
  errorMessage,
  errors = [],
  defaultValue = '',
  onChangeText,
  mask,
  render,
  ...props
}: CustomTextInputProps) {
  const {colors} = useTemaService();
  const [typed, setTyped] = useState(defaultValue);
  // The kit's label in the light scheme's `onSurfaceVariant` is too pale to be read.
  const label = colors.isDarkMode ? colors.onSurfaceVariant : Colors.doveGray;
  // The kit draws a disabled field without its outline on a dark screen.
  const disabledOnDark = props.disabled && props.mode === 'outlined' && colors.isDarkMode;
  // A screen that holds the value may begin with none, or go back to none.
  const field = useMask(mask, {
    value: 'value' in props ? (props.value ?? '') : typed,
    selection: props.selection,
    onChange: props.onChange,
    onChangeText: typedText => {
      // Keyboards put a blank behind an address that they suggest.
      const text = props.keyboardType === 'email-address' ? typedText.trim() : typedText;
      setTyped(text);
      onChangeText?.(text);
    },
  });
  const lines = error && errorMessage ? [errorMessage, ...errors] : errors;
  return (
    <View>
      <TextInput
        accessibilityLabel={typeof props.label === 'string' ? props.label : undefined}
        theme={{colors: {onSurfaceVariant: label}}}
        activeOutlineColor={colors.onSurface}
        activeUnderlineColor={colors.onSurface}
        {...(mask && {keyboardType: 'number-pad'})}
        {...(disabledOnDark && {outlineStyle: {borderColor: Colors.charcoal}})}
        {...props}
        // It would cut a pasted text before the mask has seen it.
        maxLength={mask ? undefined : props.maxLength}
        render={render as KitProps['render']}
        {...field}
        error={error || errors.length > 0}
      />
      {lines.map((line, position) => (
        <HelperText key={position} type="error" accessibilityLiveRegion="polite">
          {line}
        </HelperText>
      ))}
    </View>
  );
}
