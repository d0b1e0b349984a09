import {useState} from 'react';

import type {Rascunho} from '../../core/session/rascunhoDe';
import {useRetomada} from '../../core/session/useRetomada';

export interface TextoDigitado {
  dsTexto: string;
}

export interface Campo {
  inicial?: string;
  onChange?: (dsTexto: string) => void;
  /** Where the phone keeps the text until it is sent. A field that is empty begins with it. */
  rascunho?: Rascunho<TextoDigitado>;
  /** What is kept beside the text is found again with it, and dropped where there is no text. */
  onRetomada?: (flTexto: boolean) => void;
}

export function useTextoDoCampo({inicial = '', onChange, rascunho, onRetomada}: Campo) {
  const [dsTexto, setTexto] = useState(inicial);

  const mudar = (novo: string) => {
    setTexto(novo);
    onChange?.(novo);
  };
  const digitar = (novo: string) => {
    mudar(novo);
    if (novo) rascunho?.gravar({dsTexto: novo});
    else rascunho?.esquecer();
  };

  useRetomada(rascunho, digitado => {
    if (digitado && !dsTexto) mudar(digitado.dsTexto);
    onRetomada?.(digitado !== null);
  });

  return [dsTexto, digitar] as const;
}
