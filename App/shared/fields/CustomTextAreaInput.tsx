import type {Ref} from 'react';
import {StyleSheet, TextInput, type TextInputInstance} from 'react-native';

import {CustomTextInput, type CustomTextInputProps} from './CustomTextInput';

interface Props extends Omit<CustomTextInputProps, 'render'> {
  /** Height of the typing area; only with `multiline`. */
  height?: number;
}

export function CustomTextAreaInput({height, ...props}: Props) {
  return (
    <CustomTextInput
      {...props}
      render={({ref, ...input}) => (
        <TextInput
          {...input}
          ref={ref as Ref<TextInputInstance>}
          style={[input.style, props.multiline && [styles.area, {height}]]}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({area: {paddingTop: 8, paddingBottom: 8, textAlignVertical: 'top'}});
