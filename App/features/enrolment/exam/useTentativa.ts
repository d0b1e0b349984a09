import type {InscricaoCaptacao} from '../../../api/gateway/candidatoTypes';
import {useLoad} from '../../../core/hooks/useLoad';
import {useSend} from '../../../core/hooks/useSend';
import {callQueue} from '../../../core/platform/services/callQueue';
import {useCaptacaoService} from '../public/useCaptacaoService';

// Whoever leaves and comes back at once would otherwise lose the new attempt to the late steps of the old one.
const umaPorVez = callQueue();

/** The questions of an attempt, made when the screen opens; `preparar` discards it for a new one. */
export function useTentativa({cdCandidato: candidato, cdConcurso}: InscricaoCaptacao) {
  const service = useCaptacaoService();
  const concurso = cdConcurso ?? '';
  const prova = useLoad(() =>
    umaPorVez(async () => {
      await service.removerProvaAnterior(candidato, concurso);
      await service.criarQuestionario({candidato, concurso});
      const lista = await service.listarQuestoesVestibular(candidato, concurso);
      return lista.ok && lista.data?.length ? lista : {ok: false as const};
    }),
  );
  // The second of two taps would take the attempt away that is about to be shown.
  const {send: preparar, flEnviando: flPreparando} = useSend(prova.fetch);
  return {prova, preparar, flPreparando};
}
