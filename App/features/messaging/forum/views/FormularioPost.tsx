/*
 * Pairs a text field with a send button for writing or editing a post. Each change in the field
 * lands in a ref, and a press hands the ref's value to `onEnviar`. The parent then does the
 * sending under the name given in `operacao`, which locks the field and shows the button as
 * loading.
 */
import {type ReactNode, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {useOperation} from '@/core/hooks/operations';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import type {FieldTextOptions} from '@/shared/fields/useFieldText';
import {CampoPost} from './CampoPost';

interface Props extends Pick<FieldTextOptions, 'initialText' | 'draft'> {
  placeholder: string;
  botao: string;
  operacao: string;
  onEnviar: (dsTexto: string) => void;
  children?: ReactNode;
}

/** The text stays until the parent component closes or replaces the form. */
export function FormularioPost({
  placeholder,
  initialText = '',
  draft,
  botao,
  operacao,
  onEnviar,
  children,
}: Props) {
  // Starts from `initialText` so that a press without any typing in an edit sends the existing
  // text rather than an empty one. A ref is enough, since nothing drawn here depends on the text.
  const dsTexto = useRef(initialText);
  const {isRunning: flEnviando} = useOperation(operacao);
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
