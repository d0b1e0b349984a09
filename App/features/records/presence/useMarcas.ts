import {useState} from 'react';

import type {AulaDada} from '@/api/gateway/frequenciaTypes';
import {type AulaMarcada, levarMarcas} from './aulaMarcada';
import {marcar, type NumeroAula} from './presenca';

/** Today's class of a subject. `aula` is missing if there is none. */
export interface Hoje {
  aula?: AulaDada;
}

/**
 * Remembers for which parts of today's class the student has marked themselves as present. The marks stay when the
 * class is loaded again, until the student has read the result of the registration. After that, the screen shows what
 * the attendance service has saved.
 */
export function useMarcas(hoje: Hoje | undefined) {
  const [marcas, setMarcas] = useState<{hoje?: Hoje; marcada: AulaMarcada}>();
  const naLeitura = (aula: AulaDada): AulaMarcada => {
    if (!marcas) return {dita: aula, aula};
    return marcas.hoje === hoje ? marcas.marcada : levarMarcas(marcas.marcada, aula);
  };
  const marcada = hoje?.aula && naLeitura(hoje.aula);

  return {
    marcada,
    onMarcar: (numero: NumeroAula) => {
      if (marcada) setMarcas({hoje, marcada: {...marcada, aula: marcar(marcada.aula, numero)}});
    },
    aoContar: (enviada: AulaDada) =>
      setMarcas(antes => {
        if (!antes || antes.marcada.aula.idAula !== enviada.idAula) return antes;
        return {...antes, marcada: {...antes.marcada, dita: enviada}};
      }),
    esquecer: () => setMarcas(undefined),
  };
}
