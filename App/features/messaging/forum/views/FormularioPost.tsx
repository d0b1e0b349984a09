import {type ReactNode, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '../../../../shared/buttons/SharedButtonComponent';
import type {Campo} from '../../../../shared/fields/useTextoDoCampo';
import {useOcupado} from '../page/PaginaContext';
import {CampoPost} from './CampoPost';

interface Props extends Pick<Campo, 'inicial' | 'rascunho'> {
  placeholder: string;
  botao: string;
  /** The name of the operation that the button starts. */
  operacao: string;
  onEnviar: (dsTexto: string) => void;
  /** Shown between the field and the button. */
  children?: ReactNode;
}

/**
 * A text field with a button that sends the text. The text stays in the field until the parent component closes or
 * replaces the form.
 */
export function FormularioPost({
  placeholder,
  inicial = '',
  rascunho,
  botao,
  operacao,
  onEnviar,
  children,
}: Props) {
  const dsTexto = useRef(inicial);
  const flEnviando = useOcupado(operacao);
  return (
    <View style={styles.formulario}>
      <CampoPost
        placeholder={placeholder}
        inicial={inicial}
        rascunho={rascunho}
        editable={!flEnviando}
        onChange={texto => {
          dsTexto.current = texto;
        }}
      />
      {children}
      <SharedButtonComponent loading={flEnviando} onPress={() => onEnviar(dsTexto.current)}>
        {botao}
      </SharedButtonComponent>
    </View>
  );
}

const styles = StyleSheet.create({formulario: {gap: 8, paddingVertical: 8}});
