import type {Codigo, DataHora, Texto} from '../types';

/** What ties a cancelled booking to its exam. */
interface ChaveAgendamento {
  idQuestionario: Codigo;
  cdDisciplina?: Texto;
  nrAno?: Codigo | null;
  nrSemestre?: Codigo | null;
}

/** What an exam and a mock exam have in common. */
interface OportunidadeAvaliacao {
  id: Codigo;
  /** The student's attempt and booking. */
  idQuestionarioAluno?: Codigo | null;
  nmDisciplina?: Texto;
  dsSitDetalhe?: Texto;
  dsStatus?: Texto;
  dsTipoOportunidade?: Texto;
  /** When it may be booked, and when it may be taken. */
  dhInicioSolicitacao?: DataHora | null;
  dhFimSolicitacao?: DataHora | null;
  dhInicioRealizacao?: DataHora | null;
  dhFimRealizacao?: DataHora | null;
  flPodeIniciar?: boolean | null;
  flPodeResponder?: boolean | null;
  flTempoExcedido?: boolean | null;
  /** Taken online: the study centre is in transition. */
  flTransicao?: boolean | null;
}

/** One exam of one subject, booked or not. */
export interface AgendamentoAvaliacaoDigital extends OportunidadeAvaliacao, ChaveAgendamento {
  cdAluno?: Texto;
  flAgendado?: boolean | null;
  /** "yyyy-MM-dd". */
  dtAvaliacao?: Texto;
  hrInicial?: Texto;
  hrFinal?: Texto;
  nmPolo?: Texto;
  idPolo?: Codigo | null;
  /** The student's own study centre. */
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
  /** The answer key may be shown. */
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
  /** "ingressante" and "prouni" pay nothing. */
  exemptionType?: Texto;
}

export interface DuvidaFrequente {
  id: Codigo;
  dsDuvida?: Texto;
  /** HTML. */
  dsResposta?: Texto;
}
