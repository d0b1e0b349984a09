import {useCallback, useRef, useState} from 'react';

import type {DadosRenegociacao} from '../../../api/ead/acordoOnlineTypes';
import {isSame} from '../../../core/http/isSame';
import {naSessao} from '../../../core/session/naSessao';
import type {Carga} from '../../../shared/screens/Carga';
import {createRenegociacaoService} from '../renegotiation/createRenegociacaoService';

interface Estado {
  dados?: DadosRenegociacao;
  emCurso: number;
  /** The loads with which the flow opened have ended. */
  flAberta: boolean;
  /** One of the loads that ran together has brought data. */
  flTrouxe: boolean;
}

/**
 * What the student owes. Several screens ask for it as they open, some under another name of the app: an answer of
 * either serves all of them, the one asked for last above all. It has failed only when none has come. `reler` asks
 * unseen.
 */
export function useDivida() {
  const [estado, setEstado] = useState<Estado>({emCurso: 0, flAberta: false, flTrouxe: false});
  const pedidos = useRef({feitos: 0, mostrado: 0});

  const carregar = useCallback(async (flApp?: boolean): Promise<void> => {
    const numero = ++pedidos.current.feitos;
    const isCurrent = naSessao();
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
    const isCurrent = naSessao();
    const {ok, data} = await createRenegociacaoService(flApp).buscarDadosRenegociacao();
    if (!ok || !isCurrent() || numero < pedidos.current.mostrado) return;
    pedidos.current.mostrado = numero;
    setEstado(antes => ({...antes, dados: isSame(data, antes.dados) ? antes.dados : (data ?? {})}));
  }, []);

  const fetch = useCallback(() => carregar(), [carregar]);
  const {dados, emCurso, flAberta, flTrouxe} = estado;
  const divida: Carga<DadosRenegociacao> = {
    data: flAberta ? dados : undefined,
    flFetching: !flAberta || emCurso > 0,
    flFalhou: flAberta && emCurso === 0 && !flTrouxe,
    fetch,
  };
  return {divida, carregar, reler};
}
