/*
 * Loads the filed hours and two certificate lists through one shared queue, then folds the two
 * certificate loads into a single load state. Both results carry the same `fetch`, so a reload of
 * either part repeats the three requests.
 */
import {useState} from 'react';

import {avaApi} from '@/api/ava/AvaApi';
import type {AtividadeComplementar} from '@/api/main/lyceum/notasTypes';
import {mainApi} from '@/api/main/MainApi';
import {callQueue} from '@/core/basics/callQueue';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import type {LoadState} from '@/shared/screens/LoadState';
import {juntarCertificados} from './juntarCertificados';

export type Certificados = ReturnType<typeof juntarCertificados>;

export function useHorasProtocoladasState() {
  const {getListaAtividadeComplementar, getCertificadosPiscometrico} = mainApi();
  const {getCertificadosAtvCompl} = avaApi();
  // React calls `callQueue` once as the initial value, so the queue it returns stays the same
  // across renders.
  const [naFila] = useState(callQueue);

  const horas = useLoad(async (): Promise<LoadAnswer<AtividadeComplementar[]>> => {
    const answer = await naFila(getListaAtividadeComplementar);
    // An accepted answer without data becomes a failure, while an empty list is truthy and passes
    // as a result.
    return answer.ok && !answer.data ? {ok: false} : answer;
  });
  const atividades = useLoad(() => naFila(getCertificadosAtvCompl));
  const psicometricos = useLoad(() => naFila(getCertificadosPiscometrico));

  const fetch = () => Promise.all([horas.fetch(), atividades.fetch(), psicometricos.fetch()]);
  const flTemCertificado = Boolean(atividades.data?.length || psicometricos.data?.length);
  // Psychometric certificates that arrive first are held back until the activities have answered,
  // or an incomplete list would show.
  const flRespondido = Boolean(atividades.data) || !(atividades.flFetching || atividades.hasFailed);
  const certificados: LoadState<Certificados> = {
    data:
      flRespondido && flTemCertificado ? juntarCertificados(atividades.data, psicometricos.data) : undefined,
    flFetching: atividades.flFetching || psicometricos.flFetching,
    // `psicometricos` adds only a few certificates, so its failure counts only if there are no others.
    hasFailed: atividades.hasFailed || (psicometricos.hasFailed && !flTemCertificado),
    fetch,
  };
  return {horas: {...horas, fetch}, certificados};
}
