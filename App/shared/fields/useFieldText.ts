/*
 * Holds a field's text and ties it to a draft: typing reaches the state, the caller and the draft,
 * while a restored text reaches only the first two.
 */
import {useState} from 'react';

import type {Draft} from '@/core/session/draftOf';
import {useRestoredDraft} from '@/core/session/useRestoredDraft';

export interface TypedText {
  dsTexto: string;
}

export interface FieldTextOptions {
  initialText?: string;
  onChange?: (dsTexto: string) => void;
  draft?: Draft<TypedText>;
  onRestored?: (hasText: boolean) => void;
}

export function useFieldText({initialText = '', onChange, draft, onRestored}: FieldTextOptions) {
  const [dsTexto, setText] = useState(initialText);

  const change = (newText: string) => {
    setText(newText);
    onChange?.(newText);
  };
  const type = (newText: string) => {
    change(newText);
    // An emptied field forgets its draft, so no empty text is kept.
    if (newText) draft?.save({dsTexto: newText});
    else draft?.forget();
  };

  useRestoredDraft(draft, typed => {
    // A restored text only fills an empty field and never replaces an initial text.
    if (typed && !dsTexto) change(typed.dsTexto);
    // True means that a draft was found, even if the field kept its own text.
    onRestored?.(typed !== null);
  });

  return [dsTexto, type] as const;
}
