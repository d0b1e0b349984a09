/*
 * Describes the rows and the one request body used by `notas.ts`. Fields that are required here
 * are mostly keys for a further call, such as subject, year and term, while the rest may be
 * missing or null. Key spelling follows the answers, so lower case, camel case and capitals occur
 * side by side.
 */
import type {Codigo, DataHora, Texto} from '../../types';

/**
 * Includes null, and most uses are optional as well, so test for a missing grade before
 * calculating. A grade of 0 is a real value and must not be caught by a plain truth test.
 */
type Nota = Codigo | null;

export interface BoletimEad {
  disciplina: string;
  nome?: Texto;
  ano: Codigo;
  semestre: Codigo;
  sit_detalhe?: Texto;
  sit_matricula?: Texto;
  nota_final?: Nota;
}

export interface DetalheBoletimEad {
  descricao?: Texto;
  conceito?: Nota;
}

type ColunaNota =
  | 'tut'
  | 'teo'
  | 'teo1'
  | 'teo2'
  | 'pra'
  | 'pra1'
  | 'pra2'
  | 'pra3'
  | 'pra4'
  | 'pra5'
  | 'pra6'
  | 'pra7'
  | 'pra8'
  | 'int'
  | 'int1'
  | 'int2'
  | 'bim1'
  | 'bim2'
  | 's1b1'
  | 's1b2'
  | 'bim3'
  | 'bim4'
  | 's2b3'
  | 's2b4'
  | 'mf';

/**
 * Each name in `ColunaNota` becomes an optional grade field, so a new column needs only a new name
 * in that union.
 */
export interface BoletimPresencial extends Partial<Record<ColunaNota, Nota>> {
  disciplina: string;
  nome?: Texto;
  /** 1 for a subject that is taught digitally, 0 for any other. */
  teluma?: number | null;
}

export interface DetalheBoletimTeluma {
  nome?: Texto;
  conceito?: Nota;
}

export interface DisciplinaHistorico {
  disciplina: string;
  nome?: Texto;
  ano: Codigo;
  semestre: Codigo;
  nota_final?: Nota;
  situacao_hist?: Texto;
  horas_aula?: Codigo | null;
}

export interface ItemAvaliativoHistorico {
  id: Codigo;
  descricao?: Texto;
  conceito?: Nota;
}

export interface DisciplinaMatriz {
  disciplina: string;
  nome?: Texto;
  serieIdeal?: Codigo | null;
}

export interface DisciplinaPendente {
  /** Only set if the student is already enrolled in the subject. */
  matricula?: Codigo | null;
  disciplina?: Texto;
  nome?: Texto;
  nmDisciplina?: Texto;
  cdShortname?: Texto;
  serie_ideal?: Codigo | null;
  ano?: Codigo | null;
  semestre?: Codigo | null;
}

/**
 * `nmAcao` decides which rows come back: "DETALHES" goes with `ResumoFrequenciaEad`, "ACESSO_TELA"
 * with `FrequenciaEad`. The compiler doesn't link the two, so the caller of `getFrequenciaEad` has
 * to name the right row type.
 */
export interface ConsultaFrequenciaEad {
  cdTela: 'CONCEITUAL' | 'AO_VIVO';
  nmAcao: 'ACESSO_TELA' | 'DETALHES';
  /**
   * Can be null but not left out, so a request without a subject has to say so.
   */
  cdShortname: string | null;
}

export interface FrequenciaEad {
  NR_ANO?: Codigo | null;
  NR_SEMESTRE?: Codigo | null;
  NM_DISCIPLINA?: Texto;
  QTDE_ASSISTIDO?: number | null;
  QTDE_AULA?: number | null;
  CD_SHORTNAME?: Texto;
}

export interface ResumoFrequenciaEad {
  DESCRICAO?: Texto;
  ORDEM?: Codigo | null;
  TIPO?: Texto;
  DATA_ACESSO?: DataHora | null;
}

/**
 * The four required fields together identify the class for `getFrequenciaPresencial`; the others
 * are for display or counting and may be missing.
 */
export interface FrequenciaPresencialDisciplina {
  NOME_DISCIPLINA?: Texto;
  ANO: Codigo;
  SEMESTRE: Codigo;
  TURMA: string;
  DISCIPLINA: string;
  AULAS_PREVISTAS?: number | null;
  AULAS_DADAS?: number | null;
  FALTAS?: number | null;
  NOME_DOCENTE?: Texto;
}

/** "F" in `AULA1`, `AULA2` and so on means that the student missed that class. */
export interface FrequenciaPresencialAula {
  BIMESTRE?: Codigo | null;
  DTF_FREQUENCIA?: Texto;
  CONTEUDO?: Texto;
  AULAS_DADAS?: number | null;
  PLANO_ENSINO?: {CONTEUDO?: Texto}[] | null;
  NOME_COMPL?: Texto;
  /**
   * The pattern needs a number right after "AULA": `AULA1` and `AULA12` match, but `AULAS_DADAS`
   * doesn't and so can stay a number. `undefined` is included because a row needn't have a given
   * column.
   */
  [aula: `AULA${number}`]: Texto | undefined;
}

export interface AtividadeComplementar {
  descricao?: Texto;
  data_inicio?: Texto;
  data_final?: Texto;
  ch?: Codigo | null;
  obs?: Texto;
}

export interface CertificadoPsicometrico {
  idCertificado: Codigo;
  dsDescricao?: Texto;
  dtInicio?: DataHora | null;
  dtFim?: DataHora | null;
  /** Only set for a certificate of professional competence. */
  dsGrupoSimulado?: Texto;
}
