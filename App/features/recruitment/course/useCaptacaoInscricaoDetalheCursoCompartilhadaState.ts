import {useCallback, useRef, useState} from 'react';

import type {ModuloMatrizCurricular} from '@/api/gateway/captacaoTypes';
import {gatewayApi} from '@/api/gateway/GatewayApi';
import type {Codigo} from '@/api/types';
import {useLatest} from '@/core/hooks/useLatest';
import {carregarCurso, type DadosDoCurso} from './carregarCurso';

export const chaveDoCurso = (cdCurso: string, idPolo: Codigo) => `${cdCurso}/${idPolo}`;

interface Estado extends DadosDoCurso {
  /** Identifies the course and study centre whose data this state holds. Missing before the first load. */
  chave?: string;
  flFetching: boolean;
  flPossuiErro: boolean;
}

/**
 * Loads the data about a course at a study centre. Several screens use this hook, and each has its own data. If
 * several loads overlap, only the latest one counts.
 */
export function useCaptacaoInscricaoDetalheCursoCompartilhadaState() {
  const api = gatewayApi();
  const take = useLatest();
  const ultimaChave = useRef<string>(undefined);
  const [estado, setEstado] = useState<Estado>({flFetching: false, flPossuiErro: false});

  const buscarDados = useCallback(
    async (cdCurso: string, idPolo: Codigo): Promise<void> => {
      const isLatest = take();
      const chave = chaveDoCurso(cdCurso, idPolo);
      // Clears the data if another course is loaded. Otherwise the new course would be shown with the data of the one
      // before.
      const flOutro = chave !== ultimaChave.current;
      ultimaChave.current = chave;
      setEstado(antes => ({...(flOutro ? {} : antes), chave, flFetching: true, flPossuiErro: false}));

      const receber = (dados: Partial<Estado>) => {
        if (isLatest()) setEstado(antes => ({...antes, ...dados}));
      };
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
