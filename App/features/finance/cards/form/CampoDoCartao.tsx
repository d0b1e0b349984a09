import {useEffect, useRef} from 'react';
import type {TextInputInstance} from 'react-native';

import {CustomTextInput, type CustomTextInputProps} from '@/shared/fields/CustomTextInput';
import type {CampoComErro, ErroDoFormulario} from './validarPagamento';

interface Props extends Omit<CustomTextInputProps, 'error' | 'errors'> {
  erro?: ErroDoFormulario;
  campo?: CampoComErro;
}

/** An invalid field takes the focus and so scrolls into view. */
export function CampoDoCartao({erro, campo, errorMessage, ...props}: Props) {
  const input = useRef<TextInputInstance>(null);
  const mensagem = campo && erro?.[campo];
  useEffect(() => {
    if (mensagem) input.current?.focus();
    // `erro` is new at each attempt, so the field takes the focus again even if its message is the same.
  }, [erro, mensagem]);
  return (
    <CustomTextInput
      ref={input}
      mode="outlined"
      {...props}
      error={Boolean(mensagem ?? errorMessage)}
      errorMessage={mensagem ?? errorMessage}
    />
  );
}
