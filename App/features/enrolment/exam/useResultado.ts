/*
 * Asks the server for the result of an entrance exam and turns the answer into passed, not passed
 * or unknown. Unknown is returned as a failed load, so that nobody mistakes it for a fail. A clear
 * fail also drops the phone's note of a handed-in exam, which `useTentativa` reads before it
 * begins a new attempt.
 */
import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {expectNews} from '@/core/hooks/useReloadAfterSave';
import {useCaptacaoService} from '../public/useCaptacaoService';
import {ditoAoCandidato} from '../timeline/ditoAoCandidato';
import {useLeituraDoVestibular} from '../useOperacaoDaInscricao';
import {lerVeredito} from './lerVeredito';
import {provaEntregue} from './provaEntregue';

/** With these the server says that there is no finished exam. Other errors say nothing about the exam. */
const SEM_PROVA = [400, 404, 410, 422];

export function useResultado(inscricao: InscricaoCaptacao, aoSaber?: () => Promise<unknown>) {
  const {listarResultadoVestibular} = useCaptacaoService();
  const {once} = useLeituraDoVestibular(inscricao);
  const {cdCandidato, cdConcurso} = inscricao;
  return useLoad(
    async () => {
      const {ok, status, data} = await listarResultadoVestibular(cdCandidato, cdConcurso ?? '');
      const flAprovado = ok ? lerVeredito(data) : undefined;
      if (flAprovado) ditoAoCandidato.contar('vestibular', cdCandidato);
      // A 404 deletes the note. A 500, or a failure without a status, which counts as 0 here,
      // keeps it, because the exam may still have been handed in.
      if (flAprovado === false || (!ok && SEM_PROVA.includes(status ?? 0)))
        await (await provaEntregue(inscricao)).esquecer();
      void once(async () => aoSaber?.());
      expectNews();
      return flAprovado === undefined ? {ok: false} : {ok: true, data: flAprovado};
    },
    {manual: true},
  );
}
