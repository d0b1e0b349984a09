import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {callQueue} from '@/core/basics/callQueue';
import {useLoad} from '@/core/hooks/useLoad';
import {useSend} from '@/core/hooks/useSend';
import {useCaptacaoService} from '../public/useCaptacaoService';
import {provaEntregue} from './provaEntregue';

// Creates attempts one after the other. Otherwise, if the applicant left the exam and came back at once, late
// requests for the first attempt would delete the second one.
const umaPorVez = callQueue();

/**
 * Creates an attempt at the exam when the screen opens, and loads its questions. `preparar` discards the attempt and
 * creates a new one. If the applicant has already answered the whole exam, there are no questions, and the result is
 * loaded instead.
 */
export function useTentativa(inscricao: InscricaoCaptacao, lerResultado: () => Promise<boolean | undefined>) {
  const service = useCaptacaoService();
  const candidato = inscricao.cdCandidato;
  const concurso = inscricao.cdConcurso ?? '';
  const prova = useLoad(() =>
    umaPorVez(async () => {
      const entrega = await provaEntregue(inscricao);
      if (entrega.isAnotada()) {
        const flAprovado = await lerResultado();
        // The phone has noted that the applicant has answered the whole exam. If the server knows no finished exam,
        // `lerResultado` has deleted this note, and the applicant gets a new attempt.
        if (flAprovado !== undefined || entrega.isAnotada()) return {ok: true as const, data: []};
      }
      await service.removerProvaAnterior(candidato, concurso);
      await service.criarQuestionario({candidato, concurso});
      const lista = await service.listarQuestoesVestibular(candidato, concurso);
      return lista.ok && lista.data?.length ? lista : {ok: false as const};
    }),
  );
  // `useSend` ignores a second tap, which would discard the attempt that is about to be shown.
  const {send: preparar, flEnviando: flPreparando} = useSend(prova.fetch);
  return {prova, preparar, flPreparando};
}
