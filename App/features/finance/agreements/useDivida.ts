import {useCallback, useRef, useState} from 'react';

import type {DadosRenegociacao} from '@/api/ead/acordoOnlineTypes';
import {isSame} from '@/core/basics/isSame';
import {captureSession} from '@/core/session/captureSession';
import type {LoadState} from '@/shared/screens/LoadState';
import {createRenegociacaoService} from '../renegotiation/createRenegociacaoService';

interface Estado {
  dados?: DadosRenegociacao;
  emCurso: number;
  /** The requests of the opening screen have ended. Until then a placeholder is shown. */
  flAberta: boolean;
  /** One of the requests that run at the same time has succeeded, so loading hasn't failed. */
  flTrouxe: boolean;
}

/** Several screens request the data when they open, and an older answer must not replace a newer one. */
export function useDivida() {
  const [estado, setEstado] = useState<Estado>({emCurso: 0, flAberta: false, flTrouxe: false});
  const pedidos = useRef({feitos: 0, mostrado: 0});

  const carregar = useCallback(async (flApp?: boolean): Promise<void> => {
    const numero = ++pedidos.current.feitos;
    const isCurrent = captureSession();
    setEstado(({emCurso, flTrouxe, ...antes}) => ({
      ...antes,
      emCurso: emCurso + 1,
      flTrouxe: emCurso > 0 && flTrouxe,
    }));
    const {ok, data} = await createRenegociacaoService(flApp).buscarDadosRenegociacao();
    if (!isCurrent()) return;
    const dados: DadosRenegociacao | undefined = ok ? (data ?? {}) : undefined;
    const flNova = dados !== undefined && numero > pedidos.current.mostrado;
    if (flNova) pedidos.current.mostrado = numero;
    setEstado(antes => ({
      dados: flNova ? dados : antes.dados,
      emCurso: antes.emCurso - 1,
      flAberta: antes.flAberta || antes.emCurso === 1,
      flTrouxe: antes.flTrouxe || ok,
    }));
  }, []);

  const reler = useCallback(async (flApp: boolean) => {
    const numero = ++pedidos.current.feitos;
    const isCurrent = captureSession();
    const {ok, data} = await createRenegociacaoService(flApp).buscarDadosRenegociacao();
    if (!ok || !isCurrent() || numero < pedidos.current.mostrado) return;
    pedidos.current.mostrado = numero;
    setEstado(antes => ({...antes, dados: isSame(data, antes.dados) ? antes.dados : (data ?? {})}));
  }, []);

  const fetch = useCallback(() => carregar(), [carregar]);
  const {dados, emCurso, flAberta, flTrouxe} = estado;
  const divida: LoadState<DadosRenegociacao> = {
    data: flAberta ? dados : undefined,
    flFetching: !flAberta || emCurso > 0,
    hasFailed: flAberta && emCurso === 0 && !flTrouxe,
    fetch,
  };
  return {divida, carregar, reler};
}
