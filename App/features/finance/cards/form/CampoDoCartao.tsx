import {useEffect, useRef} from 'react';
import type {TextInputInstance} from 'react-native';

import {CustomTextInput, type CustomTextInputProps} from '../../../../shared/fields/CustomTextInput';
import type {CampoComErro, ErroDoFormulario} from './validarPagamento';

interface Props extends Omit<CustomTextInputProps, 'error' | 'errors'> {
  erro?: ErroDoFormulario;
  campo?: CampoComErro;
}

/** A field of the form. One that keeps the payment from going out comes into sight by itself. */
export function CampoDoCartao({erro, campo, errorMessage, ...props}: Props) {
  const input = useRef<TextInputInstance>(null);
  const mensagem = campo && erro?.[campo];
  useEffect(() => {
    if (mensagem) input.current?.focus();
    // Each try has a record of its own.
  }, [erro, mensagem]);
  return (
    <CustomTextInput
      ref={input as never}
      mode="outlined"
      {...props}
      error={Boolean(mensagem ?? errorMessage)}
      errorMessage={mensagem ?? errorMessage}
    />
  );
}
