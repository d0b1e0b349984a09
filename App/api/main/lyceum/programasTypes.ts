import type {Codigo, Texto} from '../../types';

/** A coupon with which the student refers a friend. The app shows its dates as the server sends them. */
export interface CupomPalvinco {
  /** Only set in the list of discounts. */
  id?: Codigo | null;
  CD_CUPOM?: Texto;
  NM_INDICADO?: Texto;
  DT_GERACAO?: Texto;
  LOCAL?: Texto;
  DT_PAGAMENTO?: Texto;
  DT_BAIXA?: Texto;
  PC_CREDITO?: number | null;
}

/** The new coupon. If none was created, `retorno` is "false" and `mensagem` tells why. */
export interface CupomGerado {
  cupom?: Texto;
  retorno?: Texto;
  mensagem?: Texto;
}

/** The discount that a coupon gives in one month. */
export interface DetalheIndicacao {
  situacao?: Texto;
  NR_MES?: Codigo | null;
  NR_ANO?: Codigo | null;
  debito?: number | null;
}

interface DadosConfAfiliado {
  /**
   * If `indication_link` has any value, the app lets the student refer friends. If `access_platform` has any value,
   * the app lets the student open the affiliate platform.
   */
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

/** The affiliate platform's answer. Its fields are either directly in the record or in `data`. */
export type ConfAfiliado = DadosConfAfiliado & {data?: DadosConfAfiliado | null};
export type CadastroAfiliado = DadosCadastroAfiliado & {data?: DadosCadastroAfiliado | null};
