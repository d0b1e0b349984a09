import {useEffect, useRef, useState} from 'react';
import type {TextInputChangeEvent, TextInputProps} from 'react-native';

import type {Mascara} from '../../core/texts/mascaras';
import {mascarar, mostrar} from './mascarar';

type Campo = Pick<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'selection'>;

/** The phone tells the caret with the change, the browser in the field itself. */
const cursorOf = ({nativeEvent: {selection, text}, target}: TextInputChangeEvent): number =>
  selection?.end ?? (target as {selectionEnd?: number} | null)?.selectionEnd ?? text.length;

/** The properties of a text input whose text goes through a mask; without one they are those given. */
export function useMascara(mascara: Mascara | undefined, campo: Campo & {value: string}): Campo {
  const typedAt = useRef(0);
  const [selection, setSelection] = useState<{start: number; end: number}>();
  // Once the input has taken it over, the caret is the student's again.
  useEffect(() => {
    const frame = requestAnimationFrame(() => setSelection(undefined));
    return () => cancelAnimationFrame(frame);
  }, [selection]);
  if (!mascara) return campo;

  const value = mostrar(mascara, campo.value);
  return {
    value,
    selection,
    onChange: event => {
      typedAt.current = cursorOf(event);
      campo.onChange?.(event);
    },
    onChangeText: text => {
      const {texto, cursor} = mascarar(mascara, value, {texto: text, cursor: typedAt.current});
      // At the end it stays by itself.
      if (cursor < texto.length) setSelection({start: cursor, end: cursor});
      campo.onChangeText?.(texto);
    },
  };
}
