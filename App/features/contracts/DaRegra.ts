import type {RegraAcesso} from '../../api/main/acessoTypes';

/**
 * Parameters that every screen on the way to the signed contract passes on unchanged: the access rule that brought
 * the student there, if any.
 */
export interface DaRegra {
  flOrigemRegraAcesso?: boolean;
  regraAcessoAtiva?: RegraAcesso;
}

/** The code of the access rule as the server gave it. The app may know the same rule by another code. */
export const codigoDaRegra = (params: DaRegra | undefined): string | undefined =>
  params?.flOrigemRegraAcesso ? params.regraAcessoAtiva?.regra?.cdRegra : undefined;
