/*
 * A text field bound to one property of a form's record: each change is handed on under the
 * field's own name, and a missing or numeric value is shown as text.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomTextInput, type CustomTextInputProps} from '@/shared/fields/CustomTextInput';
import type {Campo} from './useRegistro';
import {texto} from './valores';

type Entrada = Pick<
  CustomTextInputProps,
  'mask' | 'maxLength' | 'keyboardType' | 'autoCapitalize' | 'placeholder' | 'disabled'
>;

/**
 * `onEscolher` is taken out here so that it isn't spread onto the input with the remaining props.
 */
export const CampoTexto = memo(function CampoTexto({
  nome,
  valor,
  rotulo,
  onMudar,
  onEscolher: _onEscolher,
  flFalta,
  situar,
  ...entrada
}: Campo & Entrada & {rotulo: string}) {
  return (
    <View ref={campo => situar?.(nome, campo)} style={styles.campo}>
      <CustomTextInput
        {...entrada}
        mode="outlined"
        label={rotulo}
        error={flFalta}
        value={texto(valor)}
        onChangeText={digitado => onMudar({[nome]: digitado})}
      />
    </View>
  );
});

const styles = StyleSheet.create({campo: {marginBottom: 10}});
