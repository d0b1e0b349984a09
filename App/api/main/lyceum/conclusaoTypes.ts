/*
 * Describes the answers that the calls in `conclusao.ts` read. Nearly all fields may be missing or
 * null, so a reader has to handle both before it calculates or shows anything.
 */
import type {Codigo, DataHora, Texto} from '../../types';

/**
 * Either block can be missing by itself, so check `disciplinas` and `atv_complementares`
 * separately.
 */
export interface AndamentoCurso {
  disciplinas?: {
    percent?: number | null;
    cursadas?: number | null;
    total?: number | null;
    /** In hours. */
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
  dtColacao?: DataHora | null;
}

export interface StatusProvaEnade {
  situacaoEnade?: Texto;
  data?: DataHora | null;
  /** "S" or "N", like `compareceu`. */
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

/**
 * The keys are in capitals, as in the answer. Two calls use only a `Pick` of this type, one for
 * `SERIE` and one for `CURRICULUM`, so renaming a key affects them too.
 */
export interface CertificadoParcialAnterior {
  CURRICULUM?: Codigo | null;
  SERIE?: Codigo | null;
  CURSO?: Texto;
}

/** JPEG pictures in Base64. */
export interface DadosCarteirinha {
  imagemFrente?: Texto;
  imagemVerso?: Texto;
}
