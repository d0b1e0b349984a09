import {StyleSheet, TextInput} from 'react-native';

import {CustomTextInput, type CustomTextInputProps} from './CustomTextInput';

interface Props extends Omit<CustomTextInputProps, 'render'> {
  /** The height of the area for typing. It has an effect only together with `multiline`. */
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
