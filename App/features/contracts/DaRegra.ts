import type {RegraAcesso} from '../../api/main/acessoTypes';

/** What each screen of the road to a signed contract hands on unchanged: the access rule that led there, if one did. */
export interface DaRegra {
  flOrigemRegraAcesso?: boolean;
  regraAcessoAtiva?: RegraAcesso;
}

/** The rule's own code, which isn't always the one that the app knows it by. */
export const codigoDaRegra = (params: DaRegra | undefined): string | undefined =>
  params?.flOrigemRegraAcesso ? params.regraAcessoAtiva?.regra?.cdRegra : undefined;
