import type {RegraAcesso} from '../../api/main/acessoTypes';

/**
 * Parameters that every screen on the way to the signed contract hands on to the next one. If an access rule
 * (something that the student must do before using the app) has asked for the signature, they contain that rule.
 */
export interface DaRegra {
  flOrigemRegraAcesso?: boolean;
  regraAcessoAtiva?: RegraAcesso;
}

/**
 * Gives the server's own code of the access rule. The app sometimes uses another code for the same rule, which
 * requests to the server mustn't contain.
 */
export const codigoDaRegra = (params: DaRegra | undefined): string | undefined =>
  params?.flOrigemRegraAcesso ? params.regraAcessoAtiva?.regra?.cdRegra : undefined;
