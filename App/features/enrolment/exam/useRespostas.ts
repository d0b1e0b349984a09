import {useState, useSyncExternalStore} from 'react';

import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import type {Codigo} from '@/api/types';
import type {QuestaoVestibular} from '@/api/vestibular/VestibularDiagnosticoApi';
import {createValue} from '@/core/basics/createValue';
import {settle} from '@/core/basics/settle';
import {isDecided} from '@/core/http/isDecided';
import {useCaptacaoService} from '../public/useCaptacaoService';
import {useOperacaoDaInscricao} from '../useOperacaoDaInscricao';
import {provaEntregue} from './provaEntregue';
import type {Respostas} from './proximaQuestaoSemResposta';

interface Estado {
  respostas: Respostas;
  /** Only while they are being sent. */
  enviadas: Respostas;
  gravadas: Respostas;
}

const NENHUMA: Estado = {respostas: {}, enviadas: {}, gravadas: {}};

interface Acoes {
  aoGravar: (idQuestao: Codigo, gravadas: Respostas) => void;
  aoEntregar: () => Promise<void>;
}

export function useRespostas(
  inscricao: InscricaoCaptacao,
  questoes: readonly QuestaoVestibular[],
  {aoGravar, aoEntregar}: Acoes,
) {
  const {responderQuestao} = useCaptacaoService();
  const {once} = useOperacaoDaInscricao('vestibular', inscricao);
  const [valor, setValor] = useState(() => createValue(NENHUMA));
  const estado = useSyncExternalStore(valor.listen, valor.get);

  const isInteira = (respostas: Respostas) => questoes.every(({idQuestao}) => idQuestao in respostas);

  async function enviar(idQuestao: Codigo, idAlternativa: Codigo) {
    const entrega = await provaEntregue(inscricao);
    const {enviadas, gravadas: antes} = valor.get();
    if (isInteira({...antes, ...enviadas})) await entrega.anotar();
    const resposta = await responderQuestao(inscricao.cdCandidato, inscricao.cdConcurso ?? '', {
      idQuestao,
      idAlternativa,
    });
    if (!resposta.ok) return isDecided(resposta) ? entrega.esquecer() : undefined;
    const {gravadas: anteriores} = valor.get();
    const gravadas = {...anteriores, [idQuestao]: idAlternativa};
    valor.change({gravadas});
    // The exam was already complete, so the applicant has only changed an answer.
    if (isInteira(anteriores)) return undefined;
    return isInteira(gravadas) ? aoEntregar() : aoGravar(idQuestao, gravadas);
  }

  return {
    ...estado,
    escolher: (idQuestao: Codigo, idAlternativa: Codigo) => {
      // Otherwise the screen could show another alternative than the one that was sent.
      if (!(idQuestao in estado.enviadas))
        valor.change(({respostas}) => ({respostas: {...respostas, [idQuestao]: idAlternativa}}));
    },
    responder: async (idQuestao: Codigo) => {
      const {respostas, enviadas} = valor.get();
      if (!(idQuestao in respostas) || idQuestao in enviadas) return;
      valor.change({enviadas: {...enviadas, [idQuestao]: respostas[idQuestao]}});
      const envio = settle(async () => ({ok: true, data: await enviar(idQuestao, respostas[idQuestao])}));
      // While this runs, the timeline doesn't open the exam, because opening it could begin a new attempt.
      void once(() => envio);
      await envio;
      valor.change(({enviadas: {[idQuestao]: _, ...outras}}) => ({enviadas: outras}));
    },
    /** A new value, because answers that are still on their way belong to the previous attempt. */
    recomecar: () => setValor(() => createValue(NENHUMA)),
  };
}
