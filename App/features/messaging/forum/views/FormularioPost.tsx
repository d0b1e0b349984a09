import {type ReactNode, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import type {FieldTextOptions} from '@/shared/fields/useFieldText';
import {useOcupado} from '../page/PaginaContext';
import {CampoPost} from './CampoPost';

interface Props extends Pick<FieldTextOptions, 'initialText' | 'draft'> {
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
  initialText = '',
  draft,
  botao,
  operacao,
  onEnviar,
  children,
}: Props) {
  const dsTexto = useRef(initialText);
  const flEnviando = useOcupado(operacao);
  return (
    <View style={styles.formulario}>
      <CampoPost
        placeholder={placeholder}
        initialText={initialText}
        draft={draft}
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
