import {StyleSheet, TextInput} from 'react-native';

import {CustomTextInput, type CustomTextInputProps} from './CustomTextInput';

interface Props extends Omit<CustomTextInputProps, 'render'> {
  /** Height of the typing area; only with `multiline`. */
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
