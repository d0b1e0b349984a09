import type {Codigo, Texto} from '../../types';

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

export interface CupomGerado {
  cupom?: Texto;
  /** "false" if no coupon was created. */
  retorno?: Texto;
  mensagem?: Texto;
}

export interface DetalheIndicacao {
  situacao?: Texto;
  NR_MES?: Codigo | null;
  NR_ANO?: Codigo | null;
  debito?: number | null;
}

interface DadosConfAfiliado {
  /** Any truthy value means yes, also in `access_platform`. */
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

/** Some answers have the fields in `data`. */
export type ConfAfiliado = DadosConfAfiliado & {data?: DadosConfAfiliado | null};
export type CadastroAfiliado = DadosCadastroAfiliado & {data?: DadosCadastroAfiliado | null};
