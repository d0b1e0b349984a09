import type {Codigo, Texto} from '../types';

/** The rows that the server has found, under "0", "1" and so on, and their number in `numRows`. */
export type Linhas<Linha> = {numRows?: number} & {[posicao: `${number}`]: Linha | undefined};

/** Yes or no, written as 1 or 0. Convert it with `Number` before comparing, because it may be a text. */
type Flag = Texto | number;

export interface VestibularDoCandidato {
  /** Whether the applicant has to take the entrance exam. */
  flVestibular?: Flag;
  flAprovado?: Flag;
}

/**
 * The applicant's request to have earlier studies credited. `situacao` is "ABERTO" (the university is still examining
 * the request), "DEFERIDO" (granted) or "INDEFERIDO" (refused). `criptCode` is needed to open the report with the
 * university's decision.
 */
export interface AproveitamentoDoCandidato {
  situacao?: Texto;
  criptCode?: Codigo | null;
}

/**
 * The analysis of a document that the applicant has sent. `stAnalise` is "AGUARDANDO ANALISE" (waiting), "DEFERIDO"
 * (accepted) or "INDEFERIDO" (refused).
 */
export interface ComprovanteDoCandidato {
  stAnalise?: Texto;
}

export interface FormaDePagamento {
  idFormaPgto?: Codigo | null;
  nrParcelas?: Codigo | null;
  vlPrimeiraMensalidade?: Codigo | null;
  vlDemaisMensalidades?: Codigo | null;
}
