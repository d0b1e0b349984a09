import {useCallback, useEffect, useRef, useState} from 'react';

import type {
  AlternativaVestibular,
  QuestaoVestibular,
} from '../../../api/vestibular/VestibularDiagnosticoApi';
import {settle} from '../../../core/hooks/settle';
import {useCaptacaoService} from '../public/useCaptacaoService';

export type Alternativas = readonly AlternativaVestibular[] | 'BUSCANDO' | 'FALHOU';

/**
 * The alternatives of the question on the screen. Each question asks for its own when it is first shown, and again when
 * it comes back without any. A new attempt brings new questions, even where their ids are the old ones.
 */
export function useAlternativas(questao: QuestaoVestibular | undefined) {
  const {listarAlternativasVestibular} = useCaptacaoService();
  const [lidas, setLidas] = useState(new Map<QuestaoVestibular, Alternativas>());
  // Read where an answer or a press needs what holds by then.
  const atuais = useRef(lidas);

  const buscar = useCallback(
    async (daQuestao: QuestaoVestibular) => {
      const guardar = (alternativas: Alternativas) => {
        atuais.current = new Map(atuais.current).set(daQuestao, alternativas);
        setLidas(atuais.current);
      };
      const anterior = atuais.current.get(daQuestao);
      if (anterior && anterior !== 'FALHOU') return;
      guardar('BUSCANDO');
      const resposta = await settle(() => listarAlternativasVestibular(daQuestao.idQuestao));
      guardar(resposta.ok && resposta.data?.length ? resposta.data : 'FALHOU');
    },
    [listarAlternativasVestibular],
  );

  useEffect(() => {
    if (questao) void buscar(questao);
  }, [questao, buscar]);

  return {
    alternativas: (questao && lidas.get(questao)) ?? 'BUSCANDO',
    onRecarregarAlternativas: () => questao && void buscar(questao),
  };
}
