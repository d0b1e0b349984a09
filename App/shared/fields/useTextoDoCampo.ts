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
}

export function useTextoDoCampo({inicial = '', onChange, rascunho}: Campo) {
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
  });

  return [dsTexto, digitar] as const;
}
