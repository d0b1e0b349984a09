import type {Codigo, DataHora, Texto} from '../types';

interface ChaveAgendamento {
  idQuestionario: Codigo;
  cdDisciplina?: Texto;
  nrAno?: Codigo | null;
  nrSemestre?: Codigo | null;
}

interface OportunidadeAvaliacao {
  id: Codigo;
  /** Identifies the student's attempt and its booking. */
  idQuestionarioAluno?: Codigo | null;
  nmDisciplina?: Texto;
  dsSitDetalhe?: Texto;
  dsStatus?: Texto;
  dsTipoOportunidade?: Texto;
  /** From when to when the exam can be booked. */
  dhInicioSolicitacao?: DataHora | null;
  dhFimSolicitacao?: DataHora | null;
  dhInicioRealizacao?: DataHora | null;
  dhFimRealizacao?: DataHora | null;
  flPodeIniciar?: boolean | null;
  flPodeResponder?: boolean | null;
  flTempoExcedido?: boolean | null;
  /** The exam is taken online, because the study centre is being reorganized. */
  flTransicao?: boolean | null;
}

export interface AgendamentoAvaliacaoDigital extends OportunidadeAvaliacao, ChaveAgendamento {
  cdAluno?: Texto;
  flAgendado?: boolean | null;
  /** "yyyy-MM-dd". */
  dtAvaliacao?: Texto;
  hrInicial?: Texto;
  hrFinal?: Texto;
  nmPolo?: Texto;
  idPolo?: Codigo | null;
  idPoloAluno?: Codigo | null;
  flPodeAgendar?: boolean | null;
  flPodeCancelarAgendamento?: boolean | null;
  flLiberado?: boolean | null;
}

export interface AgendamentoCancelado extends ChaveAgendamento {
  dhInsert?: DataHora | null;
  /** "yyyy-MM-dd". */
  dtAvaliacao?: Texto;
  hrInicial?: Texto;
  hrFinal?: Texto;
  nmPolo?: Texto;
  dhCancelado?: DataHora | null;
}

export interface AgendamentoSimuladoEnade extends OportunidadeAvaliacao {
  nrAno?: Codigo | null;
  nrSemestre?: Codigo | null;
  /** Whether the student may see the exam with the right answers. */
  flCopiaProva?: boolean | null;
}

export interface PoloAvaliacao {
  idPolo: Codigo;
  nmPolo: string;
  idQuestionario: Codigo;
  flTransicao?: boolean | null;
}

export interface HorarioAvaliacao {
  idHorario: Codigo;
  /** "yyyy-MM-dd". */
  dtAvaliacao: string;
  hrInicial?: Texto;
  hrFinal?: Texto;
  nrVagasDisponiveis?: number | null;
  dsIndisponivel?: Texto;
  flPodeAgendar?: boolean | null;
  flPodeCancelarAgendamento?: boolean | null;
  idQuestionarioAluno?: Codigo | null;
}

export interface InsercaoAgendamentoAvaliacao {
  idQuestionario: Codigo;
  idPolo: Codigo;
  dtAvaliacao: string;
  idHorario: Codigo;
  dsDispositivo: 'APP';
}

export interface SolicitacaoProvaSub {
  idQuestionario: Codigo;
  cdAluno?: Texto;
  origem: 'NORVEL_APP';
}

export interface ServicoProvaSubstitutiva {
  idServico?: Codigo | null;
  /** "ingressante" or "prouni" if the exam is free of charge. */
  exemptionType?: Texto;
}

export interface DuvidaFrequente {
  id: Codigo;
  dsDuvida?: Texto;
  /** HTML. */
  dsResposta?: Texto;
}
