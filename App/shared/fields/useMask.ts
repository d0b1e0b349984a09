import {useEffect, useRef, useState} from 'react';
import type {TextInputChangeEvent, TextInputProps} from 'react-native';

import type {Mask} from '../../core/texts/masks';
import {applyMask, showMasked} from './applyMask';

type Field = Pick<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'selection'>;

/** The phone tells the caret with the change, the browser in the field itself. */
const caretOf = ({nativeEvent: {selection, text}, target}: TextInputChangeEvent): number =>
  selection?.end ?? (target as {selectionEnd?: number} | null)?.selectionEnd ?? text.length;

/** The properties of a text input whose text goes through a mask; without one they are those given. */
export function useMask(mask: Mask | undefined, field: Field & {value: string}): Field {
  const typedAt = useRef(0);
  const [selection, setSelection] = useState<{start: number; end: number}>();
  // Once the input has taken it over, the caret is the student's again.
  useEffect(() => {
    const frame = requestAnimationFrame(() => setSelection(undefined));
    return () => cancelAnimationFrame(frame);
  }, [selection]);
  if (!mask) return field;

  const value = showMasked(mask, field.value);
  return {
    value,
    selection,
    onChange: event => {
      typedAt.current = caretOf(event);
      field.onChange?.(event);
    },
    onChangeText: text => {
      const {text: texto, caret} = applyMask(mask, value, {text, caret: typedAt.current});
      // At the end it stays by itself.
      if (caret < texto.length) setSelection({start: caret, end: caret});
      field.onChangeText?.(texto);
    },
  };
}
