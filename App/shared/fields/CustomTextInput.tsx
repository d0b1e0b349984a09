import type {ComponentProps} from 'react';
import {View} from 'react-native';
import {HelperText, TextInput} from 'react-native-paper';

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
export function CustomTextInput({error, errorMessage, errors = [], ...props}: CustomTextInputProps) {
  const {colors} = useTemaService();
  const lines = error && errorMessage ? [errorMessage, ...errors] : errors;
  return (
    <View>
      <TextInput
        activeOutlineColor={colors.onSurface}
        activeUnderlineColor={colors.onSurface}
        {...props}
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
