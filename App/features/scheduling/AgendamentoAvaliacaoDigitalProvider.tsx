/*
 * Keeps the data of the digital exam bookings for the components below the provider. Loads and
 * setters all write through `mudar`, which merges a partial change into the data and stamps them
 * with the session number. Readers pass through `dadosDe`, which gives `VAZIO` if that session is
 * over, so no explicit clearing is needed when the student changes.
 */
import {createContext, type ReactNode, useCallback, useContext, useMemo, useState} from 'react';

import type {
  AgendamentoAvaliacaoDigital,
  AgendamentoCancelado,
  PoloAvaliacao,
} from '@/api/main/agendamentoTypes';
import {session} from '@/core/session/session';
import {type DadosDoAgendamento, type MudarDados, VAZIO} from './exams/dadosDoAgendamento';
import {type CargasDoAgendamento, useCargasDoAgendamento} from './exams/useCargasDoAgendamento';

interface Guardado {
  /** In another session `dados` may belong to another student, and are ignored. */
  sessao: number;
  dados: DadosDoAgendamento;
}

const dadosDe = ({sessao, dados}: Guardado) => (session.isCurrent(sessao) ? dados : VAZIO);

/**
 * The default serves a component without a provider: it reads `VAZIO` and its operations do
 * nothing.
 */
const AgendamentoAvaliacaoDigitalContext = createContext({
  guardado: {sessao: -1, dados: VAZIO} as Guardado,
  mudar: (() => undefined) as MudarDados,
  cargas: {
    fetch: () => undefined,
    refresh: () => undefined,
    refreshAtivos: async () => undefined,
  } as CargasDoAgendamento,
});

export function useAgendamentoAvaliacaoDigitalContext() {
  const {guardado, mudar, cargas} = useContext(AgendamentoAvaliacaoDigitalContext);
  const operacoes = useMemo(
    () => ({
      ...cargas,
      limpar: () => mudar(VAZIO),
      setPoloSelecionado: (poloSelecionado?: PoloAvaliacao) => mudar({poloSelecionado}),
      setAgendamentoSendoRealizado: (agendamentoSendoRealizado?: AgendamentoAvaliacaoDigital) =>
        mudar({agendamentoSendoRealizado}),
      setHistoricos: (historicos: AgendamentoCancelado[]) => mudar({historicos}),
    }),
    [cargas, mudar],
  );
  return {...dadosDe(guardado), ...operacoes};
}

export function AgendamentoAvaliacaoDigitalProvider({children}: {children: ReactNode}) {
  const [guardado, setGuardado] = useState<Guardado>({sessao: session.number(), dados: VAZIO});
  // The identity of `mudar` never changes, so the operations built on it aren't rebuilt on its
  // account.
  const mudar: MudarDados = useCallback(
    mudanca =>
      setGuardado(antes => {
        // Starts from the latest data, so two loads that end close together don't undo each other.
        // Data stored in session 3 are dropped when a change comes in session 4: it is merged into
        // `VAZIO` instead.
        const dados = dadosDe(antes);
        return {
          sessao: session.number(),
          dados: {...dados, ...(typeof mudanca === 'function' ? mudanca(dados) : mudanca)},
        };
      }),
    [],
  );
  const cargas = useCargasDoAgendamento(mudar);
  const value = useMemo(() => ({guardado, mudar, cargas}), [guardado, mudar, cargas]);
  return <AgendamentoAvaliacaoDigitalContext value={value}>{children}</AgendamentoAvaliacaoDigitalContext>;
}
