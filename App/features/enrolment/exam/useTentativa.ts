import type {InscricaoCaptacao} from '../../../api/gateway/candidatoTypes';
import {useLoad} from '../../../core/hooks/useLoad';
import {useSend} from '../../../core/hooks/useSend';
import {callQueue} from '../../../core/platform/services/callQueue';
import {useCaptacaoService} from '../public/useCaptacaoService';
import {provaEntregue} from './provaEntregue';

// Whoever leaves and comes back at once would otherwise lose the new attempt to the late steps of the old one.
const umaPorVez = callQueue();

/**
 * The questions of an attempt, made when the screen opens; `preparar` discards it for a new one. There are none where the
 * exam is handed in already: then its result is read.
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
        // Where the service has no such exam, nobody is kept from a new one.
        if (flAprovado !== undefined || entrega.isAnotada()) return {ok: true as const, data: []};
      }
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
