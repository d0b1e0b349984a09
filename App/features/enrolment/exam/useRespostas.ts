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
  /** The alternatives that the applicant has chosen on the screen. */
  respostas: Respostas;
  /** The answers that are being sent at the moment. */
  enviadas: Respostas;
  /** The answers that the server has saved. */
  gravadas: Respostas;
}

const NENHUMA: Estado = {respostas: {}, enviadas: {}, gravadas: {}};

interface Acoes {
  aoGravar: (idQuestao: Codigo, gravadas: Respostas) => void;
  /** Called when the server has an answer to every question. */
  aoEntregar: () => Promise<void>;
}

/** The answers of one attempt at the exam. Each answer is sent on its own, without waiting for the others. */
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
    // If the server already had an answer to every question, the applicant has only changed an answer. `aoEntregar`
    // was called before and isn't called again.
    if (isInteira(anteriores)) return undefined;
    return isInteira(gravadas) ? aoEntregar() : aoGravar(idQuestao, gravadas);
  }

  return {
    ...estado,
    escolher: (idQuestao: Codigo, idAlternativa: Codigo) => {
      // While the answer to this question is being sent, the applicant can't change it. The screen keeps showing the
      // alternative that was sent.
      if (!(idQuestao in estado.enviadas))
        valor.change(({respostas}) => ({respostas: {...respostas, [idQuestao]: idAlternativa}}));
    },
    responder: async (idQuestao: Codigo) => {
      const {respostas, enviadas} = valor.get();
      if (!(idQuestao in respostas) || idQuestao in enviadas) return;
      valor.change({enviadas: {...enviadas, [idQuestao]: respostas[idQuestao]}});
      const envio = settle(async () => ({ok: true, data: await enviar(idQuestao, respostas[idQuestao])}));
      // Registers the sending as a running operation. The screen from which the applicant opens the exam offers no
      // new attempt while this operation runs.
      void once(() => envio);
      await envio;
      valor.change(({enviadas: {[idQuestao]: _, ...outras}}) => ({enviadas: outras}));
    },
    /**
     * Removes all answers for a new attempt. Answers that are still being sent belong to the previous attempt and no
     * longer count.
     */
    recomecar: () => setValor(() => createValue(NENHUMA)),
  };
}
