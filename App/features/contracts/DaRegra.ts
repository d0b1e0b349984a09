import type {RegraAcesso} from '@/api/main/acessoTypes';

/**
 * Parameters that every screen on the way to the signed contract hands on to the next one. If an access rule
 * (something that the student must do before using the app) has asked for the signature, they contain that rule.
 */
export interface DaRegra {
  flOrigemRegraAcesso?: boolean;
  regraAcessoAtiva?: RegraAcesso;
}

/**
 * Gives the code by which the server knows the access rule (something that the student must do before using the app).
 * Requests to the server need this code, which can differ from `cdRegra` in the app's own table
 * `RegrasAcessoMapeadas`.
 */
export const codigoDaRegra = (params: DaRegra | undefined): string | undefined =>
  params?.flOrigemRegraAcesso ? params.regraAcessoAtiva?.regra?.cdRegra : undefined;
