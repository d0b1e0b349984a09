import {createContext, type ReactNode, useContext, useMemo, useState} from 'react';

interface AgendamentoAvaliacaoDigital {
  id: number;
}
interface PoloAvaliacao {
  idPolo: number;
}
interface AgendamentoContextValue {
  /** The study centre chosen for the exam that is being booked. */
  poloSelecionado: PoloAvaliacao | undefined;
  setPoloSelecionado: (polo: PoloAvaliacao | undefined) => void;
  /** The exam whose booking is being made or changed. */
  agendamentoSendoRealizado: AgendamentoAvaliacaoDigital | undefined;
  setAgendamentoSendoRealizado: (agendamento: AgendamentoAvaliacaoDigital | undefined) => void;
  limpar: () => void;
}

const AgendamentoContext = createContext<Partial<AgendamentoContextValue>>({});

export const useAgendamentoAvaliacaoDigitalContext = () => useContext(AgendamentoContext);

/** Holds what the steps of a booking share. It loads no lists: the scheduling screens that need them don't exist yet. */
export function AgendamentoAvaliacaoDigitalProvider({children}: {children: ReactNode}) {
  const [poloSelecionado, setPoloSelecionado] = useState<PoloAvaliacao>();
  const [agendamentoSendoRealizado, setAgendamentoSendoRealizado] = useState<AgendamentoAvaliacaoDigital>();
  const value = useMemo(
    () => ({
      poloSelecionado,
      setPoloSelecionado,
      agendamentoSendoRealizado,
      setAgendamentoSendoRealizado,
      limpar: () => {
        setPoloSelecionado(undefined);
        setAgendamentoSendoRealizado(undefined);
      },
    }),
    [poloSelecionado, agendamentoSendoRealizado],
  );
  return <AgendamentoContext.Provider value={value}>{children}</AgendamentoContext.Provider>;
}
