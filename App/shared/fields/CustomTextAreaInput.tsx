/*
 * Gives the text input its own `render`, which keeps the styles it is handed and, for `multiline`,
 * adds vertical padding, alignment to the top and the given `height`.
 */
import {StyleSheet, TextInput} from 'react-native';

import {CustomTextInput, type CustomTextInputProps} from './CustomTextInput';

interface Props extends Omit<CustomTextInputProps, 'render'> {
  /** Has no effect without `multiline`. */
  height?: number;
}

export function CustomTextAreaInput({height, ...props}: Props) {
  return (
    <CustomTextInput
      {...props}
      render={input => (
        <TextInput {...input} style={[input.style, props.multiline && [styles.area, {height}]]} />
      )}
    />
  );
}

const styles = StyleSheet.create({area: {paddingTop: 8, paddingBottom: 8, textAlignVertical: 'top'}});
