import type {Codigo, DataHora, Texto} from '../../types';

/** The student's progress in the course. A missing number counts as 0. */
export interface AndamentoCurso {
  disciplinas?: {
    /** How much of the workload is done, in per cent. */
    percent?: number | null;
    cursadas?: number | null;
    total?: number | null;
    /** Hours of extension activities (`extensão`): work outside the university that the degree requires. */
    cursadasExtensao?: number | null;
  } | null;
  atv_complementares?: {
    percent?: number | null;
    total?: number | null;
    cursadas?: number | null;
    totalExtensao?: number | null;
    nrAnoCurriculo?: number | null;
  } | null;
}

export interface DadosConclusao {
  anoConclusao?: Codigo | null;
  dataConclusao?: DataHora | null;
}

export interface InfoConclusao {
  anoEncerramento?: Codigo | null;
  semEncerramento?: Codigo | null;
  /** Day of the graduation ceremony. */
  dtColacao?: DataHora | null;
}

export interface StatusProvaEnade {
  situacaoEnade?: Texto;
  data?: DataHora | null;
  /** "S" (yes) or "N" (no), as in `compareceu`. */
  dispensado?: Texto;
  compareceu?: Texto;
}

export interface StatusDiplomaDigital {
  dtRegistroDiploma?: DataHora | null;
  cdStatus?: Codigo | null;
  viaDiploma?: Codigo | null;
}

export interface CertificadoParcial {
  ano?: Codigo | null;
  pos?: Codigo | null;
  nrCertificacao?: Codigo | null;
}

export interface CertificadoParcialAnterior {
  CURRICULUM?: Codigo | null;
  SERIE?: Codigo | null;
  CURSO?: Texto;
}

/** Both sides of the student card, as JPEG pictures in Base64. */
export interface DadosCarteirinha {
  imagemFrente?: Texto;
  imagemVerso?: Texto;
}
