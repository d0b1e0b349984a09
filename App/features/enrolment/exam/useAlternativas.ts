import {useCallback, useEffect, useRef, useState} from 'react';

import type {AlternativaVestibular, QuestaoVestibular} from '@/api/vestibular/VestibularDiagnosticoApi';
import {settle} from '@/core/basics/settle';
import {useCaptacaoService} from '../public/useCaptacaoService';

export type Alternativas = readonly AlternativaVestibular[] | 'BUSCANDO' | 'FALHOU';

/**
 * Loads the alternatives of the visible question when it is first shown. If that failed, they are loaded again when
 * the question is shown again. They are remembered by the question object and not by its id, because the questions of
 * a new attempt can have the same ids.
 */
export function useAlternativas(questao: QuestaoVestibular | undefined) {
  const {listarAlternativasVestibular} = useCaptacaoService();
  const [lidas, setLidas] = useState(new Map<QuestaoVestibular, Alternativas>());
  // The same as `lidas`, but also up to date after an `await`.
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
