import type {Codigo, Texto} from '../types';

export interface ConsultaLinhaDigitavel {
  cdBoleto: Codigo;
  /** Who answers for the charge. */
  cdPessoa?: Codigo | null;
}

export interface CobrancaParaTotal {
  cobranca?: Codigo | null;
  codAluno: string;
  codResponsavelFinanceiro?: Codigo | null;
  valorDiferenca?: number | null;
  descricaoCobranca?: string;
}

export interface TotaisPagamento {
  calculoValores?: {valorFinalAcordo?: number | null} | null;
}

export interface SolicitacaoPix {
  candidato: null;
  concurso: null;
  codPessoaLogada?: Codigo | null;
  listaDeCobrancas: (Codigo | null | undefined)[];
  valorTotal?: number | null;
}

export interface PixLyceum {
  payload?: Texto;
}
