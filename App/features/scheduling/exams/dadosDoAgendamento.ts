import type {
  AgendamentoAvaliacaoDigital,
  AgendamentoCancelado,
  PoloAvaliacao,
} from '@/api/main/agendamentoTypes';

export interface DadosDoAgendamento {
  agendamentosAtivos: AgendamentoAvaliacaoDigital[];
  agendamentosEncerrados: AgendamentoAvaliacaoDigital[];
  agendamentosHistoricos: AgendamentoCancelado[];
  flFetchingEncerrados: boolean;
  flFetchingAtivos: boolean;
  flFetchingHistorico: boolean;
  /** Whether the latest load of each list has failed. The list then still holds the data of the load before. */
  flFalhouEncerrados: boolean;
  flFalhouAtivos: boolean;
  flFalhouHistorico: boolean;
  /** The study centre chosen for the exam that is being booked. */
  poloSelecionado?: PoloAvaliacao;
  /**
   * The exam that the student wants to book or change. It is cleared as soon as the screen opens on which the student
   * chooses a day for it.
   */
  agendamentoSendoRealizado?: AgendamentoAvaliacaoDigital;
  /** The cancellations of one exam, for the sheet that shows them. */
  historicos: AgendamentoCancelado[];
}

export const VAZIO: DadosDoAgendamento = {
  agendamentosAtivos: [],
  agendamentosEncerrados: [],
  agendamentosHistoricos: [],
  flFetchingEncerrados: false,
  flFetchingAtivos: false,
  flFetchingHistorico: false,
  flFalhouEncerrados: false,
  flFalhouAtivos: false,
  flFalhouHistorico: false,
  poloSelecionado: undefined,
  agendamentoSendoRealizado: undefined,
  historicos: [],
};

type Mudanca = (atual: DadosDoAgendamento) => Partial<DadosDoAgendamento>;
export type MudarDados = (mudanca: Partial<DadosDoAgendamento> | Mudanca) => void;
