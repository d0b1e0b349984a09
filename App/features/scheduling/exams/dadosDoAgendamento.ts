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
  /** A list whose load has failed keeps its earlier data. */
  flFalhouEncerrados: boolean;
  flFalhouAtivos: boolean;
  flFalhouHistorico: boolean;
  poloSelecionado?: PoloAvaliacao;
  /** Set only until the screen with the exam's available days opens. */
  agendamentoSendoRealizado?: AgendamentoAvaliacaoDigital;
  /** The cancelled bookings of one exam, for the sheet that shows them. */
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
