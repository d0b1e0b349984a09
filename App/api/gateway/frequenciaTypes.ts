import type {Codigo, Texto} from '../types';

/** A subject for which the student can register attendance at the moment. */
export interface DisciplinaMomentosAbertos {
  cdTurma: string;
  nmDisciplina?: Texto;
  cdDisciplina: string;
  ano: Codigo;
  semestre: Codigo;
  cdShortName?: Texto;
}

export interface ConsultaAulaDada {
  ano: Codigo;
  disciplina: string;
  turma: string;
  semestre: Codigo;
  /** "yyyy-MM-dd". */
  dataAula: string;
  aluno: string;
}

export type Frequencia = 'PRESENTE' | 'SEM_FREQUENCIA' | 'AUSENTE';

export interface MomentoAula {
  /** "OPEN" while students can register their attendance for this part of the class, otherwise "CLOSED". */
  status?: string;
  inativo?: boolean | null;
  frequencia?: Frequencia;
}

type Aula = 'aula1' | 'aula2' | 'aula3' | 'aula4' | 'aula5' | 'aula6' | 'aula7' | 'aula8';

/**
 * Today's class. Its parts `aula1` to `aula8` each have an attendance of their own. If there is no class today,
 * `message` or `error` is set.
 */
export interface AulaDada extends Partial<Record<Aula, MomentoAula | null>> {
  idAula?: Codigo;
  qtdAulas?: number;
  message?: Texto;
  error?: unknown;
}

export interface RegistroFrequenciaAluno extends Partial<Record<Aula, Frequencia>> {
  aluno: string;
  docente: 0;
  idAulaData?: Codigo;
  latitude: number | '';
  longitude: number | '';
  /** The code that the teacher tells the students in class. */
  token: string;
}

/** What an intern sends to start, correct or close one day of an internship. */
export interface EnvioFrequenciaEstagio {
  idEstagioFrequenciaAluno: Codigo | null;
  cdRa: string;
  nrContrato: Codigo;
  /** "ESTAGIO_OBRIGATORIO" for a mandatory internship, "ESTAGIO_REMUNERADO" for a paid one. */
  tipoEstagio: string;
  idTipoEstagio?: Codigo | null;
  token?: Texto;
  /** "ENDERECO_PADRAO" if the intern works at the usual address, "OUTRO_LUGAR" for any other place. */
  tpLocalizacao?: Texto;
  distanciaMetros?: number | null;
  dsLatitude?: Codigo | null;
  dsLongitude?: Codigo | null;
  /** Start and end of the day, as "HH:mm". */
  hrInicio?: Texto;
  hrFim?: Texto;
  horarioAlteradoPeloAluno?: boolean;
  dsAtividadesRealizadas?: Texto;
}

/** One day of an internship. */
export interface FrequenciaEstagio {
  idEstagioFrequenciaAluno: Codigo;
  tpLocalizacao?: Texto;
  distanciaMetros?: number | null;
  lat?: Codigo | null;
  lon?: Codigo | null;
  hrInicio?: Texto;
  hrFim?: Texto;
  dsAtividade?: Texto;
  /** "dd/MM/yyyy HH:mm". */
  dtFrequencia?: Texto;
  finalizado?: boolean | null;
  /** "aprovado", "análise" or "ausente", in upper or lower case. */
  dsStatus?: Texto;
  nmPreceptor?: Texto;
  flTemHistoricoAlteracoes?: boolean | null;
  cdToken?: Texto;
}

/** How many hours an internship has, and how many of them are done. */
export interface EvolucaoEstagio {
  nrTotalHoras?: Codigo | null;
  nrHorasCumpridas?: Codigo | null;
  nrTotalRestante?: Codigo | null;
}

export interface RespostaFrequencia {
  message?: Texto;
}
