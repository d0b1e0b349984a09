import type {Codigo, Texto} from '../types';

export type Linhas<Linha> = {numRows?: number} & {[posicao: `${number}`]: Linha | undefined};

/** 1 or 0, as a number or a text. */
type Flag = Texto | number;

export interface VestibularDoCandidato {
  /** 0 if the applicant needs no entrance exam. */
  flVestibular?: Flag;
  flAprovado?: Flag;
}

export interface AproveitamentoDoCandidato {
  /** "ABERTO", "DEFERIDO" or "INDEFERIDO". */
  situacao?: Texto;
  /** Opens the report on the decision. */
  criptCode?: Codigo | null;
}

export interface ComprovanteDoCandidato {
  /** "AGUARDANDO ANALISE", "DEFERIDO" or "INDEFERIDO". */
  stAnalise?: Texto;
}

export interface FormaDePagamento {
  idFormaPgto?: Codigo | null;
  nrParcelas?: Codigo | null;
  vlPrimeiraMensalidade?: Codigo | null;
  vlDemaisMensalidades?: Codigo | null;
}
