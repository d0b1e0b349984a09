import {useCallback, useRef, useState} from 'react';

import type {DadosRenegociacao} from '@/api/ead/acordoOnlineTypes';
import {isSame} from '@/core/basics/isSame';
import {captureSession} from '@/core/session/captureSession';
import type {LoadState} from '@/shared/screens/LoadState';
import {createRenegociacaoService} from '../renegotiation/createRenegociacaoService';

interface Estado {
  dados?: DadosRenegociacao;
  emCurso: number;
  /**
   * Whether the requests that began when the first screen opened have all ended. Until then the screens show a
   * placeholder.
   */
  flAberta: boolean;
  /**
   * Whether any of the requests that run at the same time has succeeded. Loading counts as failed only if all of them
   * have failed.
   */
  flTrouxe: boolean;
}

/**
 * Loads what the student owes. Several screens request this data when they open, so requests can run at the same
 * time.
 *
 * 1. All screens show the same data, from whichever request succeeds. An answer to an earlier request never replaces
 *    the answer to a later one.
 * 2. Loading counts as failed only if all these requests have failed.
 * 3. `reler` loads the data in the background, without a placeholder or an error.
 *
 * `carregar` and `reler` tell the server that the request comes from the app if `flApp` is true, and otherwise that
 * it comes from the web page.
 */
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
