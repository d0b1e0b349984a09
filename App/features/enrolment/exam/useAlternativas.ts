import {useCallback, useEffect, useRef, useState} from 'react';

import type {AlternativaVestibular, QuestaoVestibular} from '@/api/vestibular/VestibularDiagnosticoApi';
import {settle} from '@/core/basics/settle';
import {useCaptacaoService} from '../public/useCaptacaoService';

type Alternativas = readonly AlternativaVestibular[] | 'BUSCANDO' | 'FALHOU';

export function useAlternativas(questao: QuestaoVestibular | undefined) {
  const {listarAlternativasVestibular} = useCaptacaoService();
  // Keyed by the question and not by its id, because the questions of a new attempt can have the same ids.
  const [lidas, setLidas] = useState(new Map<QuestaoVestibular, Alternativas>());
  // Unlike `lidas`, also up to date after an `await`.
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
