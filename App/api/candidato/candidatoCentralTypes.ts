import type {Codigo, Texto} from '../types';

/** The rows that match, under "0", "1" and so on. */
export type Linhas<Linha> = {numRows?: number} & {[posicao: `${number}`]: Linha | undefined};

/** A text, "1" or "0": compare its number. */
type Flag = Texto | number;

export interface VestibularDoCandidato {
  /** The admission goes through the entrance exam. */
  flVestibular?: Flag;
  flAprovado?: Flag;
}

/** "ABERTO", "DEFERIDO" or "INDEFERIDO"; the code opens the report of the analysis. */
export interface AproveitamentoDoCandidato {
  situacao?: Texto;
  criptCode?: Codigo | null;
}

/** "AGUARDANDO ANALISE", "DEFERIDO" or "INDEFERIDO". */
export interface ComprovanteDoCandidato {
  stAnalise?: Texto;
}

export interface FormaDePagamento {
  idFormaPgto?: Codigo | null;
  nrParcelas?: Codigo | null;
  vlPrimeiraMensalidade?: Codigo | null;
  vlDemaisMensalidades?: Codigo | null;
}
