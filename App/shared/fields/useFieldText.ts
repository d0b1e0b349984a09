import {useState} from 'react';

import type {Draft} from '@/core/session/draftOf';
import {useRestoredDraft} from '@/core/session/useRestoredDraft';

export interface TypedText {
  dsTexto: string;
}

export interface FieldTextOptions {
  initialText?: string;
  onChange?: (dsTexto: string) => void;
  /**
   * Stores the typed text on the phone until it has been sent. If the field is empty when the form opens, it shows
   * the stored text.
   */
  draft?: Draft<TypedText>;
  /** Called when the phone has been searched for a stored draft. `hasText` tells whether there was one. */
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
    if (newText) draft?.save({dsTexto: newText});
    else draft?.forget();
  };

  useRestoredDraft(draft, typed => {
    if (typed && !dsTexto) change(typed.dsTexto);
    onRestored?.(typed !== null);
  });

  return [dsTexto, type] as const;
}
