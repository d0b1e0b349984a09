import type {
  AgendamentoAvaliacaoDigital,
  AgendamentoCancelado,
  PoloAvaliacao,
} from '../../../api/main/agendamentoTypes';

export interface DadosDoAgendamento {
  agendamentosAtivos: AgendamentoAvaliacaoDigital[];
  agendamentosEncerrados: AgendamentoAvaliacaoDigital[];
  agendamentosHistoricos: AgendamentoCancelado[];
  flFetchingEncerrados: boolean;
  flFetchingAtivos: boolean;
  flFetchingHistorico: boolean;
  /** The latest load failed; its list is still that of the load before. */
  flFalhouEncerrados: boolean;
  flFalhouAtivos: boolean;
  flFalhouHistorico: boolean;
  /** The study centre chosen for the exam that is being booked. */
  poloSelecionado?: PoloAvaliacao;
  /** The exam whose booking is being made or changed, until its days open. */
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
