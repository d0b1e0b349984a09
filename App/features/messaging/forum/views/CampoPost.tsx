import {useEffect, useRef} from 'react';
import {StyleSheet, TextInput, type TextInputInstance} from 'react-native';

import {removeCaracteresASCII} from '../../../../core/texts/emoji';
import {CustomTextInput} from '../../../../shared/fields/CustomTextInput';
import {type Campo, useTextoDoCampo} from '../../../../shared/fields/useTextoDoCampo';

interface Props extends Campo {
  label?: string;
  placeholder: string;
  editable?: boolean;
  /** It takes the focus, and so comes into sight, when it appears. */
  flFocar?: boolean;
  /** What the field takes out of the text as it is typed. */
  limpar?: (dsTexto: string) => string;
}

/** A field that grows with its text. It keeps the text itself, so that typing draws nothing else. */
export function CampoPost({
  label,
  placeholder,
  editable,
  flFocar = false,
  limpar = removeCaracteresASCII,
  ...campo
}: Props) {
  const [dsTexto, digitar] = useTextoDoCampo(campo);
  const input = useRef<TextInputInstance>(null);
  useEffect(() => {
    if (flFocar) input.current?.focus();
  }, [flFocar]);
  return (
    <CustomTextInput
      ref={input as never}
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
  // A browser sizes the field by its content only when told so.
  area: {minHeight: 54, maxHeight: 150, paddingTop: 14, paddingBottom: 14, ...{fieldSizing: 'content'}},
});
