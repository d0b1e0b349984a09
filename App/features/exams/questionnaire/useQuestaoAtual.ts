import {useRef, useState} from 'react';

import type {Questao} from '@/api/main/ensino/questionariosTypes';
import {isSameId} from '@/core/texts/isSameId';
import {numeroVizinho} from './ordemDasQuestoes';

type Posicao = Pick<Questao, 'idQuestao' | 'ordem'>;

/** Remembers which question is on the screen, and finds the previous and the next question. */
export function useQuestaoAtual(primeira: Posicao, questoes: readonly Questao[]) {
  const [atual, setAtual] = useState(primeira);
  /**
   * The number of the question that the arrows have reached. The numbers in the list may have gaps. If no question
   * has this number, the screen doesn't change, but the next tap on an arrow starts from this number.
   */
  const numero = useRef(Number(atual.ordem));

  return {
    atual,
    /** Undefined until the questions are loaded. */
    questao: questoes.find(({idQuestao}) => isSameId(idQuestao, atual.idQuestao)),
    mostrar: ({idQuestao, ordem}: Questao) => {
      numero.current = Number(ordem);
      setAtual({idQuestao, ordem});
    },
    /**
     * Finds the previous (-1) or the next question. The screen only changes to it when `mostrar` is called with it.
     */
    acharVizinha: (sentido: -1 | 1): Questao | undefined => {
      const proximo = numeroVizinho(numero.current, sentido, questoes.length);
      const vizinha = questoes.find(({ordem}) => Number(ordem) === proximo);
      if (!vizinha) numero.current = proximo;
      return vizinha;
    },
  };
}
