/*
 * Keeps the student's marks apart from the loaded class and merges them on each render. The marks
 * remember which reading they were made on, and a different one sends them through `levarMarcas`.
 */
import {useState} from 'react';

import type {AulaDada} from '@/api/gateway/frequenciaTypes';
import {type AulaMarcada, levarMarcas} from './aulaMarcada';
import {marcar, type NumeroAula} from './presenca';

/**
 * Without `aula`, the reading succeeded but found no class.
 */
export interface Hoje {
  aula?: AulaDada;
}

/** The marks outlive a reload of the class, even after a failed registration. */
export function useMarcas(hoje: Hoje | undefined) {
  const [marcas, setMarcas] = useState<{hoje?: Hoje; marcada: AulaMarcada}>();
  const naLeitura = (aula: AulaDada): AulaMarcada => {
    if (!marcas) return {dita: aula, aula};
    // Compared by identity, so a reload counts as new even if its content is equal.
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
        // Works on the latest state, as the student may have picked another class during the
        // sending.
        if (!antes || antes.marcada.aula.idAula !== enviada.idAula) return antes;
        return {...antes, marcada: {...antes.marcada, dita: enviada}};
      }),
    esquecer: () => setMarcas(undefined),
  };
}
