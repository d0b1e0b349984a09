import {type ComponentProps, type ReactNode, type Ref, useState} from 'react';
import {type TextInputInstance, type TextInputProps, View} from 'react-native';
import {HelperText, TextInput} from 'react-native-paper';

import type {Mask} from '@/core/texts/masks';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {useMask} from './useMask';

type KitProps = ComponentProps<typeof TextInput>;

export interface CustomTextInputProps extends Omit<KitProps, 'render'> {
  /** Shown below the field while `error` is true. */
  errorMessage?: string;
  /** Shown below the field, each on a line of its own. */
  errors?: string[];
  /** Formats what is typed or pasted, and limits its length. The masks are in `core/texts/masks`. */
  mask?: Mask;
  /** Renders the inner text input in place of the default one. */
  render?: (input: TextInputProps & {ref?: Ref<TextInputInstance>}) => ReactNode;
}

/**
 * A text field with its error messages below it. Usually the screen stores the text and passes it as `value`, so each
 * typed letter renders the whole screen. To avoid that, pass `defaultValue` instead, and store the text from
 * `onChangeText` in a ref.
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
  // The colour of the label. In the light appearance `onSurfaceVariant`, the component library's default, is too pale
  // to be read.
  const label = colors.isDarkMode ? colors.onSurfaceVariant : Colors.doveGray;
  // In the dark appearance the component library draws a disabled field without its outline. `outlineStyle` below
  // adds the outline.
  const disabledOnDark = props.disabled && props.mode === 'outlined' && colors.isDarkMode;
  // If the screen passes `value`, the field always shows that text, and nothing while `value` is undefined. Otherwise
  // it shows what the student has typed.
  const field = useMask(mask, {
    value: 'value' in props ? (props.value ?? '') : typed,
    selection: props.selection,
    onChange: props.onChange,
    onChangeText: typedText => {
      // Removes the space that some keyboards add after an e-mail address.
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
        // A field with a mask has no `maxLength`, because that would cut a pasted text before the mask has removed
        // superfluous characters.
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
