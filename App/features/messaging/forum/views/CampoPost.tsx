import {useEffect, useRef} from 'react';
import {StyleSheet, TextInput, type TextInputInstance} from 'react-native';

import {removeCaracteresASCII} from '@/core/texts/emoji';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {type FieldTextOptions, useFieldText} from '@/shared/fields/useFieldText';

interface Props extends FieldTextOptions {
  label?: string;
  placeholder: string;
  editable?: boolean;
  /** Also scrolls the field into view. */
  flFocar?: boolean;
  /** Removes what the server doesn't accept. The default removes emoji, in spite of its name. */
  limpar?: (dsTexto: string) => string;
}

/** Keeps the text in its own state, so that typing doesn't render the rest of the screen again. */
export function CampoPost({
  label,
  placeholder,
  editable,
  flFocar = false,
  limpar = removeCaracteresASCII,
  ...campo
}: Props) {
  const [dsTexto, digitar] = useFieldText(campo);
  const input = useRef<TextInputInstance>(null);
  useEffect(() => {
    if (flFocar) input.current?.focus();
  }, [flFocar]);
  return (
    <CustomTextInput
      ref={input}
      mode="outlined"
      multiline
      label={label}
      accessibilityLabel={label ?? placeholder}
      placeholder={placeholder}
      editable={editable}
      value={dsTexto}
      onChangeText={digitado => digitar(limpar(digitado))}
      render={input => <TextInput {...input} style={[input.style, styles.area]} />}
    />
  );
}

const styles = StyleSheet.create({
  // In a browser the field only grows with its text if `fieldSizing` is set.
  area: {minHeight: 54, maxHeight: 150, paddingTop: 14, paddingBottom: 14, ...{fieldSizing: 'content'}},
});
