import type {Codigo, DataHora, Texto} from '../types';

/** The fields that identify an exam. By them the app finds out to which exam a cancelled booking belongs. */
interface ChaveAgendamento {
  idQuestionario: Codigo;
  cdDisciplina?: Texto;
  nrAno?: Codigo | null;
  nrSemestre?: Codigo | null;
}

/** The fields that exams and mock exams have in common. */
interface OportunidadeAvaliacao {
  id: Codigo;
  /** Identifies the student's attempt at the exam, and also the booking. */
  idQuestionarioAluno?: Codigo | null;
  nmDisciplina?: Texto;
  dsSitDetalhe?: Texto;
  dsStatus?: Texto;
  dsTipoOportunidade?: Texto;
  /** The student can book the exam between the first two of these times, and take it between the last two. */
  dhInicioSolicitacao?: DataHora | null;
  dhFimSolicitacao?: DataHora | null;
  dhInicioRealizacao?: DataHora | null;
  dhFimRealizacao?: DataHora | null;
  flPodeIniciar?: boolean | null;
  flPodeResponder?: boolean | null;
  flTempoExcedido?: boolean | null;
  /**
   * True if the student takes this exam online instead of at the study centre, because the study centre is being
   * reorganized.
   */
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
  /** Whether the student may open the copy of the exam that shows the right answers. */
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
  /**
   * The reason why the student doesn't pay for the exam: "ingressante" (new student) or "prouni" (state scholarship).
   * Other values mean that the exam has to be paid.
   */
  exemptionType?: Texto;
}

export interface DuvidaFrequente {
  id: Codigo;
  dsDuvida?: Texto;
  /** The text is HTML. */
  dsResposta?: Texto;
}
