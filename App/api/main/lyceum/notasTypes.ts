import type {Codigo, DataHora, Texto} from '../../types';

/** A grade as the server words it. */
type Nota = Codigo | null;

/** One subject of the report card. */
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

/** One in-person subject with its grades. */
export interface BoletimPresencial extends Partial<Record<ColunaNota, Nota>> {
  disciplina: string;
  nome?: Texto;
  /** 0 a current subject, 1 a digital one. */
  teluma?: number | null;
}

export interface DetalheBoletimTeluma {
  nome?: Texto;
  conceito?: Nota;
}

/** A subject of the academic history. */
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

/** A subject still owed. */
export interface DisciplinaPendente {
  /** Present once the student is enrolled in it. */
  matricula?: Codigo | null;
  disciplina?: Texto;
  nome?: Texto;
  nmDisciplina?: Texto;
  cdShortname?: Texto;
  serie_ideal?: Codigo | null;
  ano?: Codigo | null;
  semestre?: Codigo | null;
}

export interface ConsultaFrequenciaEad {
  cdTela: 'CONCEITUAL' | 'AO_VIVO';
  nmAcao: 'ACESSO_TELA' | 'DETALHES';
  cdShortname: string | null;
}

/** Classes watched of one subject. */
export interface FrequenciaEad {
  NR_ANO?: Codigo | null;
  NR_SEMESTRE?: Codigo | null;
  NM_DISCIPLINA?: Texto;
  QTDE_ASSISTIDO?: number | null;
  QTDE_AULA?: number | null;
  CD_SHORTNAME?: Texto;
}

/** One access, in the details of a subject. */
export interface ResumoFrequenciaEad {
  DESCRICAO?: Texto;
  ORDEM?: Codigo | null;
  TIPO?: Texto;
  DATA_ACESSO?: DataHora | null;
}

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

/** A class day; "F" in `AULA1`, `AULA2`, … means absent from that class. */
export interface FrequenciaPresencialAula {
  BIMESTRE?: Codigo | null;
  DTF_FREQUENCIA?: Texto;
  CONTEUDO?: Texto;
  AULAS_DADAS?: number | null;
  PLANO_ENSINO?: {CONTEUDO?: Texto}[] | null;
  NOME_COMPL?: Texto;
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
  /** Filled for certificates of professional competence. */
  dsGrupoSimulado?: Texto;
}
