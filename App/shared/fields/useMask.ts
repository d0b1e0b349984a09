import {useEffect, useRef, useState} from 'react';
import type {TextInputChangeEvent, TextInputProps} from 'react-native';

import type {Mask} from '@/core/texts/masks';
import {applyMask, showMasked} from './applyMask';

type Field = Pick<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'selection'>;

/** On a phone the event tells the position, in the browser the text field does. */
const caretOf = ({nativeEvent: {selection, text}, target}: TextInputChangeEvent): number =>
  selection?.end ?? (target as {selectionEnd?: number} | null)?.selectionEnd ?? text.length;

export function useMask(mask: Mask | undefined, field: Field & {value: string}): Field {
  const typedAt = useRef(0);
  const [selection, setSelection] = useState<{start: number; end: number}>();
  // Removed after one frame, because the student couldn't move the caret otherwise.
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
      // At the end of the text the input places the caret by itself.
      if (caret < texto.length) setSelection({start: caret, end: caret});
      field.onChangeText?.(texto);
    },
  };
}
