/*
 * Loads the types, bookings and classes one after the other and keeps what is there if a request
 * fails. A failure is reported through `hasFailed` next to the data, not as a failed load.
 */
import {useLayoutEffect, useRef} from 'react';

import type {PortalTurma, PortalTurmaInscricao} from '@/api/main/lyceum/ambientacaoPresencial';
import {useLoad} from '@/core/hooks/useLoad';
import {useAmbientacaoPresencialService} from './useAmbientacaoPresencialService';

interface Dados {
  tiposAgendamentos?: string[];
  agendamentos?: PortalTurmaInscricao[];
  turmas?: PortalTurma[];
}

export function useDadosDaAmbientacao() {
  const {buscarTiposAgendamentos, buscarAgendamentos, buscarTurmas} = useAmbientacaoPresencialService();
  const antes = useRef<Dados>({});

  const carga = useLoad(async () => {
    const dados = {...antes.current};
    // Holds the same object that is filled below, so it also carries lists loaded before the
    // failure. If the types arrive and the bookings fail, the result has new types with the
    // earlier bookings and classes.
    const semTudo = {ok: true, data: {dados, hasFailed: true}, isMakeshift: true} as const;
    const tipos = await buscarTiposAgendamentos();
    if (!tipos.ok) return semTudo;
    dados.tiposAgendamentos = tipos.data ?? [];
    const agendamentos = await buscarAgendamentos();
    if (!agendamentos.ok) return semTudo;
    dados.agendamentos = agendamentos.data ?? [];
    const turmas = await buscarTurmas();
    if (!turmas.ok) return semTudo;
    dados.turmas = turmas.data ?? [];
    return {ok: true, data: {dados, hasFailed: false}};
  });
  const {dados = {}, hasFailed = false} = carga.data ?? {};
  useLayoutEffect(() => {
    antes.current = dados;
  });

  return {...carga, data: dados, hasFailed: hasFailed && !carga.flFetching};
}
