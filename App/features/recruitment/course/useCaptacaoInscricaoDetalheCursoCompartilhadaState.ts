/*
 * Keeps the state of the course being loaded and protects it from overlapping loads. buscarDados
 * marks the start, merges each part that carregarCurso delivers and records the outcome at the
 * end.
 */
import {useCallback, useRef, useState} from 'react';

import type {ModuloMatrizCurricular} from '@/api/gateway/captacaoTypes';
import {gatewayApi} from '@/api/gateway/GatewayApi';
import type {Codigo} from '@/api/types';
import {useLatest} from '@/core/hooks/useLatest';
import {carregarCurso, type DadosDoCurso} from './carregarCurso';

/**
 * The course alone isn't enough, since offer and price depend on the study centre: EGRAD_ADM at
 * MGA gives "EGRAD_ADM/MGA".
 */
export const chaveDoCurso = (cdCurso: string, idPolo: Codigo) => `${cdCurso}/${idPolo}`;

interface Estado extends DadosDoCurso {
  chave?: string;
  flFetching: boolean;
  flPossuiErro: boolean;
}

export function useCaptacaoInscricaoDetalheCursoCompartilhadaState() {
  const api = gatewayApi();
  const take = useLatest();
  // A ref, so that a second call can compare with the first even before a render.
  const ultimaChave = useRef<string>(undefined);
  const [estado, setEstado] = useState<Estado>({flFetching: false, flPossuiErro: false});

  const buscarDados = useCallback(
    async (cdCurso: string, idPolo: Codigo): Promise<void> => {
      const isLatest = take();
      const chave = chaveDoCurso(cdCurso, idPolo);
      // Otherwise the new course would be shown with the data of the one before.
      const flOutro = chave !== ultimaChave.current;
      ultimaChave.current = chave;
      // Reloading the same course keeps its data in place meanwhile.
      setEstado(antes => ({...(flOutro ? {} : antes), chave, flFetching: true, flPossuiErro: false}));

      // Parts of an overtaken load are dropped here, including its final flags.
      const receber = (dados: Partial<Estado>) => {
        if (isLatest()) setEstado(antes => ({...antes, ...dados}));
      };
      // A thrown error ends like a failed load, so flFetching can't stay true.
      const flCarregado = await carregarCurso(api, cdCurso, idPolo, receber).catch(() => false);
      receber({flFetching: false, flPossuiErro: !flCarregado});
    },
    [api, take],
  );

  const setDadosMatrizCurricular = useCallback(
    (dadosMatrizCurricular?: ModuloMatrizCurricular[]) =>
      setEstado(antes => ({...antes, dadosMatrizCurricular})),
    [],
  );

  return {...estado, buscarDados, setDadosMatrizCurricular};
}
