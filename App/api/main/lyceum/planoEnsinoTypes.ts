import type {Codigo, Texto} from '../../types';

/** Identifies the teaching plan of an in-person subject. */
export interface ChavePlanoEnsino {
  cdCurso?: Texto;
  cdDisciplina?: Texto;
  ano?: Codigo | null;
  semestre?: Codigo | null;
  cdTurma?: Texto;
}

export interface PlanoEnsinoParteEspecifica {
  avaliacao?: Texto;
  periodico?: Texto;
}

export interface PlanoEnsinoParteComum {
  ementa?: Texto;
  objetivo?: Texto;
  justificativa?: Texto;
}

export interface CoordenadorCurso {
  lyDocente?: {nomeCompl?: Texto; titulacao?: Texto} | null;
}

export interface DocentePlanoEnsino {
  nome?: Texto;
  titulacao?: Texto;
}

export interface AulaEstruturada {
  ordem?: Codigo | null;
  conteudo?: Texto;
  /** 1 theory, 2 practice, 3 both. */
  tipoAula?: number | null;
  cargaHoraria?: Codigo | null;
  idPeConteudo: Codigo;
}

/** Which page of the planned classes is requested, and for which term. A term (`bimestre`) lasts two months. */
export interface BimestreDisciplina {
  cdShortname: string;
  /** The term, from 1 to 4. */
  numeroBimestre: number;
  /** The first page is 1. */
  pagina: number;
}

export interface LivroReferencia {
  titulo?: Texto;
  publicacao?: Texto;
  autor?: Texto;
}

/** The addresses of a class that is being transmitted live. */
export interface LinksTransmissao {
  linkVideoLive1?: Texto;
  linkVideoLive2?: Texto;
  linkVideoLive3?: Texto;
}
