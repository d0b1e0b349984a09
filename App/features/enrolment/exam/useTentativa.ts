import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {callQueue} from '@/core/basics/callQueue';
import {useLoad} from '@/core/hooks/useLoad';
import {useSend} from '@/core/hooks/useSend';
import {useCaptacaoService} from '../public/useCaptacaoService';
import {provaEntregue} from './provaEntregue';

// One after the other, because late requests for an attempt that was left would delete the next one.
const umaPorVez = callQueue();

/** Gives no questions if this phone may have handed in the exam: a new attempt would discard it. */
export function useTentativa(inscricao: InscricaoCaptacao, lerResultado: () => Promise<boolean | undefined>) {
  const service = useCaptacaoService();
  const candidato = inscricao.cdCandidato;
  const concurso = inscricao.cdConcurso ?? '';
  const prova = useLoad(() =>
    umaPorVez(async () => {
      const entrega = await provaEntregue(inscricao);
      if (entrega.isAnotada()) {
        const flAprovado = await lerResultado();
        // `lerResultado` deletes the note if the server knows no finished exam. A new attempt then begins.
        if (flAprovado !== undefined || entrega.isAnotada()) return {ok: true as const, data: []};
      }
      await service.removerProvaAnterior(candidato, concurso);
      await service.criarQuestionario({candidato, concurso});
      const lista = await service.listarQuestoesVestibular(candidato, concurso);
      return lista.ok && lista.data?.length ? lista : {ok: false as const};
    }),
  );
  // A second tap would discard the attempt that is about to be shown.
  const {send: preparar, flEnviando: flPreparando} = useSend(prova.fetch);
  return {prova, preparar, flPreparando};
}
