import type {Codigo, Texto} from '../../types';

/** A referral coupon; its dates are shown as they come. */
export interface CupomPalvinco {
  /** In the list of discounts. */
  id?: Codigo | null;
  CD_CUPOM?: Texto;
  NM_INDICADO?: Texto;
  DT_GERACAO?: Texto;
  LOCAL?: Texto;
  DT_PAGAMENTO?: Texto;
  DT_BAIXA?: Texto;
  PC_CREDITO?: number | null;
}

/** The new coupon, or `retorno` "false" with the reason. */
export interface CupomGerado {
  cupom?: Texto;
  retorno?: Texto;
  mensagem?: Texto;
}

/** One month of a coupon's discount. */
export interface DetalheIndicacao {
  situacao?: Texto;
  NR_MES?: Codigo | null;
  NR_ANO?: Codigo | null;
  debito?: number | null;
}

interface DadosConfAfiliado {
  /** Any value but an empty one offers the action. */
  indication_link?: unknown;
  access_platform?: unknown;
}

interface DadosCadastroAfiliado {
  success?: boolean | null;
  checkout?: Texto;
  auth?: Texto;
  error?: Texto;
  description?: Texto;
}

/** The affiliate platform's record, or a wrapper that has it in `data`. */
export type ConfAfiliado = DadosConfAfiliado & {data?: DadosConfAfiliado | null};
export type CadastroAfiliado = DadosCadastroAfiliado & {data?: DadosCadastroAfiliado | null};
