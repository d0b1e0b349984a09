import {type ComponentProps, type ReactNode, type Ref, useState} from 'react';
import {type TextInputInstance, type TextInputProps, View} from 'react-native';
import {HelperText, TextInput} from 'react-native-paper';

import type {Mask} from '@/core/texts/masks';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {useMask} from './useMask';

type KitProps = ComponentProps<typeof TextInput>;

export interface CustomTextInputProps extends Omit<KitProps, 'render'> {
  /** Shown only while `error` is true. */
  errorMessage?: string;
  errors?: string[];
  mask?: Mask;
  render?: (input: TextInputProps & {ref?: Ref<TextInputInstance>}) => ReactNode;
}

/** With `value` each typed letter renders the whole screen; with `defaultValue` and a ref it doesn't. */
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
  // In the light appearance the component library's `onSurfaceVariant` is too pale to be read.
  const label = colors.isDarkMode ? colors.onSurfaceVariant : Colors.doveGray;
  // In the dark appearance the component library draws a disabled field without its outline.
  const disabledOnDark = props.disabled && props.mode === 'outlined' && colors.isDarkMode;
  // A `value` that is given but undefined shows an empty field.
  const field = useMask(mask, {
    value: 'value' in props ? (props.value ?? '') : typed,
    selection: props.selection,
    onChange: props.onChange,
    onChangeText: typedText => {
      // Some keyboards add a space after an e-mail address.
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
        // It would cut a pasted text before the mask has removed superfluous characters.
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
