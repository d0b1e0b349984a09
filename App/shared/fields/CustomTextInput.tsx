import {type ComponentProps, useState} from 'react';
import {View} from 'react-native';
import {HelperText, TextInput} from 'react-native-paper';

import {Colors} from '../../theme/Colors';
import {useTemaService} from '../../theme/useTemaService';

export interface CustomTextInputProps extends ComponentProps<typeof TextInput> {
  /** Shown while `error` is set. */
  errorMessage?: string;
  /** Each one a line of its own under the field. */
  errors?: string[];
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
  ...props
}: CustomTextInputProps) {
  const {colors} = useTemaService();
  const [typed, setTyped] = useState(defaultValue);
  // The kit's label in the light scheme's `onSurfaceVariant` is too pale to be read.
  const label = colors.isDarkMode ? colors.onSurfaceVariant : Colors.doveGray;
  const lines = error && errorMessage ? [errorMessage, ...errors] : errors;
  return (
    <View>
      <TextInput
        accessibilityLabel={typeof props.label === 'string' ? props.label : undefined}
        theme={{colors: {onSurfaceVariant: label}}}
        activeOutlineColor={colors.onSurface}
        activeUnderlineColor={colors.onSurface}
        {...props}
        // A screen that holds the value may begin with none, or go back to none.
        value={'value' in props ? (props.value ?? '') : typed}
        onChangeText={text => {
          setTyped(text);
          onChangeText?.(text);
        }}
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
