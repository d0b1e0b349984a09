import type {Codigo, Texto} from '../../types';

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

export interface BimestreDisciplina {
  cdShortname: string;
  /** From 1 to 4. */
  numeroBimestre: number;
  /** Counted from 1. */
  pagina: number;
}

export interface LivroReferencia {
  titulo?: Texto;
  publicacao?: Texto;
  autor?: Texto;
}

export interface LinksTransmissao {
  linkVideoLive1?: Texto;
  linkVideoLive2?: Texto;
  linkVideoLive3?: Texto;
}
