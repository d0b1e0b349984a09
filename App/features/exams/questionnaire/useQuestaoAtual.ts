/*
 * Keeps which question is on the screen and finds its neighbour by number. The position is state,
 * while the number that the arrows count from is a ref, so the two can drift apart over a gap.
 */
import {useRef, useState} from 'react';

import type {Questao} from '@/api/main/ensino/questionariosTypes';
import {isSameId} from '@/core/texts/isSameId';
import {numeroVizinho} from './ordemDasQuestoes';

type Posicao = Pick<Questao, 'idQuestao' | 'ordem'>;

export function useQuestaoAtual(primeira: Posicao, questoes: readonly Questao[]) {
  const [atual, setAtual] = useState(primeira);
  /** If no question has the next number, the screen stays, but the next tap goes on from that number. */
  const numero = useRef(Number(atual.ordem));

  return {
    atual,
    questao: questoes.find(({idQuestao}) => isSameId(idQuestao, atual.idQuestao)),
    mostrar: ({idQuestao, ordem}: Questao) => {
      numero.current = Number(ordem);
      setAtual({idQuestao, ordem});
    },
    acharVizinha: (sentido: -1 | 1): Questao | undefined => {
      const proximo = numeroVizinho(numero.current, sentido, questoes.length);
      const vizinha = questoes.find(({ordem}) => Number(ordem) === proximo);
      // A neighbour that was found doesn't move the number; `mostrar` does that once the student
      // really goes there.
      if (!vizinha) numero.current = proximo;
      return vizinha;
    },
  };
}
