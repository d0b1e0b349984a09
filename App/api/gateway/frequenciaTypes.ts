import type {Codigo, Texto} from '../types';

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
  /** "OPEN" while students can register their attendance (unless `inativo` is true), otherwise "CLOSED". */
  status?: string;
  inativo?: boolean | null;
  frequencia?: Frequencia;
}

type Aula = 'aula1' | 'aula2' | 'aula3' | 'aula4' | 'aula5' | 'aula6' | 'aula7' | 'aula8';

/** If there is no class today, `message` or `error` is set. */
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

export interface EnvioFrequenciaEstagio {
  idEstagioFrequenciaAluno: Codigo | null;
  cdRa: string;
  nrContrato: Codigo;
  /** "ESTAGIO_OBRIGATORIO" or "ESTAGIO_REMUNERADO". */
  tipoEstagio: string;
  idTipoEstagio?: Codigo | null;
  token?: Texto;
  /** "ENDERECO_PADRAO" or "OUTRO_LUGAR". */
  tpLocalizacao?: Texto;
  distanciaMetros?: number | null;
  dsLatitude?: Codigo | null;
  dsLongitude?: Codigo | null;
  /** "HH:mm", like `hrFim`. */
  hrInicio?: Texto;
  hrFim?: Texto;
  horarioAlteradoPeloAluno?: boolean;
  dsAtividadesRealizadas?: Texto;
}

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

export interface EvolucaoEstagio {
  nrTotalHoras?: Codigo | null;
  nrHorasCumpridas?: Codigo | null;
  nrTotalRestante?: Codigo | null;
}

export interface RespostaFrequencia {
  message?: Texto;
}
